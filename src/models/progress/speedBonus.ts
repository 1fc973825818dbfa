import type { Question } from '#/models/quizz/question';
import { isQuestionNeutral } from '#/models/quizz/rules/answerChecks';
import type { Maybe } from '#/models/types';
import type { LessonActive } from './lessonActive';
import { findAnswer } from './recordedAnswers';

/** Where the countdown changes its colour. */
export const SUPERFAST_DELAY_MS = 10_000;
export const FAST_DELAY_MS = 15_000;
export const READ_DELAY_MS = 30_000;

export const SUPERFAST_BONUS = 2;
export const FAST_BONUS = 1;

/** The answer time of a question that sets none. */
const DEFAULT_MAX_DELAY_MS = 45_000;

/** Speed counts in training sessions, and elsewhere on timed questions whose author has switched it on. */
export function getBonusForQuestion(question: Question, record: Maybe<LessonActive>, isEntryQuiz?: boolean): number {
  const speedCounts = record?._lessonSessionId || (question.maxDelay && question.areBonusPointsEnabled);
  if (!speedCounts || isQuestionNeutral(question)) return 0;

  const answer = findAnswer(isEntryQuiz ? record?.entryQuizzAnswers : record?.answers, question._id);
  if (!answer?.endTimeStamp || answer.startTimeStamp == null) return 0;
  return getBonusPoints(answer.endTimeStamp - answer.startTimeStamp, question.maxDelay || DEFAULT_MAX_DELAY_MS);
}

export function getBonusPoints(elapsedMs: number, maxDelayMs: number): number {
  if (elapsedMs < maxDelayMs / 4.5) return SUPERFAST_BONUS;
  return elapsedMs < maxDelayMs / 3 ? FAST_BONUS : 0;
}
