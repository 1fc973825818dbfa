import { getPoints as getQuizzPoints } from '#/models/quizz/quizzPoints';
import type { Maybe } from '#/models/types';
import type { Chapter } from './chapter';
import { chapterHasEndQuizz, chapterHasEntryQuizz } from './chapterQuizzes';
import { getScormMaxPoints, isScorm } from './scorm';

/** What succeeding in the chapter earns, apart from its quizzes. */
export const chapterSuccessPoints = (chapter: Maybe<Chapter>): number =>
  (isScorm(chapter) && getScormMaxPoints(chapter)) || (chapter?.points ?? 0);

/** The most that a chapter is worth, speed aside. */
export const getPoints = (chapter: Maybe<Chapter>, leaveOutSuccessPoints?: boolean): number =>
  (leaveOutSuccessPoints ? 0 : chapterSuccessPoints(chapter)) +
  (chapterHasEntryQuizz(chapter) ? getQuizzPoints(chapter?.entryQuizz, true) : 0) +
  (chapterHasEndQuizz(chapter) ? getQuizzPoints(chapter?.quizz, false) : 0);
