/*
 * Splits the results of a recorded answer into zones found, misses and names on their zones, and
 * counts how many placed names are right. The selectors share one reader, which drops the results
 * of a timeout, so a timed-out answer yields no marks. A pin counts as a miss by its value alone,
 * not by its position.
 */
import type { Maybe } from '#/models/types';
import { type Answer, type AnswerResultType, BAD_POINT_VALUE, QUIZZ_ANSWER_TYPES } from '../answer';
import type { Question } from '../question';
import { isTimeoutAnswer } from './answerChecks';
import { isAnswerValueInAcceptedAnswers } from './freeAnswers';
import { type AnswerPoint, getAcceptedAnswersPointsOfPoints } from './imageMap';

type AnswerPoints = Maybe<readonly Maybe<AnswerPoint>[]>;

/**
 * A name is judged by the pointList that its own point carries, not by every name the question
 * accepts.
 */
export const isAnswerPointValid = (point: Maybe<AnswerPoint>) =>
  isAnswerValueInAcceptedAnswers({ acceptedAnswers: point?.pointList, answerValue: point?.value });

export const getNbrOfGoodFreeTextPoints = (points: AnswerPoints) => points?.filter(isAnswerPointValid).length ?? 0;

/**
 * Taken as the remainder, so good and bad add up to the length of the list: three names with one
 * right give 2.
 */
export const getNbrOfBadFreeTextPoints = (points: AnswerPoints) =>
  (points?.length ?? 0) - getNbrOfGoodFreeTextPoints(points);

/** The pins of a recorded answer that stand on a zone. */
export const createSuccessPointsFromAnswer = (answer: Maybe<Answer>) =>
  getResults(answer, QUIZZ_ANSWER_TYPES.CHOICE_REF).filter(({ value }) => value !== BAD_POINT_VALUE);

/** The pins of a recorded answer that missed. */
export const createErrorPointsFromAnswer = (answer: Maybe<Answer>) =>
  getResults(answer, QUIZZ_ANSWER_TYPES.CHOICE_REF).filter(({ value }) => value === BAD_POINT_VALUE);

/** The texts of a recorded answer, on their zones; none before the canvas is measured. */
export function createAcceptedAnswerPointsFromAnswer({
  answer,
  question,
  containerSize,
}: {
  readonly answer: Maybe<Answer>;
  readonly question: Question;
  readonly containerSize: Maybe<number>;
}): AnswerPoint[] {
  // A size of 0 stops here too, as no position can be scaled to it.
  if (!containerSize) return [];
  const points = getResults(answer, QUIZZ_ANSWER_TYPES.TEXT);
  return getAcceptedAnswersPointsOfPoints({
    question,
    points,
    canvasWidth: containerSize,
    canvasHeight: containerSize,
  });
}

function getResults(answer: Maybe<Answer>, type: AnswerResultType) {
  return isTimeoutAnswer(answer) ? [] : (answer?.results?.filter((result) => result.type === type) ?? []);
}
