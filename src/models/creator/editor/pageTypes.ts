/*
 * Works out the fields that turn a content page into another type, and makes the blank cards and
 * slides that such a page starts from. `toPageType` returns only the fields to merge and leaves
 * the given page as it was. The result of `getStartingContent` is spread last there, so it wins
 * over the fields before it.
 */
import { createLocalId } from '#/models/authoring/lessonFactories';
import { CONTENT_PAGE_TYPES, type ContentPage, type ContentPageType } from '#/models/chapters/chapter';
import type { FlashCard, FlashCardSide, Slide } from '#/models/chapters/pageContents';
import { createObjectId } from '#/models/ids';
import { change } from './change';

export const createDefaultFlashCard = (): FlashCard => ({ frontContent: createSide(), backContent: createSide() });

export const createDefaultSlide = (): Slide => ({ value: '', _id: createLocalId() });

/** What must change for a page to be one of this type. Of the former type only a video and H5P data are dropped. */
export const toPageType = (page: ContentPage, type: ContentPageType, documentType?: string): Partial<ContentPage> => ({
  _id: page._id || createObjectId(),
  type,
  ...(type !== CONTENT_PAGE_TYPES.VIDEO && { video: [] }),
  ...(type !== CONTENT_PAGE_TYPES.H5P && { h5pData: {} }),
  ...getStartingContent(page, type, documentType),
});

function getStartingContent(page: ContentPage, type: ContentPageType, documentType?: string): Partial<ContentPage> {
  switch (type) {
    case CONTENT_PAGE_TYPES.FLASHCARDS:
    case CONTENT_PAGE_TYPES.SCRATCH_CARD:
      // An empty object leaves the page's own cards in place, so a switch between flash cards and
      // a scratch card keeps them.
      return page.flashCards?.length ? {} : { flashCards: [createDefaultFlashCard()] };
    case CONTENT_PAGE_TYPES.SLIDESHOW:
      return page.slideshow?.length ? {} : { slideshow: [createDefaultSlide()] };
    case CONTENT_PAGE_TYPES.INFOGRAPHIE:
      // Unlike the cases above, this clears the content even when the page has some.
      return { content: '', contentDraftRawContent: null };
    case CONTENT_PAGE_TYPES.DOCUMENT:
      // The document's other fields stay. Without a `documentType`, `change` removes the stored
      // type.
      return { documentContent: change(page.documentContent, { type: documentType }) };
    default:
      return {};
  }
}

const createSide = (): FlashCardSide => ({ text: '', contentDraftRawContent: {}, contentDraftRawContent_i18n: [] });
