/*
 * Edits the pages of a chapter, their types and the fields that all pages share. Page 0 lives in
 * the chapter object itself and later pages in `contentPages`, so page n sits at position n - 1,
 * and a missing page index means page 0. Edits that add or set fields are merged through
 * `withPage`, `withChapter` or the `onPage` and `onChapter` wrappers. Edits that must drop fields
 * go through `replacingChapter`, since a merge cannot take a key away. Either way the new lesson
 * ends in `updateLocalLesson`.
 */
import { defer, type Observable, of } from 'rxjs';
import { createDefaultPageContent, createLocalId } from '#/models/authoring/lessonFactories';
import { type Chapter, CONTENT_PAGE_TYPES, type ContentPage, type ContentPageType } from '#/models/chapters/chapter';
import type { CreatorLesson } from '#/models/creator/creatorLesson';
import {
  type ChapterAddress,
  getNotion,
  type PageAddress,
  withChapter,
  withPage,
} from '#/models/creator/editor/addresses';
import { replaceAt } from '#/models/creator/editor/change';
import { addToList, append } from '#/models/creator/editor/lists';
import { toPageType } from '#/models/creator/editor/pageTypes';
import {
  updateRootContentPage,
  withoutPage,
  withoutRootContent,
  withPageMoved,
} from '#/models/creator/editor/rootPage';
import type { TypedImage } from '#/models/types';
import type { Thunk } from '#/store/types';
import { onChapter, onPage, setterOf } from './edits';
import { updateLocalLesson } from './updateLocalLesson';

// The pages of a chapter. Page 0 is the chapter's own content.

export const addFirstContentPage = onChapter(() => ({ hasContent: true }));

/**
 * Null is a valid type: `addContentPage` uses it for a page whose type is still to be chosen.
 */
export const addContentPageWithType = onChapter((type: ContentPageType | null) => ({ contentPages }) => ({
  contentPages: append(contentPages, createDefaultPageContent({ type })),
}));

export const addContentPage = (lesson: CreatorLesson, notionIndex: number) =>
  addContentPageWithType(lesson, notionIndex, null);

/** As page 0, it is merged into the chapter. */
export function addContentPageAtIndex({
  contentPage,
  contentPageIndex,
  ...address
}: PageAddress & { contentPage: ContentPage }) {
  // Index 3 inserts at position 2 of `contentPages`. Index 0 is falsy, so the page's own fields
  // are returned and land on the chapter, and no entry is added to the list.
  return updateLocalLesson(
    withChapter(address, ({ contentPages }) =>
      contentPageIndex ? { contentPages: addToList(contentPages, contentPageIndex - 1, contentPage) } : contentPage,
    ),
  );
}

/**
 * What follows the lesson and the chapter index in a call is set by the parameters of the function
 * passed in. `replacingChapter` runs while the module loads, which works above its definition only
 * because it is a hoisted function declaration.
 */
export const removeContentPage = replacingChapter(withoutPage);

export const moveContentPage = replacingChapter(withPageMoved);

/** All of its pages. The quizzes stay. */
export const removeContent = replacingChapter(({ contentPages: _pages, ...chapter }) => withoutRootContent(chapter));

/**
 * The later pages are swapped wholesale first, and then page 0 is updated from the same content.
 * Content without `contentPages` leaves the chapter with none.
 */
const takeContentOf = replacingChapter((chapter, content: Partial<Chapter>) =>
  updateRootContentPage({ ...chapter, contentPages: content.contentPages }, content),
);

/** Gives the chapter all the pages of another. */
export const replaceNotionContent = ({
  lesson,
  notionIndex,
  content,
}: ChapterAddress & { content: Partial<Chapter> }) => takeContentOf(lesson, notionIndex, content);

// A page's type

export const updateNotionType = (
  lesson: CreatorLesson,
  notionIndex: number,
  contentPageIndex: number,
  type: ContentPageType,
  documentType?: string,
) => changeType({ lesson, notionIndex, contentPageIndex }, (page) => toPageType(page, type, documentType));

/** Unlike `updateNotionType` it drops nothing, and makes nothing but a first flash card. */
export const updateLessonContentType = (
  lesson: CreatorLesson,
  notionIndex: number,
  type: ContentPageType,
  contentPageIndex?: number,
) =>
  changeType({ lesson, notionIndex, contentPageIndex }, ({ flashCards }) =>
    type === CONTENT_PAGE_TYPES.FLASHCARDS && !flashCards?.length
      ? { type, flashCards: [{ frontContent: { text: '' }, backContent: { text: '' } }] }
      : { type },
  );

// What pages of every type have

const set = setterOf<ContentPage>();

export const updateNotionName = onPage(set('name'));
export const updateNotionMustViewFirstTime = onPage(set('mustViewMediaContentFirstTime'));
export const updateNotionContent = onPage((content: string, contentDraftRawContent?: unknown) => ({
  content,
  contentDraftRawContent,
}));

export const enableChapterIcons = onPage(() => ({ iconsDisabled: false }));
export const disableChapterIcons = onPage(() => ({ iconsDisabled: true }));

/**
 * A page that is not found, or on which the flag was never set, counts as having its icons
 * enabled.
 */
export const isChapterIconsDisabled = (...address: Parameters<typeof getNotion>) =>
  getNotion(...address)?.iconsDisabled ?? false;

/** A picture takes the place of a video. */
export const updateImageAndCredit = onPage((icons: readonly TypedImage[], iconCredits?: unknown) => ({
  icons,
  iconCredits,
  video: undefined,
}));

/** A video goes too. Nothing happens until the stream is subscribed to. */
export const removeChapterImage =
  (lesson: CreatorLesson, notionIndex: number, contentPageIndex?: number): Thunk<Observable<undefined>> =>
  (dispatch) =>
    defer(() => {
      // Goes through `updateImageAndCredit` with an empty list, which also clears the credits and
      // the video. Inside `defer` it runs once for each subscription, so subscribing twice makes
      // two edits.
      dispatch(updateImageAndCredit(lesson, notionIndex, contentPageIndex, []));
      // Emits one value before completing, so that a caller waiting for a value gets one.
      return of(undefined);
    });

/**
 * Typing page 0 also marks the chapter as having content. For index 0 or undefined `hasContent:
 * true` is spread last and wins over `getFields`; for index 2 the condition is false and the
 * spread adds nothing.
 */
const changeType = (address: PageAddress, getFields: (page: ContentPage) => Partial<ContentPage>) =>
  updateLocalLesson(
    withPage(address, (page) => ({ ...getFields(page), ...(!address.contentPageIndex && { hasContent: true }) })),
  );

/** For the edits that take fields away: what they give is the whole chapter. */
function replacingChapter<Args extends unknown[]>(edit: (chapter: Chapter, ...args: Args) => Chapter) {
  // The result of `edit` replaces the chapter and is not merged into it, so any field that `edit`
  // leaves out is lost. Where the lesson has no chapter at that index, `edit` gets a fresh one
  // with just a local id.
  return (lesson: CreatorLesson, notionIndex: number, ...args: Args) =>
    updateLocalLesson({
      ...lesson,
      chapters: replaceAt(lesson.chapters, notionIndex, (chapter = { _id: createLocalId() }) => edit(chapter, ...args)),
    });
}
