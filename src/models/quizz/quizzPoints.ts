import { sumBy } from '#/models/helpers/numbers';
import type { Maybe } from '#/models/types';
import type { Quizz } from './quizz';
import { getQuestionPool } from './quizzQuestions';
import { getPoints as getQuestionPoints } from './rules/questionPoints';

/** What a quiz without a mistake earns on top of its questions. */
export const baseQuizzPoints = (quizz: Maybe<Quizz>) => quizz?.points ?? 0;

/** The most that a quiz is worth, speed aside. A draw counts as the first questions of the pool. */
export function getPoints(quizz: Maybe<Quizz>, isEntryQuiz?: boolean): number {
  const pool = getQuestionPool(quizz);
  const drawSize = quizz?.questionNumber ?? 0;
  const counted = drawSize > 0 ? pool.slice(0, drawSize) : pool;
  return baseQuizzPoints(quizz) + sumBy(counted, (question) => getQuestionPoints(question, isEntryQuiz));
}
