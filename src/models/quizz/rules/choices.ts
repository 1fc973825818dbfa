import { compact, EMPTY_LIST, sortListRandomSeed } from '#/models/helpers/collections';
import { memo } from '#/models/helpers/memo';
import type { Maybe } from '#/models/types';
import { type Answer, QUIZZ_ANSWER_TYPES } from '../answer';
import { type Choice, QUESTION_CHOICE_ORDER_TYPES, QUESTION_TYPES, type Question } from '../question';
import { isTimeoutAnswer } from './answerChecks';

type Choices = Maybe<readonly Choice[]>;

/** In the order in which they are shown: one question and one seed always give the same list. */
export function getQuestionChoices(question: Maybe<Question>, randomSeed?: Maybe<number>): readonly Choice[] {
  const choices = question?.choices ?? EMPTY_LIST;
  const isShuffled = question?.choicesOrderType === QUESTION_CHOICE_ORDER_TYPES.RANDOM;
  return isShuffled ? sortListRandomSeed(choices, randomSeed) : choices;
}

export const hasPictureChoices = ({ type, contentType }: Question) =>
  contentType === 'image' && type !== QUESTION_TYPES.TRUEFALSE;

/** The selection that an answer recorded, in the order in which it was made. */
export const getChoicesFromSelectedAnswers = memo((choices: Choices, answer: Maybe<Answer>): readonly Choice[] =>
  compact(getChosenValues(answer).map((value) => choices?.find((choice) => choice.value === value))),
);

export const filterGoodChoices = (choices: Choices): readonly Choice[] => choices?.filter(({ good }) => good) ?? [];

/** What the feedback shows: the right choices, or the learner's own where none is right. */
export function getCorrectChoicesMultiple(choices: Choices, answer: Maybe<Answer>, isNeutral?: boolean) {
  if (!isNeutral) return filterGoodChoices(choices);
  return choices?.filter((choice) => isChoiceSelectedAnswer(choice, answer)) ?? [];
}

export function getCorrectChoiceSimple(choices: Choices, answer: Maybe<Answer>, isNeutral?: boolean) {
  const shown = getCorrectChoicesMultiple(choices, answer, isNeutral);
  // Where the author accepts several, a learner who picked one of them is shown that one.
  return shown.find((choice) => isChoiceSelectedAnswer(choice, answer)) ?? shown[0];
}

/** True when the feedback shows "True". */
export const getCorrectChoiceTrueFalse = (choices: Choices, answer: Maybe<Answer>, isNeutral?: boolean) =>
  getCorrectChoiceSimple(choices, answer, isNeutral)?.value === TRUE_VALUE;

export const getAnsweredChoiceSurvey = (choices: Choices, answer: Maybe<Answer>): Choice | undefined =>
  getChoicesFromSelectedAnswers(choices, answer)[0];

export const isChoiceSelectedAnswer = (choice: Choice, answer: Maybe<Answer>) =>
  getChosenValues(answer).includes(choice.value);

export const isChoiceSelectedAnswerValid = (choice: Choice, answer: Maybe<Answer>) =>
  Boolean(choice.good) && isChoiceSelectedAnswer(choice, answer);

export const TRUE_VALUE = 0;
export const FALSE_VALUE = 1;

function getChosenValues(answer: Maybe<Answer>) {
  if (!answer?.results || isTimeoutAnswer(answer)) return [];
  return answer.results.filter(({ type }) => type === QUIZZ_ANSWER_TYPES.CHOICE_REF).map(({ value }) => value);
}
