import type { Id } from '#/models/types';
import type { Position } from './question';

export const QUIZZ_ANSWER_TYPES = {
  TEXT: 'text',
  IMAGE_BASE64: 'image-base-64',
  NUMBER: 'number',
  CHOICE_REF: 'choice-ref',
} as const;

export type AnswerResultType = (typeof QUIZZ_ANSWER_TYPES)[keyof typeof QUIZZ_ANSWER_TYPES];

/** The value of the only result of a question whose time ran out, whatever its type. */
export const NO_ANSWER_VALUE = -1;

/** The value of a tap on an image map that found no zone. */
export const BAD_POINT_VALUE = 9999;

export type Answer = {
  readonly _questionId: Id;
  /** Empty while the question has been shown but not answered. */
  readonly results: readonly AnswerResult[];
  readonly startTimeStamp?: number;
  /** Set once the answer is final. */
  readonly endTimeStamp?: number;
  /** What earlier versions of the app stored in place of `results`. */
  readonly values?: readonly number[];
  /** Added by the server in live sessions. */
  readonly resultData?: { readonly rankings?: readonly unknown[] };
};

export type AnswerResult = {
  readonly type: AnswerResultType;
  readonly value: number | string;
  /** Image maps only: where the pin stands, or the zone on which the text was typed. */
  readonly position?: Position;
};
