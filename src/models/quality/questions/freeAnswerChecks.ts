/*
 * Judges the expected answers of questions that are answered with a number or a text. The checks
 * receive the answer data next to the question, because surveys are excused from having a
 * solution. Each gives one line.
 */
import type { FreeNumber, FreeText } from '#/models/quizz/question';
import { defineCheck, size } from '../check';
import { ERROR_CODES } from '../errorCodes';
import { EDIT_TYPES } from '../reportLine';
import type { QuestionDraft } from './questionChecks';

export const FREE_NUMBER_QUALITY_CHECKS = { LABEL_MAX_LENGTH: 60 } as const;

type NumberSubject = { readonly freeNumber: FreeNumber | undefined; readonly question: QuestionDraft };

type TextSubject = { readonly freeText: FreeText | undefined; readonly question: QuestionDraft };

/**
 * The test is for a falsy value, so 0 fails just as a missing value does.
 */
export const buildQuestionFreeNumberValueCheck = () =>
  defineCheck<NumberSubject>(EDIT_TYPES.QUESTION, ({ freeNumber, question }) => [
    !question.survey && !freeNumber?.value && ERROR_CODES.QUESTION_FREE_NUMBER_VALUE_TOO_LOW,
  ]);

/**
 * A missing label has size 0 and passes. Surveys are held to this limit too.
 */
export const buildQuestionFreeNumberLabelCheck = () =>
  defineCheck<NumberSubject>(EDIT_TYPES.QUESTION, ({ freeNumber }) => [
    size(freeNumber?.label) > FREE_NUMBER_QUALITY_CHECKS.LABEL_MAX_LENGTH &&
      ERROR_CODES.QUESTION_FREE_NUMBER_LABEL_TOO_LONG,
  ]);

export const buildQuestionFreeNumberValidationRangeCheck = () =>
  defineCheck<NumberSubject>(EDIT_TYPES.QUESTION, ({ freeNumber, question }) => {
    const { value, validationRange } = freeNumber ?? {};
    // Without a range or a numeric value there is nothing to compare, so the line is valid. The
    // value check reports a missing value.
    if (question.survey || !validationRange || typeof value !== 'number') return [];
    // The range has to stay below the value: for a value of 10, a range of 9 passes and 10 fails.
    return [validationRange >= value && ERROR_CODES.QUESTION_FREE_NUMBER_VALIDATION_RANGE_TOO_HIGH];
  });

export const buildQuestionFreeTextAcceptedAnswersCheck = () =>
  defineCheck<TextSubject>(EDIT_TYPES.QUESTION, ({ freeText, question }) => {
    // One accepted answer with a value is enough; blank or missing entries beside it do no harm.
    const hasSolution = freeText?.acceptedAnswers?.some((answer) => answer?.value);
    return [!question.survey && !hasSolution && ERROR_CODES.QUESTION_FREE_TEXT_NO_ACCEPTED_ANSWER];
  });

export const QUESTION_FREE_NUMBER_QUALITY = {
  value: buildQuestionFreeNumberValueCheck(),
  label: buildQuestionFreeNumberLabelCheck(),
  validationRange: buildQuestionFreeNumberValidationRangeCheck(),
};

export const QUESTION_FREE_TEXT_QUALITY = { acceptedAnswers: buildQuestionFreeTextAcceptedAnswersCheck() };
