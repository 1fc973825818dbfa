import { isEmpty } from '#/models/helpers/collections';
import { memo } from '#/models/helpers/memo';
import type { Maybe } from '#/models/types';
import { type Chapter, CONTENT_PAGE_TYPES, type Notion } from './chapter';
import { chapterHasEndQuizz, chapterHasEntryQuizz } from './chapterQuizzes';
import { hasVideo } from './notions';

/** The notion holds what its type needs. */
export function chapterHasContent(notion: Maybe<Notion>): boolean {
  switch (notion?.type) {
    case CONTENT_PAGE_TYPES.SLIDESHOW:
      return !isEmpty(notion.slideshow);
    case CONTENT_PAGE_TYPES.FLASHCARDS:
    case CONTENT_PAGE_TYPES.SCRATCH_CARD:
      return !isEmpty(notion.flashCards);
    case CONTENT_PAGE_TYPES.INFOGRAPHIE:
      return !isEmpty(notion.icons);
    case CONTENT_PAGE_TYPES.PODCAST:
      return !isEmpty(notion.audio);
    case CONTENT_PAGE_TYPES.TODO_LIST:
      return !isEmpty(notion.todoList?.tasks);
    case CONTENT_PAGE_TYPES.WEB_CONTENT:
      return Boolean(notion.webContentUrl);
    case CONTENT_PAGE_TYPES.DOCUMENT:
      return !isEmpty(notion.documentContent?.file);
    case CONTENT_PAGE_TYPES.SCORM_OFFLINE:
      return !isEmpty(notion.scormContent);
    default:
      return Boolean(notion?.content) || hasVideo(notion);
  }
}

/** The chapter has a page to go through. Looser than `chapterHasContent`: only a text page can be too empty. */
export function chapterHasAnyContent(chapter: Maybe<Chapter>): boolean {
  return Boolean(chapter?.type === CONTENT_PAGE_TYPES.STANDARD ? chapter.name && chapter.content : chapter?.type);
}

export const isEmptyNotion = (chapter: Maybe<Chapter>) =>
  !chapterHasEntryQuizz(chapter) && !chapterHasEndQuizz(chapter) && !chapterHasAnyContent(chapter);

export const getChapterDescription = (chapter: Maybe<Chapter>) => chapter?.description || getCleanContent(chapter);

/** Markdown as plain text for a summary: without its pictures and its marks of emphasis. */
export const cleanChapterContent = (text: Maybe<string>) =>
  (text ?? '')
    .replace(/!\[[^)]*\)\s/g, '')
    .replace(/\*\*/g, '')
    .replace(/_/g, '')
    .replace(/~~/g, '');

const getCleanContent = memo((chapter: Maybe<Chapter>) => cleanChapterContent(chapter?.content));
