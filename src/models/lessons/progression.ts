import { getPoints } from '#/models/chapters/chapterPoints';
import {
  getNbOfElementsCompletedInChapter,
  getNbOfElementsToCompleteInChapter,
  isChapterCompleted,
  isChapterSuccess,
  nbCorrectAnswers,
} from '#/models/chapters/chapterProgress';
import { memo } from '#/models/helpers/memo';
import { getSafeNumber, sumBy } from '#/models/helpers/numbers';
import type { LessonActive } from '#/models/progress/lessonActive';
import { getFirstUnansweredQuizzQuestion } from '#/models/quizz/quizzProgress';
import type { Maybe } from '#/models/types';
import type { Lesson, Lessons } from './lesson';
import { getChapters, getEndQuizz, getEntryQuizz } from './lessonChapters';
import { getNbNotions, pointsForCompletingLesson } from './lessonFields';

type Figure<Result = number> = (lesson: Maybe<Lesson>, record: Maybe<LessonActive>) => Result;

/** From 0 to 100. A random quiz counts its whole pool, so its lesson reaches 100 only by being finished. */
export const getLessonProgression: Figure = memo((lesson, record) => {
  if (!lesson || !record) return 0;
  if (record.achieved === 100 || lesson.useExternalResults) return getSafeNumber(record.achieved);
  const chapters = getChapters(lesson);
  const total = sumBy(chapters, getNbOfElementsToCompleteInChapter);
  const done = sumBy(chapters, (chapter) => getNbOfElementsCompletedInChapter(chapter, record));
  // A page that has nothing to show is not among the things to do, yet it can be read.
  return total === 0 ? 0 : Math.min(100, Math.round((done / total) * 100));
});

/** The most points that the lesson is worth. */
export const totalScore = memo(
  (lesson: Maybe<Lesson>, quizzPointsOnly?: boolean): number =>
    sumBy(getChapters(lesson), (chapter) => getPoints(chapter, quizzPointsOnly)) +
    (quizzPointsOnly ? 0 : pointsForCompletingLesson(lesson)),
);

export const hasStartedLesson: Figure<boolean> = (_lesson, record) =>
  Boolean(record?.entryQuizzAnswers?.length || record?.answers?.length);

export const canRetryLesson: Figure<boolean> = (lesson, record) =>
  Boolean(record) && (lesson?.maxRetry ?? 0) > (record?.attemptNumber || 1);

export const getNbChapterCompleted: Figure = (lesson, record) =>
  record ? getChapters(lesson).filter((chapter) => isChapterCompleted(chapter, record)).length : 0;

export const getNbChapterSucceeded: Figure = (lesson, record) =>
  getChapters(lesson).filter((chapter) => isChapterSuccess(chapter, record)).length;

export const getNbCorrectAnswer: Figure = (lesson, record) =>
  sumBy(getChapters(lesson), (chapter) => nbCorrectAnswers(chapter, record));

/** -1 when all are completed. */
export const getFirstUncompleteChapterIndex: Figure = memo((lesson, record) =>
  getChapters(lesson).findIndex((chapter) => !isChapterCompleted(chapter, record)),
);

export const getFirstUncompleteChapter = (lesson: Maybe<Lesson>, record: Maybe<LessonActive>) =>
  getChapters(lesson)[getFirstUncompleteChapterIndex(lesson, record)];

/** The first after the given one, going round, and never that one itself. */
export function getNextUncompleteChapterIndex(lesson: Maybe<Lesson>, record: Maybe<LessonActive>, after: number) {
  const chapters = getChapters(lesson);
  const others = chapters.slice(1).map((_, step) => (after + 1 + step) % chapters.length);
  return others.find((index) => !isChapterCompleted(chapters[index], record));
}

/** True for an empty list of chapters, false for a missing one. */
export const allChaptersCompleted: Figure<boolean> = (lesson, record) =>
  Boolean(lesson?.chapters && record) && getFirstUncompleteChapterIndex(lesson, record) === -1;
export const memoAllChaptersCompleted = allChaptersCompleted;

/** Whether the attempt may be finished. Only what was played decides, however its finish page was come to. */
export const isPlayedToTheEnd: Figure<boolean> = (lesson, record) =>
  record?.achieved === 100 || (getChapters(lesson).length > 0 && allChaptersCompleted(lesson, record));

/** Its index among the questions drawn for the record; -1 when there is none. */
export const getFirstUnansweredEntryQuizzQuestion = (
  lesson: Maybe<Lesson>,
  record: Maybe<LessonActive>,
  chapterIndex: number,
) => getFirstUnansweredQuizzQuestion(getEntryQuizz(lesson, chapterIndex), record);

export const getFirstUnansweredEndQuizzQuestion = (
  lesson: Maybe<Lesson>,
  record: Maybe<LessonActive>,
  chapterIndex: number,
) => getFirstUnansweredQuizzQuestion(getEndQuizz(lesson, chapterIndex), record);

export const nbNotionsInLessons = memo((lessons: Lessons): number => sumBy(lessons, getNbNotions));

export const nbNotionsCompleted = memo((lessons: Lessons): number =>
  sumBy(lessons, (lesson) => getNbChapterCompleted(lesson, lesson.lessonActive)),
);
