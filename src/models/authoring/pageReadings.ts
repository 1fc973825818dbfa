/*
 * Reads the pages of a chapter, addressed either by the chapter itself or by a lesson and the
 * chapter's position. Both ways end in `getPage`, so they share one numbering of pages, in which
 * the chapter is page 0. Readings that return a list or a map fall back to an empty one, while
 * single values may be undefined. The video readings look at the first video of a list only.
 */
import { type Chapter, CONTENT_PAGE_TYPES, type Notion } from '#/models/chapters/chapter';
import { getChapterNotions, getPage, type WithChapters } from '#/models/chapters/chapterPages';
import { getNotionAudioUrl, getNotionTodoList, getNotionVideoSubtitles, hasVideo } from '#/models/chapters/notions';
import type { FlashCard, H5pData, Video } from '#/models/chapters/pageContents';
import { EMPTY_LIST, EMPTY_MAP, toList } from '#/models/helpers/collections';
import { memo } from '#/models/helpers/memo';
import type { Maybe } from '#/models/types';

// `page` counts from 1. Page 0, or none, is the chapter itself.

type Videos = Maybe<readonly Video[]>;

/**
 * `notionIndex` counts chapters from 0, whereas `contentPageIndex` follows the page numbering
 * above.
 */
type PageAddress = { lesson: Maybe<WithChapters>; notionIndex: number; contentPageIndex?: number };

/** The learner may not go on before the page's video or sound has played to its end once. */
export const getNotionMustViewFirstTime = (page: Maybe<Notion>) => Boolean(page?.mustViewMediaContentFirstTime);

export const getContentPageFromIndex = getPage;

/** Whatever holds a video is a video page. */
export function notionType(chapter: Maybe<Chapter>, page?: number) {
  const notion = getPage(chapter, page);
  // A video outweighs the stored type, and a null type comes out as undefined.
  return hasVideo(notion) ? CONTENT_PAGE_TYPES.VIDEO : (notion?.type ?? undefined);
}

/** Unlike for the player, a chapter that holds a video has a type here even when none was chosen. */
export function getContentPages(chapter: Maybe<Chapter>, onlyTyped = true): readonly Notion[] {
  if (!onlyTyped) return getChapterNotions(chapter);
  // The chapter stays in the list even if only its video gives it a type; the other pages need a
  // type of their own. If the chapter has neither, the list is empty whatever its pages hold.
  // Positions can differ from page numbers: with an untyped page 1 and a typed page 2, page 2
  // stands at position 1.
  return notionType(chapter) ? getChapterNotions(chapter).filter(({ type }, page) => page === 0 || type) : EMPTY_LIST;
}

/**
 * The chapter counts as well: with two typed pages and one untyped, the result is 3.
 */
export const getNumberOfPagesWithTypeInNotion = (chapter: Maybe<Chapter>) => getContentPages(chapter).length;

export const notionName = (chapter: Maybe<Chapter>, page?: number) => getPage(chapter, page)?.name;

export const notionContent = (chapter: Maybe<Chapter>, page?: number) => getPage(chapter, page)?.content;

export const notionDraftContent = (chapter: Maybe<Chapter>, page?: number) =>
  getPage(chapter, page)?.contentDraftRawContent;

export const notionFlashCards = (chapter: Maybe<Chapter>, page?: number): readonly FlashCard[] =>
  toList(getPage(chapter, page)?.flashCards);

export const notionVideos = (chapter: Maybe<Chapter>, page?: number): readonly Video[] =>
  toList(getPage(chapter, page)?.video);

export const getNotionVideoUrl = (videos: Videos) => videos?.[0]?.value;

export const getNotionVideoType = (videos: Videos) => videos?.[0]?.type;

/** Video hosts encode by themselves. */
export function isVideoEncoded(videos: Videos) {
  // The empty object lets the destructuring work when there is no video; the result is then false.
  const { type, encodedValue } = videos?.[0] ?? {};
  return type === 'youtube' || type === 'vimeo' || type === 'libcast' || Boolean(encodedValue);
}

export function isTipsVideo(videos: Videos) {
  const timeline = videos?.[0]?.videoMetaData?.timeline;
  return Array.isArray(timeline) && timeline.length > 0;
}

/**
 * An index beyond the last chapter hands undefined to `getPage`, the same as a missing lesson
 * does.
 */
const pageOf = (lesson: Maybe<WithChapters>, chapterIndex: number, page?: number) =>
  getPage(lesson?.chapters?.[chapterIndex], page);

export const getLessonVideoSubtitlesForNotion = (lesson: Maybe<WithChapters>, chapterIndex: number, page?: number) =>
  getNotionVideoSubtitles(pageOf(lesson, chapterIndex, page));

export const getContentPageAudioUrl = (lesson: Maybe<WithChapters>, chapterIndex: number, page?: number) =>
  getNotionAudioUrl(pageOf(lesson, chapterIndex, page));

/**
 * Only the named fields are copied, so a new field of an icon stays hidden until it is added here.
 * Each run builds new objects, which `memo` is there to spare.
 */
export const notionImages = memo((lesson: Maybe<WithChapters>, chapterIndex: number, page?: number) =>
  toList(pageOf(lesson, chapterIndex, page)?.icons).map(
    ({ type, url, integration, _mediaId, filename, mimetype, size }) => ({
      type,
      url,
      integration,
      _mediaId,
      filename,
      mimetype,
      size,
    }),
  ),
);

/**
 * Builds on `notionImages`, so a field needed here must be copied there first.
 */
export const notionPdf = memo((lesson: Maybe<WithChapters>, chapterIndex: number, page?: number) =>
  notionImages(lesson, chapterIndex, page).map(({ type, url, integration }) => ({ type, url, integration })),
);

export const getNotionChapterTodoList = ({ lesson, notionIndex, contentPageIndex }: PageAddress) =>
  getNotionTodoList(pageOf(lesson, notionIndex, contentPageIndex));

/**
 * The fallback is a shared constant, so callers must not write to it.
 */
export const getNotionChapterH5PData = ({ lesson, notionIndex, contentPageIndex }: PageAddress): H5pData =>
  pageOf(lesson, notionIndex, contentPageIndex)?.h5pData ?? EMPTY_MAP;
