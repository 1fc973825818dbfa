import type { Chapter } from '#/models/chapters/chapter';
import { getChapterDuration, humanizeSeconds } from '#/models/chapters/chapterDuration';
import { getContentPages, getLessonNotion, getPage } from '#/models/chapters/chapterPages';
import { sumBy } from '#/models/helpers/numbers';
import type { Id, Maybe } from '#/models/types';
import type { Lesson } from './lesson';

export const getChapters = (lesson: Maybe<Lesson>) => getLessonNotion(lesson);

export const doesLessonHaveChapters = (lesson: Maybe<Lesson>) => getChapters(lesson).length > 0;

/** Chapters are counted from 0. */
export const getChapter = (lesson: Maybe<Lesson>, chapterIndex: number): Chapter | undefined =>
  getChapters(lesson)[chapterIndex];

/** The chapter itself or, with a page counted from 1, that page of it. */
export const getCurrentChapter = (lesson: Maybe<Lesson>, chapterIndex: number, pageIndex?: number) =>
  getPage(getChapter(lesson, chapterIndex), pageIndex);

export const getChapterIndexById = (lesson: Maybe<Lesson>, chapterId: Maybe<Id>) =>
  chapterId ? getChapters(lesson).findIndex(({ _id }) => _id === chapterId) : -1;

export const getChapterById = (lesson: Maybe<Lesson>, chapterId: Maybe<Id>) =>
  getChapter(lesson, getChapterIndexById(lesson, chapterId));

export const getContentPageIndexById = (chapter: Maybe<Chapter>, pageId: Maybe<Id>) =>
  pageId ? getContentPages(chapter).findIndex(({ _id }) => _id === pageId) : -1;

export const getContentPageById = (chapter: Maybe<Chapter>, pageId: Maybe<Id>) =>
  getContentPages(chapter)[getContentPageIndexById(chapter, pageId)];

export const getEntryQuizz = (lesson: Maybe<Lesson>, chapterIndex: number) =>
  getChapter(lesson, chapterIndex)?.entryQuizz;

export const getEndQuizz = (lesson: Maybe<Lesson>, chapterIndex: number) => getChapter(lesson, chapterIndex)?.quizz;

/** Also takes the index as the text that a route gives. */
export const isLastChapter = (lesson: Maybe<Lesson>, index: number | string) =>
  Number.parseInt(String(index), 10) === getChapters(lesson).length - 1;

export const isLastLessonChapter = (lesson: Maybe<Lesson>, index: Maybe<number>) =>
  doesLessonHaveChapters(lesson) && index === getChapters(lesson).length - 1;

/** In seconds. */
export const getDuration = (lesson: Maybe<Lesson>) =>
  lesson?.duration || sumBy(getChapters(lesson), (chapter) => getChapterDuration(chapter));

export const getReadableDuration = (lesson: Maybe<Lesson>, locale?: string) =>
  lesson ? humanizeSeconds(getDuration(lesson), locale) : undefined;

const EXTERNAL_TRACKERS: readonly Maybe<string>[] = ['rivavirezivadi', 'talentsoft'];

/** Web content whose progress another learning platform follows. Without a chapter, asks the lesson's first. */
export function isExternalTrackingWebContent({
  chapter,
  lesson,
}: {
  chapter?: Maybe<Chapter>;
  lesson?: Maybe<Lesson>;
}) {
  const metadata = (chapter ?? getChapter(lesson, 0))?.webContentMetadata;
  return Boolean(metadata?.hasExternalTrackingData) && EXTERNAL_TRACKERS.includes(metadata?.source);
}
