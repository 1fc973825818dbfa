import type { FlashCard, Slide } from '#/models/chapters/pageContents';
import { defineCheck, lineFor, type MinItemCount, type MinLength, size } from './check';
import { ERROR_CODES } from './errorCodes';
import { EDIT_TYPES } from './reportLine';

export const FLASHCARD_MAX_LENGTH = {
  FRONT_WITH_IMAGE: 250,
  FRONT_WITHOUT_IMAGE: 400,
  BACK_WITH_IMAGE: 400,
  BACK_WITHOUT_IMAGE: 700,
} as const;

export const FLASHCARD_LARGE_SCREEN_MAX_LENGTH = {
  FRONT_WITH_IMAGE: 500,
  FRONT_WITHOUT_IMAGE: 900,
  BACK_WITH_IMAGE: 550,
  BACK_WITHOUT_IMAGE: 950,
} as const;

type FlashCardLimits = MinLength & {
  readonly frontWithImageTextMaxLength: number;
  readonly frontWithoutImageTextMaxLength: number;
  readonly backWithImageTextMaxLength: number;
  readonly backWithoutImageTextMaxLength: number;
};

export const buildFlashCardContentCheck = (limits: FlashCardLimits) =>
  defineCheck<{ flashCard: FlashCard | undefined; contentKey: 'frontContent' | 'backContent' }>(
    EDIT_TYPES.CONTENT_PAGE,
    ({ flashCard, contentKey }) => {
      const { text, image } = flashCard?.[contentKey] ?? {};
      const side = contentKey === 'frontContent' ? 'front' : 'back';
      const maxLength = limits[`${side}${image ? 'With' : 'Without'}ImageTextMaxLength`];
      return [
        !text && ERROR_CODES.CHAPTER_CONTENT_PAGE_CARD_NOTEXT,
        size(text) < limits.minLength && ERROR_CODES.CHAPTER_CONTENT_PAGE_CARD_TEXT_TO_SHORT,
        size(text) > maxLength && ERROR_CODES.CHAPTER_CONTENT_PAGE_CARD_TEXT_TO_LONG,
      ];
    },
  );

type ScratchCardSubject = { readonly scratchCard: FlashCard | undefined };

export const buildScratchCardFrontContentCheck = () =>
  defineCheck<ScratchCardSubject>(EDIT_TYPES.CONTENT_PAGE, ({ scratchCard }) => [
    size(scratchCard?.frontContent?.images) === 0 && ERROR_CODES.CHAPTER_CONTENT_SCRATCH_CARD_FRONT_NO_IMAGE,
  ]);

export const buildScratchCardBackContentCheck = ({ minLength }: MinLength) =>
  defineCheck<ScratchCardSubject>(EDIT_TYPES.CONTENT_PAGE, ({ scratchCard }) => {
    const { text, images } = scratchCard?.backContent ?? {};
    if (size(images) > 0) return [];
    return [
      !text && ERROR_CODES.CHAPTER_CONTENT_SCRATCH_CARD_BACK_NO_IMAGE_OR_TEXT,
      size(text) < minLength && ERROR_CODES.CHAPTER_CONTENT_SCRATCH_CARD_BACK_TEXT_TOO_SHORT,
    ];
  });

export const buildSlideIconsCheck =
  ({ minItemCount }: MinItemCount) =>
  (slide: Slide | undefined) =>
    lineFor(
      EDIT_TYPES.NOTION,
      {},
      size(slide?.icons) < minItemCount && ERROR_CODES.CHAPTER_CONTENT_SLIDESHOW_SLIDE_NO_IMAGE,
    );

export const FLASHCARD_QUALITY = {
  frontOrBackContent: buildFlashCardContentCheck({
    minLength: 50,
    frontWithImageTextMaxLength: FLASHCARD_MAX_LENGTH.FRONT_WITH_IMAGE,
    frontWithoutImageTextMaxLength: FLASHCARD_MAX_LENGTH.FRONT_WITHOUT_IMAGE,
    backWithImageTextMaxLength: FLASHCARD_MAX_LENGTH.BACK_WITH_IMAGE,
    backWithoutImageTextMaxLength: FLASHCARD_MAX_LENGTH.BACK_WITHOUT_IMAGE,
  }),
};

export const SCRATCHCARD_QUALITY = {
  frontContent: buildScratchCardFrontContentCheck(),
  backContent: buildScratchCardBackContentCheck({ minLength: 50 }),
};

export const SLIDE_QUALITY = { icons: buildSlideIconsCheck({ minItemCount: 1 }) };
