/*
 * Reads an author's display values, with a fallback for each one missing.
 */
import type { Author } from './author';

/**
 * One name alone gets no stray space; without either, the email's part before '@' serves.
 */
export const getAuthorName = (author: Author | undefined) =>
  [author?.firstName, author?.lastName].filter(Boolean).join(' ') || (author?.email?.split('@')[0] ?? '');

export const getAuthorScore = (author: Author | undefined) => author?.score ?? 0;

export const getAuthorNumberOfLessons = (author: Author | undefined) => author?.nbLessons ?? 0;

export const getAuthorLessonsTotalViews = (author: Author | undefined) => author?.totalLessonsViews ?? 0;
