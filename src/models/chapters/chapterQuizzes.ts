import { compact } from '#/models/helpers/collections';
import type { LessonActive } from '#/models/progress/lessonActive';
import type { Answer } from '#/models/quizz/answer';
import type { Question } from '#/models/quizz/question';
import { QUIZZ_NAMES, QUIZZ_TYPES, type Quizz, type QuizzName } from '#/models/quizz/quizz';
import { getQuestionPool, nbQuestions as nbQuizzQuestions } from '#/models/quizz/quizzQuestions';
import { isAnswerValid as isQuestionRight } from '#/models/quizz/rules/answerChecks';
import type { Id, Maybe } from '#/models/types';
import type { Chapter } from './chapter';

export const getEntryQuizz = (chapter: Maybe<Chapter>) => chapter?.entryQuizz;

export const getEndQuizz = (chapter: Maybe<Chapter>) => chapter?.quizz;

/** A quiz without questions is no quiz. */
export const chapterHasQuizzName = (quizzName: QuizzName) => (chapter: Maybe<Chapter>) =>
  Boolean(chapter?.[quizzName]?.questions?.length);

export const chapterHasEntryQuizz = chapterHasQuizzName(QUIZZ_NAMES.BEFORE);

export const chapterHasEndQuizz = chapterHasQuizzName(QUIZZ_NAMES.AFTER);

// These two cost less than a look into a cache would.
export const memoChapterHasEntryQuizz = chapterHasEntryQuizz;
export const memoChapterHasEndQuizz = chapterHasEndQuizz;

export const getEntryQuizzQuestions = (chapter: Maybe<Chapter>) => getQuestionPool(chapter?.entryQuizz);

export const getEndQuizzQuestions = (chapter: Maybe<Chapter>) => getQuestionPool(chapter?.quizz);

/** The whole pools, the entry quiz first. */
export const getQuestions = (chapter: Maybe<Chapter>): readonly Question[] => [
  ...getEntryQuizzQuestions(chapter),
  ...getEndQuizzQuestions(chapter),
];

/** A live session asks every question, whatever the draw. */
export const getLiveQuestions = getQuestions;

export const getFirstQuizzQuestion = (chapter: Maybe<Chapter>): Question | undefined => getQuestions(chapter)[0];

/** Looks in the end quiz first. */
export const getQuestionById = (chapter: Maybe<Chapter>, questionId: Maybe<Id>) =>
  findQuestion(chapter?.quizz, questionId) ?? findQuestion(chapter?.entryQuizz, questionId);

/** The question that the answer is to, when the chapter holds it. */
export const inChapter = (chapter: Maybe<Chapter>, answer: Maybe<Answer>) =>
  getQuestionById(chapter, answer?._questionId);

export const getQuizzName = (chapter: Maybe<Chapter>, questionId: Maybe<Id>): QuizzName | undefined =>
  [QUIZZ_NAMES.AFTER, QUIZZ_NAMES.BEFORE].find((name) => findQuestion(chapter?.[name], questionId));

export function getQuizzForQuestionId(chapter: Maybe<Chapter>, questionId: Maybe<Id>): Quizz | undefined {
  const name = getQuizzName(chapter, questionId);
  return name && chapter?.[name];
}

export const isAnswerValid = (chapter: Maybe<Chapter>, answer: Maybe<Answer>) =>
  isQuestionRight(inChapter(chapter, answer), answer);

/** With a record, its draw is counted; without one, the whole pool. */
export const nbEntryQuizzQuestions = (chapter: Maybe<Chapter>, lessonActive?: Maybe<LessonActive>) =>
  nbQuizzQuestions(chapter?.entryQuizz, lessonActive);

export const nbEndQuizzQuestions = (chapter: Maybe<Chapter>, lessonActive?: Maybe<LessonActive>) =>
  nbQuizzQuestions(chapter?.quizz, lessonActive);

export const nbQuestions = (chapter: Maybe<Chapter>, lessonActive?: Maybe<LessonActive>) =>
  nbEntryQuizzQuestions(chapter, lessonActive) + nbEndQuizzQuestions(chapter, lessonActive);

/** The diagnostics that can give a result, the end quiz first. */
export const getChapterDiagnosticQuizz = (chapter: Maybe<Chapter>): readonly Quizz[] =>
  compact([chapter?.quizz, chapter?.entryQuizz]).filter(
    (quizz) => quizz.type === QUIZZ_TYPES.DIAGNOSTIC && hasChoiceForATheme(quizz),
  );

export const findQuestion = (quizz: Maybe<Quizz>, questionId: Maybe<Id>) =>
  getQuestionPool(quizz).find(({ _id }) => _id === questionId);

function hasChoiceForATheme(quizz: Quizz) {
  const themeIds = compact(quizz.diagnostic?.themes?.map(({ _id }) => _id));
  return getQuestionPool(quizz)
    .flatMap(({ choices }) => choices ?? [])
    .flatMap(({ diagnosticInfos }) => diagnosticInfos ?? [])
    .some(({ _themeId }) => _themeId && themeIds.includes(_themeId));
}
