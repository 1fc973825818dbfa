import { EMPTY_LIST } from '#/models/helpers/collections';
import { memo } from '#/models/helpers/memo';
import type { Maybe } from '#/models/types';
import type { Chapter, Notion } from './chapter';
import { getVideoOfType } from './notions';

/** A lesson, as far as its chapters need to know it. */
export type WithChapters = { readonly chapters?: readonly Chapter[] };

/** Page 0, or none, is the chapter itself. */
export const getPage = (chapter: Maybe<Chapter>, page?: Maybe<number>): Notion | undefined =>
  page ? chapter?.contentPages?.[page - 1] : (chapter ?? undefined);

/** The chapter, then its pages. */
export const getChapterNotions = memo((chapter: Maybe<Chapter>): readonly Notion[] =>
  chapter ? [chapter, ...(chapter.contentPages ?? [])] : EMPTY_LIST,
);

/** The pages that can be played: those whose author has chosen a type. A chapter without one has none. */
export const getContentPages = memo((chapter: Maybe<Chapter>, onlyTyped: boolean = true): readonly Notion[] => {
  if (!onlyTyped) return getChapterNotions(chapter);
  return chapter?.type ? getChapterNotions(chapter).filter(({ type }) => type) : EMPTY_LIST;
});

/** Not counting the chapter itself. */
export const nbContentPages = (chapter: Maybe<Chapter>) => chapter?.contentPages?.length ?? 0;

export const chapterName = (chapter: Maybe<Chapter>, page?: number) => getPage(chapter, page)?.name ?? '';

export const chapterContent = (chapter: Maybe<Chapter>, page?: number) => getPage(chapter, page)?.content ?? '';

export const chapterType = (chapter: Maybe<Chapter>, page?: number) => getPage(chapter, page)?.type ?? '';

export const selectFlashCards = (chapter: Maybe<Chapter>, page?: number) => getPage(chapter, page)?.flashCards;

export const selectScormContent = (chapter: Maybe<Chapter>, page?: number) => getPage(chapter, page)?.scormContent;

export const selectScormIndexName = (chapter: Maybe<Chapter>, page?: number) =>
  selectScormContent(chapter, page)?.indexName;

export const selectYoutubeVideoId = (chapter: Maybe<Chapter>, page?: number) =>
  getVideoOfType(getPage(chapter, page), 'youtube');

export const selectVimeoVideoId = (chapter: Maybe<Chapter>, page?: number) =>
  getVideoOfType(getPage(chapter, page), 'vimeo');

export const selectGenericVideoUrl = (chapter: Maybe<Chapter>, page?: number) =>
  getVideoOfType(getPage(chapter, page), 'generic');

export const selectLibCastVideoUrl = (chapter: Maybe<Chapter>, page?: number) =>
  getVideoOfType(getPage(chapter, page), 'libcast');

export const getChapterBackgroundSound = (chapter: Maybe<Chapter>) => chapter?.backgroundSound;

export const getChapterBackgroundSoundUrl = (chapter: Maybe<Chapter>) => chapter?.backgroundSound?.value;

export function getNotionTitle(lesson: Maybe<WithChapters>, chapterIndex: number, page?: number): string {
  const chapter = lesson?.chapters?.[chapterIndex];
  return (!page && chapter?.mainTitle) || chapterName(chapter, page);
}

export const getNotionMainTitle = (lesson: Maybe<WithChapters>, chapterIndex: number) =>
  lesson?.chapters?.[chapterIndex]?.mainTitle;

export const getNotionMainDescription = (lesson: Maybe<WithChapters>, chapterIndex: number) =>
  lesson?.chapters?.[chapterIndex]?.description;

export const getLessonNotion = (lesson: Maybe<WithChapters>): readonly Chapter[] => lesson?.chapters ?? EMPTY_LIST;

export const getLessonsNotions = memo(
  (lessons: Maybe<readonly WithChapters[]>): readonly Chapter[] => lessons?.flatMap(getLessonNotion) ?? EMPTY_LIST,
);
