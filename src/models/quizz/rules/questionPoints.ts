import { END_QUIZZ_POINTS, ENTRY_QUIZZ_POINTS } from '#/models/activities/points';
import type { Maybe } from '#/models/types';
import type { Question } from '../question';
import { isQuestionNeutral } from './answerChecks';

/** What a right answer earns, before any bonus for speed. */
export function getPoints(question: Maybe<Question>, isEntryQuiz?: boolean): number {
  if (!question || isQuestionNeutral(question)) return 0;
  return isEntryQuiz ? ENTRY_QUIZZ_POINTS : END_QUIZZ_POINTS;
}
