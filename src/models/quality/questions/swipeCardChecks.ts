/*
 * Judges swipe card questions at three levels: the lists of cards and choices, one card, and one
 * choice. The list checks read the whole `swipeCard` data, while the others get a single element
 * from a caller that walks the lists. Each check gives one line, decided by its first fault.
 */
import type { Choice, SwipeCard, SwipeCards } from '#/models/quizz/question';
import { defineCheck, type MaxLength, type MinItemCount, size } from '../check';
import { ERROR_CODES } from '../errorCodes';
import { EDIT_TYPES } from '../reportLine';

type Subject = { readonly swipeCard: SwipeCards | undefined };

/**
 * Missing data, a missing list and an empty list all have size 0 and give the same fault.
 */
export const buildQuestionSwipeCardCardsCheck = ({ minItemCount }: MinItemCount) =>
  defineCheck<Subject>(EDIT_TYPES.QUESTION, ({ swipeCard }) => [
    size(swipeCard?.cards) < minItemCount && ERROR_CODES.QUESTION_SWIPECARD_NO_CARD,
  ]);

export const buildQuestionSwipeCardChoicesCheck = ({ minItemCount }: MinItemCount) =>
  defineCheck<Subject>(EDIT_TYPES.QUESTION, ({ swipeCard }) => [
    size(swipeCard?.choices) < minItemCount && ERROR_CODES.QUESTION_SWIPECARD_CHOICE_NOT_ENOUGH,
  ]);

/**
 * A name of exactly the maximum length passes: with 60, the fault starts at 61 characters. An
 * absent card is reported as having no label.
 */
export const buildQuestionSwipeCardCardNameCheck = ({ maxLength }: MaxLength) =>
  defineCheck<{ swipeCardCard: SwipeCard | undefined }>(EDIT_TYPES.QUESTION, ({ swipeCardCard }) => [
    !swipeCardCard?.name && ERROR_CODES.QUESTION_SWIPECARD_NO_LABEL,
    size(swipeCardCard?.name) > maxLength && ERROR_CODES.QUESTION_SWIPECARD_LABEL_TOO_LONG,
  ]);

export const buildQuestionSwipeCardCardIconsCheck = () =>
  defineCheck<{ card: SwipeCard | undefined }>(EDIT_TYPES.QUESTION, ({ card }) => [
    size(card?.icons) === 0 && ERROR_CODES.QUESTION_SWIPECARD_NO_ICON,
  ]);

export const buildQuestionSwipeCardChoiceLabelCheck = ({ maxLength }: MaxLength) =>
  defineCheck<{ swipeCardChoice: Choice | undefined }>(EDIT_TYPES.QUESTION, ({ swipeCardChoice }) => [
    !swipeCardChoice?.label && ERROR_CODES.QUESTION_SWIPECARD_CHOICE_NO_LABEL,
    size(swipeCardChoice?.label) > maxLength && ERROR_CODES.QUESTION_SWIPECARD_CHOICE_LABEL_TOO_LONG,
  ]);

/**
 * One card is enough, but two choices are needed, so a draft with one of each fails only on its
 * choices.
 */
export const QUESTION_SWIPECARD_QUALITY = {
  cards: buildQuestionSwipeCardCardsCheck({ minItemCount: 1 }),
  choices: buildQuestionSwipeCardChoicesCheck({ minItemCount: 2 }),
};

/**
 * These are alternatives for one card: its icons when its content is an image, its name otherwise.
 */
export const QUESTION_SWIPECARD_CARD_QUALITY = {
  name: buildQuestionSwipeCardCardNameCheck({ maxLength: 60 }),
  icons: buildQuestionSwipeCardCardIconsCheck(),
};

export const QUESTION_SWIPECARD_CHOICE_QUALITY = {
  label: buildQuestionSwipeCardChoiceLabelCheck({ maxLength: 60 }),
};
