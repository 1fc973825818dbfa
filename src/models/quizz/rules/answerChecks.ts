import type { Maybe } from '#/models/types';
import { type Answer, type AnswerResult, NO_ANSWER_VALUE } from '../answer';
import { QUESTION_TYPES, type Question } from '../question';
import { QUIZZ_TYPES, type Quizz } from '../quizz';
import { isAnswerValueInAcceptedAnswers, isAnswerValueValidFreeNumber } from './freeAnswers';
import { areAllGapsRight } from './gapFill';
import { areAllZonesFound } from './imageMap';

/** Any answer to a neutral question is valid. A question whose time ran out is never right. */
export function isAnswerValid(question: Maybe<Question>, answer: Maybe<Answer>): boolean {
  if (!question || !answer || !isQuestionAnswered(answer) || isTimeoutAnswer(answer)) return false;
  return isQuestionNeutral(question) || areResultsRight(question, answer.results);
}

/** False for the empty answer that marks when a question was first shown. */
export const isQuestionAnswered = (answer: Maybe<Answer>) => Boolean(answer?.results?.length);

export const isTimeoutAnswer = (answer: Maybe<Answer>) =>
  answer?.results?.length === 1 && answer.results[0]?.value === NO_ANSWER_VALUE;

/** A question without right or wrong. It earns no points. */
export const isQuestionNeutral = (question: Maybe<Question>, quizz?: Maybe<Quizz>) =>
  Boolean(question?.survey) ||
  question?.type === QUESTION_TYPES.SATISFACTION ||
  question?.type === QUESTION_TYPES.EVALUATION ||
  isQuizzNeutral(quizz);

export const isQuizzNeutral = (quizz: Maybe<Quizz>) =>
  quizz?.type === QUIZZ_TYPES.SURVEY || quizz?.type === QUIZZ_TYPES.DIAGNOSTIC;

function areResultsRight(question: Question, results: readonly AnswerResult[]): boolean {
  const values = results.map(({ value }) => value);
  const choices = question.choices ?? [];

  switch (question.type) {
    case QUESTION_TYPES.SIMPLE:
    case QUESTION_TYPES.TRUEFALSE:
      return values.length === 1 && choices.some(({ value, good }) => good && value === values[0]);
    case QUESTION_TYPES.MULTIPLE:
      return (
        values.every((value) => choices.some((choice) => choice.value === value)) &&
        choices.every(({ value, good }) => Boolean(good) === values.includes(value))
      );
    case QUESTION_TYPES.ORDER:
      return isSameSequence(
        values,
        choices.map(({ value }) => value),
      );
    case QUESTION_TYPES.SWIPECARDS:
      return isSameSequence(values, question.swipeCards?.cards?.map(({ choice }) => choice) ?? []);
    case QUESTION_TYPES.GAP_FILL:
      return areAllGapsRight(question, results);
    case QUESTION_TYPES.IMAGE_MAP:
      return areAllZonesFound(question, results);
    case QUESTION_TYPES.FREE_NUMBER:
      return isAnswerValueValidFreeNumber(question, values[0]);
    case QUESTION_TYPES.FREE_TEXT:
      return isAnswerValueInAcceptedAnswers({
        acceptedAnswers: question.freeText?.acceptedAnswers,
        answerValue: values[0],
      });
    case QUESTION_TYPES.SATISFACTION:
    case QUESTION_TYPES.EVALUATION:
      return true;
    default:
      // A type that a later version of the platform has added.
      question.type satisfies undefined;
      return false;
  }
}

const isSameSequence = (given: readonly unknown[], expected: readonly unknown[]) =>
  given.length === expected.length && given.every((value, index) => value === expected[index]);
