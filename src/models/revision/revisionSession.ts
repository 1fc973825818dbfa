import type { Answer } from '#/models/quizz/answer';
import type { Id } from '#/models/types';

/** The report of one drill. It is sent once it has an `endTimeStamp`. */
export type RevisionSession = {
  /** Never sent. */
  readonly cid: string;
  readonly _ownerUserId?: Id;
  readonly startTimeStamp: number;
  readonly endTimeStamp?: number;
  /** In the order in which they were given. */
  readonly answers: readonly RevisionSessionAnswer[];
};

type RevisionSessionAnswer = Answer & {
  readonly _lessonId: Id;
  readonly _chapterId?: Id;
  readonly timestamp: number;
};

/** The latest answer to one question of the running drill. */
export type DrillAnswer = Answer & { readonly validated?: boolean };

/** A drill's length is stored as its seconds times this number: 5400000 stands for 90 seconds. */
export const DRILL_DURATION_FACTOR = 60_000;
