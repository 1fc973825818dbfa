import type { Id, Maybe } from '#/models/types';
import type { LessonActive } from './lessonActive';

type Evaluation = { readonly lessonActive: Maybe<LessonActive>; readonly quizzId: Maybe<Id> };

/** 0 before the evaluation has started. */
export const getQuizzStartTimeStamp = (evaluation: Evaluation) => findEvaluation(evaluation)?.startTimeStamp ?? 0;

/** 0 before the evaluation has ended. */
export const getQuizzEndTimeStamp = (evaluation: Evaluation) => findEvaluation(evaluation)?.endTimeStamp ?? 0;

export const isEvaluationQuizzCompleted = (evaluation: Evaluation) => getQuizzEndTimeStamp(evaluation) !== 0;

export const findEvaluation = ({ lessonActive, quizzId }: Evaluation) =>
  lessonActive?.evaluations?.find(({ _quizzId }) => _quizzId === quizzId);
