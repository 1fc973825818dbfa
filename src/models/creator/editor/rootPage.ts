import type { Chapter, ContentPage } from '#/models/chapters/chapter';
import { createObjectId } from '#/models/ids';
import { change, replaceAt } from './change';
import { removeFromList, reorderList } from './lists';

// A chapter holds its first page, the root, in its own fields. So a page that comes to be first, or stops being
// first, is copied field by field.

/** The chapter with the page as its root, and with the page's `_id`. */
export const updateRootContentPage = (chapter: Chapter, page: Partial<ContentPage>) =>
  change(chapter, { ...getPageFields(page), _id: page._id ?? chapter._id });

export const contentPageFromRootContentPage = (chapter: Chapter) =>
  change<ContentPage>({ _id: createObjectId() }, getPageFields(chapter));

/** The picture stays, as it is the chapter's too. */
export function withoutRootContent(chapter: Chapter) {
  const { icons, icons_i18n, iconCredits } = chapter;
  return change(chapter, { ...getPageFields({ icons, icons_i18n, iconCredits }), type: null, hasContent: undefined });
}

/** The second page takes the place of a root that is removed. */
export function withoutPage(chapter: Chapter, index: number): Chapter {
  if (index > 0) return { ...chapter, contentPages: removeFromList(chapter.contentPages, index - 1) };
  const [next, ...contentPages] = chapter.contentPages ?? [];
  return next ? { ...updateRootContentPage(chapter, next), contentPages } : withoutRootContent(chapter);
}

/** A page that moves to or from the root changes places with the other. Elsewhere, the pages between shift. */
export function withPageMoved(chapter: Chapter, from: number, to: number): Chapter {
  if (from > 0 && to > 0) return { ...chapter, contentPages: reorderList(chapter.contentPages, from - 1, to - 1) };
  const position = Math.max(from, to) - 1;
  const page = chapter.contentPages?.[position];
  if (!page) return chapter;
  const contentPages = replaceAt(chapter.contentPages, position, () => contentPageFromRootContentPage(chapter));
  return { ...updateRootContentPage(chapter, page), contentPages };
}

/** These stay with the chapter when its root goes elsewhere. */
type ChapterField = '_id' | 'hasContent' | `${'description' | 'iconsPreview'}${'' | '_i18n'}`;

/** Every field is named, also one that the page lacks. The compiler complains when pages get another. */
const getPageFields = (page: Partial<ContentPage>) =>
  ({
    type: page.type,
    name: page.name,
    name_i18n: page.name_i18n,
    content: page.content,
    content_i18n: page.content_i18n,
    contentDraftRawContent: page.contentDraftRawContent,
    contentDraftRawContent_i18n: page.contentDraftRawContent_i18n,
    legend: page.legend,
    link: page.link,
    icons: page.icons,
    icons_i18n: page.icons_i18n,
    iconCredits: page.iconCredits,
    iconsDisabled: page.iconsDisabled,
    video: page.video,
    video_i18n: page.video_i18n,
    audio: page.audio,
    audio_i18n: page.audio_i18n,
    mustViewMediaContentFirstTime: page.mustViewMediaContentFirstTime,
    flashCards: page.flashCards,
    slideshow: page.slideshow,
    todoList: page.todoList,
    webContentUrl: page.webContentUrl,
    webContentUrl_i18n: page.webContentUrl_i18n,
    webContentMetadata: page.webContentMetadata,
    documentContent: page.documentContent,
    documentContent_i18n: page.documentContent_i18n,
    scormContent: page.scormContent,
    scormContent_i18n: page.scormContent_i18n,
    h5pData: page.h5pData,
    model3dConfig: page.model3dConfig,
    model3dMedia: page.model3dMedia,
    model3dRemoteUrl: page.model3dRemoteUrl,
  }) satisfies Record<Exclude<keyof ContentPage, ChapterField>, unknown>;
