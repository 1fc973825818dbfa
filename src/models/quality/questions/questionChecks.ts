/*
 * Judges the parts common to questions: title, explanation, choices, images and the themes of a
 * diagnostic. Checks of the whole question go through `questionCheck`, those of a single choice
 * call `defineCheck` with the choice as subject, and both give one line. The diagnostic check
 * stands apart, since it returns a list of lines and needs the quizz as well as the question.
 */
import type { Choice, Question } from '#/models/quizz/question';
import { QUIZZ_TYPES, type Quizz } from '#/models/quizz/quizz';
import { defineCheck, type Fault, lineFor, type MaxLength, type MinItemCount, type MinLength, size } from '../check';
import { ERROR_CODES } from '../errorCodes';
import { EDIT_TYPES, type Location, type QualityReport } from '../reportLine';

/** A question that is being written may lack even its id. */
export type QuestionDraft = Partial<Question>;

const questionCheck = (test: (question: QuestionDraft) => readonly Fault[]) =>
  defineCheck<{ question: QuestionDraft }>(EDIT_TYPES.QUESTION, ({ question }) => test(question));

export const buildQuestionTitleCheck = ({ maxLength }: MaxLength) =>
  questionCheck(({ title }) => [
    !title && ERROR_CODES.QUESTION_TITLE_EMPTY,
    size(title) > maxLength && ERROR_CODES.QUESTION_TITLE_TOOLONG,
  ]);

export const buildQuestionExplanationCheck = ({ maxLength, minLength }: MaxLength & MinLength) =>
  questionCheck(({ explanation, explanationIsCompulsory }) => {
    // An empty explanation is settled here, so an optional one never reaches the minimum length.
    // Once something is written, both limits apply even if it is optional.
    if (!explanation) return explanationIsCompulsory ? [ERROR_CODES.QUESTION_EXPLANATION_REQUIRED_BUT_EMPTY] : [];
    return [
      explanation.length > maxLength && ERROR_CODES.QUESTION_EXPLANATION_TOO_LONG,
      explanation.length < minLength && ERROR_CODES.QUESTION_EXPLANATION_TOO_SHORT,
    ];
  });

export const buildQuestionChoicesCheck = ({ minItemCount }: MinItemCount) =>
  questionCheck(({ choices, survey }) => {
    // Surveys have no right answer, and neither do choices tied to a theme. Only the first
    // diagnostic info of the first choice is read to tell the latter.
    const needsSolution = !survey && !diagnosticInfoOf(choices?.[0])?._themeId;
    // With a minimum of 2, a single choice gives the list fault whether or not it is good; the
    // lack of a good choice shows only from two choices on.
    return [
      size(choices) < minItemCount && ERROR_CODES.QUESTION_CHOICE_LIST_EMPTY,
      needsSolution && !choices?.some((choice) => choice?.good) && ERROR_CODES.QUESTION_NO_CORRECT_CHOICE,
    ];
  });

/** Looks no further than the first choice that lacks its theme or its points. It always ends with a valid line. */
export const buildQuestionDiagnosticCheck =
  () =>
  ({ question, quizz, ...location }: { question: QuestionDraft; quizz?: Quizz } & Location): QualityReport => {
    // Outside a diagnostic quizz the list is empty, nothing is found, and the report is the single
    // valid line.
    const choices = (quizz?.type === QUIZZ_TYPES.DIAGNOSTIC && question.choices) || [];
    // A choice without diagnostic info becomes an empty object, so it counts as lacking its theme
    // instead of being passed over.
    const incomplete = choices
      .map((choice) => diagnosticInfoOf(choice) ?? {})
      .find((info) => !info._themeId || !info.points);
    const faults = incomplete && !incomplete._themeId ? [ERROR_CODES.QUIZZ_DIAGNOSTIC_NOT_ENOUGH_THEME] : [];
    // `undefined` stands for no fault and yields the closing valid line. If the first choice lacks
    // its theme, the report therefore holds two lines: the fault, then the valid one.
    return [...faults, undefined].map((fault) => lineFor(EDIT_TYPES.QUESTION, location, fault));
  };

export const buildQuestionTrueFalseWithImageCheck = () =>
  questionCheck(({ icons }) => [size(icons) === 0 && ERROR_CODES.QUESTION_TRUE_FALSE_ICON_EMPTY]);

export const buildQuestionImageMapImageCheck = () =>
  questionCheck(({ icons }) => [size(icons) === 0 && ERROR_CODES.QUESTION_IMAGE_MAP_NO_IMAGE]);

/**
 * An image map is answered by choices or by typed text, so the longer of the two lists has to
 * reach the minimum.
 */
export const buildQuestionImageMapChoicesCheck = ({ minItemCount }: MinItemCount) =>
  questionCheck(({ choices, freeText }) => [
    Math.max(size(choices), size(freeText?.acceptedAnswers)) < minItemCount && ERROR_CODES.QUESTION_IMAGE_MAP_NO_CHOICE,
  ]);

export const buildQuestionChoiceNameCheck = ({ maxLength }: MaxLength) =>
  defineCheck<{ questionChoice: Choice | undefined }>(EDIT_TYPES.QUESTION, ({ questionChoice }) => [
    !questionChoice?.name && ERROR_CODES.QUESTION_CHOICE_LABEL_EMPTY,
    size(questionChoice?.name) > maxLength && ERROR_CODES.QUESTION_CHOICE_LABEL_TOO_LONG,
  ]);

/**
 * Expects the choice under `questionImageChoice`, whereas the name check expects it under
 * `questionChoice`.
 */
export const buildQuestionImageChoiceIconCheck = () =>
  defineCheck<{ questionImageChoice: Choice | undefined }>(EDIT_TYPES.QUESTION, ({ questionImageChoice }) => [
    size(questionImageChoice?.icons) === 0 && ERROR_CODES.QUESTION_IMAGES_EMPTY,
  ]);

export const QUESTION_QUALITY = {
  title: buildQuestionTitleCheck({ maxLength: 60 }),
  explanation: buildQuestionExplanationCheck({ maxLength: 300, minLength: 50 }),
  choices: buildQuestionChoicesCheck({ minItemCount: 2 }),
  diagnostic: buildQuestionDiagnosticCheck(),
  trueFalseWithImage: buildQuestionTrueFalseWithImageCheck(),
  imageMapImage: buildQuestionImageMapImageCheck(),
  imageMapChoices: buildQuestionImageMapChoicesCheck({ minItemCount: 1 }),
};

/**
 * These are alternatives: a choice is judged by its icons when the content is an image, otherwise
 * by its name.
 */
export const QUESTION_CHOICE_QUALITY = {
  name: buildQuestionChoiceNameCheck({ maxLength: 60 }),
  icons: buildQuestionImageChoiceIconCheck(),
};

/**
 * Being a `const` placed below its users, this works because the checks call it only when they
 * run, after the module has loaded. A builder must not call it while `QUESTION_QUALITY` is being
 * built.
 */
const diagnosticInfoOf = (choice: Choice | undefined) => choice?.diagnosticInfos?.[0];
