import { memo } from '#/models/helpers/memo';
import type { LessonActive } from '#/models/progress/lessonActive';
import { findAnswer, getAnswers } from '#/models/progress/recordedAnswers';
import { QUIZZ_NAMES, type QuizzName } from '#/models/quizz/quizz';
import { isQuizzCompleted } from '#/models/quizz/quizzProgress';
import { selectedQuestions } from '#/models/quizz/quizzQuestions';
import { isAnswerValid, isQuestionAnswered } from '#/models/quizz/rules/answerChecks';
import type { Maybe } from '#/models/types';
import type { Chapter } from './chapter';
import { chapterHasAnyContent, chapterHasContent } from './chapterContent';
import {
  chapterHasEndQuizz,
  chapterHasEntryQuizz,
  inChapter,
  nbEndQuizzQuestions,
  nbEntryQuizzQuestions,
  nbQuestions,
} from './chapterQuizzes';
import { isScorm, isScormCompleted, isScormSuccess } from './scorm';

type Rule<Result = boolean> = (chapter: Maybe<Chapter>, lessonActive: Maybe<LessonActive>) => Result;

const { BEFORE, AFTER } = QUIZZ_NAMES;

/** The learner has been through all of it, well or badly. */
export const isChapterCompleted: Rule = (chapter, lessonActive) =>
  isEndQuizzCompleted(chapter, lessonActive) &&
  isEntryQuizzCompleted(chapter, lessonActive) &&
  (!isScorm(chapter) || isScormCompleted(chapter, lessonActive)) &&
  (!chapterHasAnyContent(chapter) || hasReadContent(chapter, lessonActive));

export const memoIsChapterCompleted = memo(isChapterCompleted);

/** Decided by the questions if there are any, else by the SCORM package, else by having read the pages. */
export const isChapterSuccess: Rule = (chapter, lessonActive) => {
  const asked = nbQuestions(chapter, lessonActive);
  if (asked > 0) return reachesThreshold(chapter, nbCorrectAnswers(chapter, lessonActive), asked);
  return isScorm(chapter) ? isScormSuccess(chapter, lessonActive) : hasReadContent(chapter, lessonActive);
};

export const memoIsChapterSuccess = memo(isChapterSuccess);

/** None until the chapter is completed. */
export const getChapterResult: Rule<'passed' | 'failed' | undefined> = (chapter, lessonActive) => {
  if (!memoIsChapterCompleted(chapter, lessonActive)) return undefined;
  return memoIsChapterSuccess(chapter, lessonActive) ? 'passed' : 'failed';
};

/** Without a single mistake. */
export const isChapterCompleteSUccess: Rule = (chapter, lessonActive) => {
  const asked = nbQuestions(chapter, lessonActive);
  return asked > 0 ? nbCorrectAnswers(chapter, lessonActive) === asked : hasReadContent(chapter, lessonActive);
};

export const hasReadContent: Rule = (chapter, lessonActive) => {
  if (isScorm(chapter) && !isScormCompleted(chapter, lessonActive)) return false;
  return lessonActive?.viewedContent?.some(({ _chapterId }) => _chapterId === chapter?._id) ?? false;
};

export const isEntryQuizzCompleted: Rule = (chapter, lessonActive) =>
  !chapterHasEntryQuizz(chapter) || isQuizzCompleted(chapter?.entryQuizz, lessonActive);

export const isEndQuizzCompleted: Rule = (chapter, lessonActive) =>
  !chapterHasEndQuizz(chapter) || isQuizzCompleted(chapter?.quizz, lessonActive);

export const isChapterEntryQuizzSuccess: Rule = (chapter, record) =>
  reachesThreshold(
    chapter,
    nbCorrectAnswersByQuizzName(BEFORE, chapter, record),
    nbEntryQuizzQuestions(chapter, record),
  );

export const isChapterEndQuizzSuccess: Rule = (chapter, record) =>
  reachesThreshold(chapter, nbCorrectAnswersByQuizzName(AFTER, chapter, record), nbEndQuizzQuestions(chapter, record));

export const isChapterEntryQuizzCompleteSuccess: Rule = (chapter, record) =>
  nbCorrectAnswersByQuizzName(BEFORE, chapter, record) === nbEntryQuizzQuestions(chapter, record);

export const isChapterEndQuizzCompleteSuccess: Rule = (chapter, record) =>
  nbCorrectAnswersByQuizzName(AFTER, chapter, record) === nbEndQuizzQuestions(chapter, record);

export const nbCorrectAnswers: Rule<number> = (chapter, lessonActive) =>
  nbCorrectAnswersByQuizzName(BEFORE, chapter, lessonActive) +
  nbCorrectAnswersByQuizzName(AFTER, chapter, lessonActive);

export const nbCorrectAnswersByQuizzName = memo(
  (quizzName: QuizzName, chapter: Maybe<Chapter>, lessonActive: Maybe<LessonActive>): number =>
    selectedQuestions(chapter?.[quizzName], lessonActive).filter((question) =>
      isAnswerValid(question, findAnswer(getAnswers(lessonActive, quizzName), question._id)),
    ).length,
);

/** The final answers, right or wrong. */
export const nbAnswers: Rule<number> = (chapter, lessonActive) =>
  [...getAnswers(lessonActive, BEFORE), ...getAnswers(lessonActive, AFTER)].filter(
    (answer) => answer.endTimeStamp && isQuestionAnswered(answer) && inChapter(chapter, answer),
  ).length;

/** Its pages count as one element, and each question of the whole pools as another. */
export const getNbOfElementsToCompleteInChapter = (chapter: Maybe<Chapter>) =>
  nbQuestions(chapter) + (chapterHasContent(chapter) ? 1 : 0);

export const getNbOfElementsCompletedInChapter: Rule<number> = (chapter, lessonActive) =>
  nbAnswers(chapter, lessonActive) + (hasReadContent(chapter, lessonActive) ? 1 : 0);

const reachesThreshold = (chapter: Maybe<Chapter>, right: number, asked: number) =>
  asked > 0 && right / asked >= (chapter?.validationThreshold || 0.5);
