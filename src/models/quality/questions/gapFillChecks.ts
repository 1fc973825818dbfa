/*
 * Judges a question whose text has gaps, at three levels: the whole text with its list of gaps,
 * one gap, and one choice of a gap. Each level has its own subject and its own set of checks, so
 * the caller walks the gaps and choices and calls the matching set. A check gives one line,
 * decided by its first fault.
 */
import { type Gap, type GapChoice, type GapFill, IGapType, WORDSET_GAP_TYPES } from '#/models/quizz/question';
import { defineCheck, type MaxLength, type MinItemCount, size } from '../check';
import { ERROR_CODES } from '../errorCodes';
import { EDIT_TYPES } from '../reportLine';

type Subject = { readonly gapFillData: GapFill | undefined };

export const buildQuestionGapFillTextCheck = ({ maxLength }: MaxLength) =>
  defineCheck<Subject>(EDIT_TYPES.QUESTION, ({ gapFillData }) => [
    !gapFillData?.text && ERROR_CODES.QUESTION_GAPFILL_TEXT_EMPTY,
    size(gapFillData?.text) > maxLength && ERROR_CODES.QUESTION_GAPFILL_TEXT_TOO_LONG,
  ]);

/**
 * A missing list and an empty one get different codes: the first test catches the missing list,
 * the second an empty one when the minimum is 1.
 */
export const buildQuestionGapFillGapsCheck = ({ minItemCount }: MinItemCount) =>
  defineCheck<Subject>(EDIT_TYPES.QUESTION, ({ gapFillData }) => [
    !gapFillData?.gaps && ERROR_CODES.QUESTION_GAPFILL_GAP_NO_GAP,
    size(gapFillData?.gaps) < minItemCount && ERROR_CODES.QUESTION_GAPFILL_GAP_NOT_ENOUGH_GAP,
  ]);

export const buildQuestionGapFillGapChoicesCheck = (limits: MinItemCount & { maxItemCount: number }) =>
  defineCheck<{ gap: Gap | undefined }>(EDIT_TYPES.QUESTION, ({ gap }) => {
    if (gap?.type === IGapType.FREE_TEXT) {
      const answers = gap.freeText?.acceptedAnswers;
      // `every` is true for an empty list, so a list with no answers fails like a list of blank
      // ones.
      return answers?.every((answer) => !answer?.value) ? [ERROR_CODES.QUESTION_GAPFILL_NO_CORRECT_CHOICE] : [];
    }
    // Other known types have no words to judge. A gap without a type goes on and is judged by its
    // choices.
    if (gap?.type && !WORDSET_GAP_TYPES.has(gap.type)) return [];

    const choices = gap?.choices;
    if (!choices) return [ERROR_CODES.QUESTION_GAPFILL_NO_CHOICE];
    // The order sets what is reported: a single labelled choice that is not good gives the fault
    // for no correct choice, and only once it is marked good does the minimum of 2 show up.
    return [
      !choices.some((choice) => choice?.good) && ERROR_CODES.QUESTION_GAPFILL_NO_CORRECT_CHOICE,
      choices.some((choice) => !choice?.label) && ERROR_CODES.QUESTION_GAPFILL_MISSING_VALUES,
      choices.length < limits.minItemCount && ERROR_CODES.QUESTION_GAPFILL_NOT_ENOUGH_CHOICE,
      choices.length > limits.maxItemCount && ERROR_CODES.QUESTION_GAPFILL_TOO_MANY_CHOICES,
    ];
  });

/**
 * Judges one choice at a time, so an unlabelled choice is reported here as well as in the check of
 * its gap.
 */
export const buildQuestionGapFillGapChoiceLabelCheck = ({ maxLength }: MaxLength) =>
  defineCheck<{ choice: GapChoice | undefined }>(EDIT_TYPES.QUESTION, ({ choice }) => [
    !choice?.label && ERROR_CODES.QUESTION_GAPFILL_LABEL_EMPTY,
    size(choice?.label) > maxLength && ERROR_CODES.QUESTION_GAPFILL_LABEL_TOO_LONG,
  ]);

export const QUESTION_GAPFILL_QUALITY = {
  text: buildQuestionGapFillTextCheck({ maxLength: 300 }),
  gaps: buildQuestionGapFillGapsCheck({ minItemCount: 1 }),
};

export const QUESTION_GAPFILL_GAP_QUALITY = {
  choices: buildQuestionGapFillGapChoicesCheck({ minItemCount: 2, maxItemCount: 6 }),
};

export const QUESTION_GAPFILL_GAP_CHOICE_QUALITY = {
  label: buildQuestionGapFillGapChoiceLabelCheck({ maxLength: 40 }),
};
