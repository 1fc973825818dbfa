import type { LessonActive } from '#/models/progress/lessonActive';
import type { Id, IsoDate } from '#/models/types';

/** A quiz duel of two learners on one lesson. */
export type Battle = {
  /** Names the battle everywhere, also in addresses. */
  readonly clientId: string;
  readonly _lessonId: Id;
  /** The challenger, then the opponent. */
  readonly users: readonly BattleUser[];
  /** The server's time of its last change. */
  readonly lastUpdate?: IsoDate;
  readonly updateTimeStamp?: number;
};

export type BattleUser = {
  readonly _userId: Id;
  readonly userName?: string;
  /** The player's overall points, not those of this battle. */
  readonly points?: number;
  readonly lessonActive?: LessonActive;
};
