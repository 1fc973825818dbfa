import { getImageUrlWithType } from '#/models/design/images';
import { EMPTY_LIST, isEmpty } from '#/models/helpers/collections';
import { memo } from '#/models/helpers/memo';
import type { Maybe, TypedImage } from '#/models/types';
import { type Chapter, CONTENT_PAGE_TYPES, type Notion } from './chapter';
import { getPage, type WithChapters } from './chapterPages';
import type { FlashCard } from './pageContents';

type Images = Maybe<readonly TypedImage[]>;

/** The picture that stands for a chapter in lists. */
export function getChapterPreview(chapter: Maybe<Chapter>, type = 'mobile'): string | undefined {
  if (!chapter) return undefined;
  const hasOwnPreview = !isEmpty(chapter.iconsPreview);
  if (chapter.iconsDisabled && !hasOwnPreview) return undefined;

  const url = hasOwnPreview ? findUrl(chapter.iconsPreview, type, 'original') : getStandardPreview(chapter, type);
  if (url) return url;

  switch (chapter.type) {
    case CONTENT_PAGE_TYPES.FLASHCARDS:
    case CONTENT_PAGE_TYPES.SCRATCH_CARD:
      return getFlashCardsPreview(chapter, type);
    case CONTENT_PAGE_TYPES.SLIDESHOW:
      return getSlideShowPreview(chapter, type);
    default:
      return undefined;
  }
}

export const memoGetChapterPreview = memo(getChapterPreview);

export const getStandardPreview = (chapter: Maybe<Chapter>, type: string) => findUrl(chapter?.icons, type, 'original');

export const getFlashCardsPreview = (chapter: Maybe<Chapter>, type: string) =>
  findUrl(firstImage(chapter?.flashCards), type);

export const getSlideShowPreview = (chapter: Maybe<Chapter>, type: string) =>
  findUrl(chapter?.slideshow?.[0]?.icons, type, 'original');

export const getNotionImage = (notion: Maybe<Notion>, type = 'mobile', fallbackType = 'original') =>
  getImageUrlWithType(notion?.icons, type, fallbackType);

export const getNotionSlideImage = (notion: Maybe<Notion>, slideIndex: number, type = 'site') =>
  findUrl(notion?.slideshow?.[slideIndex]?.icons, type);

export const getNotionImages = (lesson: Maybe<WithChapters>, chapterIndex: number): readonly TypedImage[] =>
  lesson?.chapters?.[chapterIndex]?.iconsPreview ?? EMPTY_LIST;

export const getNotionMainImage = (
  lesson: Maybe<WithChapters>,
  chapterIndex: number,
  type: string,
  fallbackType?: string,
) => findUrl(getNotionImages(lesson, chapterIndex), type, fallbackType);

export const getChapterIcon = (
  lesson: Maybe<WithChapters>,
  chapterIndex: number,
  type = 'mobile',
  fallbackType?: string,
) => findUrl(lesson?.chapters?.[chapterIndex]?.icons, type, fallbackType);

export const memoGetChapterIcon = memo(getChapterIcon);

export const getChapterPageIcon = (
  chapter: Maybe<Chapter>,
  _chapterIndex: unknown,
  page?: number,
  type = 'mobile',
  fallbackType?: string,
) => findUrl(getPage(chapter, page)?.icons, type, fallbackType);

/** The pictures of the first card that has any, from its front if it can. */
export const firstImage = (cards: Maybe<readonly FlashCard[]>) =>
  cards?.flatMap((card) => [card.frontContent?.images, card.backContent?.images]).find((images) => !isEmpty(images));

export const getFlashCardFrontImage = (card: Maybe<FlashCard>, type = 'site') =>
  findUrl(card?.frontContent?.images, type);

export const getFlashCardBackImage = (card: Maybe<FlashCard>, type = 'site') =>
  findUrl(card?.backContent?.images, type);

export const getFlashCardBackText = (card: Maybe<FlashCard>) => card?.backContent?.text;

/** Unlike `getImageUrlWithType`, it takes no size that the caller has not named. */
function findUrl(images: Images, type: string, fallbackType?: string): string | undefined {
  const find = (wanted: string) => images?.find((image) => image.type === wanted);
  return (find(type) ?? (fallbackType ? find(fallbackType) : undefined))?.url;
}
