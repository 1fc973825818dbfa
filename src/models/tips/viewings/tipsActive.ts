import { createClientId } from '#/models/ids';
import type { AnswerResult } from '#/models/quizz/answer';
import type { Id, IsoDate } from '#/models/types';

/** The learner's progress on one tip. */
export type TipsActive = {
  readonly clientId: string;
  readonly _tipsId: Id;
  readonly version: number;
  readonly creationCreationDate: IsoDate;
  readonly creationStartDate: IsoDate;
  readonly answers?: readonly TipsActiveAnswer[];
  readonly stats?: Readonly<Record<string, unknown>>;
  /** 100 once the learner has reached the end page. */
  readonly completion?: number;
  /** Written by the server. */
  readonly liked?: boolean;
  /** Never sent. */
  readonly transmitted?: boolean;
};

export type TipsActiveAnswer = {
  readonly _questionId: Id;
  /** When the question was first shown. */
  readonly startTimeStamp?: number;
  readonly results?: readonly AnswerResult[];
  readonly endTimeStamp?: number;
};

export function buildActiveTips(tipId: Id): TipsActive {
  const now = new Date().toISOString();
  return {
    clientId: createClientId(),
    creationCreationDate: now,
    creationStartDate: now,
    answers: [],
    _tipsId: tipId,
    version: 1,
    stats: {},
  };
}
