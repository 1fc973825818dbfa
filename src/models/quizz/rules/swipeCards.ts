import { EMPTY_LIST, sortListRandomSeed } from '#/models/helpers/collections';
import type { Maybe } from '#/models/types';
import { NO_ANSWER_VALUE } from '../answer';
import { QUESTION_CHOICE_ORDER_TYPES, type Question, type SwipeCard } from '../question';
import type { SelectedChoice } from './answerResults';

/** The index of an answer: 0 for the upper one, 1 for the lower. */
export type Side = 0 | 1;

export const SIDES: readonly Side[] = [0, 1];

/** In the order in which they are shown: one question and one seed always give the same list. */
export function getShownCards(question: Question, randomSeed?: Maybe<number>): readonly SwipeCard[] {
  const cards = question.swipeCards?.cards ?? EMPTY_LIST;
  const isOrdered = question.choicesOrderType === QUESTION_CHOICE_ORDER_TYPES.ORDERED;
  return isOrdered || !randomSeed ? cards : sortListRandomSeed(cards, randomSeed);
}

export const getSideLabel = (question: Question, side: Side) => question.swipeCards?.choices?.[side]?.label ?? '';

/** From the sides given to the cards as they were shown, to the selection to report: in the question's own order. */
export const getSortingAnswer = (
  question: Question,
  shown: readonly SwipeCard[],
  sides: readonly Side[],
): SelectedChoice[] =>
  getShownCards(question).map((card) => ({ value: sides[shown.indexOf(card)] ?? NO_ANSWER_VALUE }));
