/*
 * Edits one question of a chapter's quiz: its type, settings, texts and choices. Most edits are
 * callbacks for `onQuestion`, `onQuestionIndexFirst` or `atQuestion`, and give the changed fields
 * or a function from the present question to them. Changing the type and storing ordered answers
 * use `editWithinQuizz`, because they need the quiz as well: to know whether it is a diagnostic,
 * and to make a missing question of the right kind. Choices are recognised by their `value`, not
 * by position, except on removal. Nothing is changed in place; new objects go to
 * `updateLocalLesson`.
 */
import type { CreatorLesson } from '#/models/creator/creatorLesson';
import { getNotion, type QuestionAddress, withQuizz } from '#/models/creator/editor/addresses';
import { change, changeWhere, replaceAt } from '#/models/creator/editor/change';
import { ensureQuestionExist, resetChoices } from '#/models/creator/editor/guards';
import { append, removeFromList } from '#/models/creator/editor/lists';
import { getNextValue, withQuestionType } from '#/models/creator/editor/questionTypes';
import { type Collection, toList } from '#/models/helpers/collections';
import type { Choice, Question, QuestionType } from '#/models/quizz/question';
import { QUIZZ_TYPES, type Quizz, type QuizzName } from '#/models/quizz/quizz';
import { atQuestion, onQuestion, onQuestionIndexFirst, setterOf } from './edits';
import { updateLocalLesson } from './updateLocalLesson';

const set = setterOf<Question>();

/** The question loses its picture, and in a diagnostic its choices. `names` are the steps of a scale. */
export const selectQuestionType = (
  lesson: CreatorLesson,
  notionIndex: number,
  questionIndex: number,
  quizzName: QuizzName,
  type: QuestionType,
  names?: readonly string[],
) =>
  editWithinQuizz({ lesson, notionIndex, quizzName, questionIndex }, (question, quizz) =>
    withQuestionType({ ...question, icons: [], ...(isDiagnostic(quizz) && { choices: [] }) }, type, names),
  );

/** In a survey every choice is right; out of it, none is until one is picked. */
export const toggleSurveyMode = onQuestion((survey: boolean) => ({ choices }) => ({
  survey,
  choices: choices?.map((choice) => ({ ...choice, good: survey })),
}));

export const updateQuestionNbAttempt = onQuestionIndexFirst(set('allowedAttempt'));
export const updateQuestionIcons = onQuestionIndexFirst(set('icons'));
export const updateQuestionResponseType = onQuestionIndexFirst(set('contentType'));
export const updateQuestionOrderIsRandom = onQuestionIndexFirst(set('choicesOrderType'));

/**
 * `reset` wins over `delay`: `{ delay: 30, reset: true }` stores no delay. The bonus setting is
 * written in both cases, so pass its present value along to keep it.
 */
export const updateQuizzResponseDuration = atQuestion(
  ({ delay, reset, areBonusPointsEnabled }: { delay?: number; reset?: boolean; areBonusPointsEnabled?: boolean }) => ({
    maxDelay: reset ? undefined : delay,
    areBonusPointsEnabled,
  }),
);

// Texts, each with the text editor's own form of it

const explain = (explanation: string, explanationDraftRawContent?: unknown) => ({
  explanation,
  explanationDraftRawContent,
});

export const updateLessonQuestionTitle = onQuestionIndexFirst((title: string, titleDraftRawContent?: unknown) => ({
  title,
  titleDraftRawContent,
}));
/**
 * Shares `explain` with the combined edit below, so the text and its draft are stored under the
 * same two fields by either way.
 */
export const updateQuestionExplanation = onQuestionIndexFirst(explain);
export const updateQuestionExplanationCompulsory = onQuestionIndexFirst(set('explanationIsCompulsory'));
/**
 * Sets the flag and the text in one edit, so both enter the history as a single step.
 */
export const updateQuestionExplanationCompulsoryAndText = onQuestionIndexFirst(
  (explanationIsCompulsory: boolean, text: string, raw?: unknown) => ({
    explanationIsCompulsory,
    ...explain(text, raw),
  }),
);

// Choices

export const updateQuestionChoices = onQuestion((choices: Collection<Choice>) => ({ choices: toList(choices) }));

/**
 * Keeps the choices in the order given. Unlike `updateQuestionChoices` it takes only a list, and
 * goes through `editWithinQuizz`, so a question that is still missing is made first.
 */
export const updateLessonOrderAnswers = (
  lesson: CreatorLesson,
  notionIndex: number,
  quizzName: QuizzName,
  questionIndex: number,
  choices: readonly Choice[],
) => editWithinQuizz({ lesson, notionIndex, quizzName, questionIndex }, (question) => ({ ...question, choices }));

export const addChoiceToQuestion = atQuestion(({ choice }: { choice: Choice }) => ({ choices }) => ({
  choices: append(choices, choice),
}));

/** In a diagnostic the new choice counts like the first. */
export function addAnswerToQuestion(
  lesson: CreatorLesson,
  notionIndex: number,
  questionIndex: number,
  quizzName: QuizzName,
) {
  // No page index is passed, because quizzes belong to the chapter. Each step may be missing, in
  // which case the new choice starts from an undefined list.
  const quizz = getNotion(lesson, notionIndex)?.[quizzName];
  const choices = quizz?.questions?.[questionIndex]?.choices;
  // Outside a diagnostic, or when there is no first choice to take them from, the new choice gets
  // no infos.
  const diagnosticInfos = isDiagnostic(quizz) ? choices?.[0]?.diagnosticInfos : undefined;
  // The next value is worked out from the existing choices. It has to differ from theirs, because
  // `mergeChoice` finds a choice by its value.
  const choice = change<Choice>({ value: getNextValue(choices) }, { diagnosticInfos });
  return addChoiceToQuestion({ lesson, notionIndex, quizzName, questionIndex, choice });
}

/**
 * `index` is a position in the list, not a choice's `value`.
 */
export const removeAnswer = onQuestionIndexFirst((index: number) => ({ choices }) => ({
  choices: removeFromList(choices, index),
}));

/** The only right one. */
export const updateLessonQuestionSimpleCorrectAnswer = onQuestion((choice: Choice) => ({ choices }) => ({
  choices: mergeChoice(resetChoices(choices), choice),
}));
/**
 * The same function serves both kinds, since a true or false question also has one right answer.
 */
export const updateLessonQuestionTrueFalseCorrectAnswer = updateLessonQuestionSimpleCorrectAnswer;

/** The other choices stay as they are. */
export const updateLessonQuestionAnswer = onQuestion((choice: Choice) => ({ choices }) => ({
  choices: mergeChoice(choices, choice),
}));
/**
 * With several right answers each pick changes one choice, so the earlier picks must not be reset.
 */
export const updateLessonQuestionMultipleCorrectAnswer = updateLessonQuestionAnswer;

/** A title has no right answer: there is nothing to store. */
export function updateLessonQuestionTitleCorrectAnswer() {}

/**
 * Whether the choice is right comes from `choice.good`, which the caller must have set; nothing
 * here turns it on. With values a, b and c, passing `{ value: 'b', good: true }` marks b. In the
 * simple edit the list has just been reset, so b is then the only one.
 */
const mergeChoice = (choices: readonly Choice[] | undefined, choice: Choice) =>
  changeWhere(choices, ({ value }) => value === choice.value, choice);

/**
 * A missing quiz counts as not diagnostic.
 */
const isDiagnostic = (quizz: Quizz | undefined) => quizz?.type === QUIZZ_TYPES.DIAGNOSTIC;

/** A question that this has to make is one of its quiz's kind. */
const editWithinQuizz = (address: QuestionAddress, edit: (question: Question, quizz: Quizz) => Question) =>
  updateLocalLesson(
    withQuizz(address, (quizz) => ({
      questions: replaceAt(quizz.questions, address.questionIndex, (question) =>
        edit(ensureQuestionExist(question, quizz), quizz),
      ),
    })),
  );
