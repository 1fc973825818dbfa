/*
 * Edits the flash cards and slides of a content page. Each creator describes a change that
 * `onPage` applies to the page. Changes to one side of a card are built by `onSide` from a
 * function that describes the new fields, and changes to one slide by `inSlide`. Cards and slides
 * are addressed by their index in the list, so an index taken before a removal may no longer fit.
 */
import type { ContentPage } from '#/models/chapters/chapter';
import type { FlashCardSide, Slide } from '#/models/chapters/pageContents';
import { type Change, change, changeAt } from '#/models/creator/editor/change';
import { append, removeFromList } from '#/models/creator/editor/lists';
import { createDefaultFlashCard, createDefaultSlide } from '#/models/creator/editor/pageTypes';
import type { TypedImage } from '#/models/types';
import { onPage } from './edits';

type Images = readonly TypedImage[];

// Flash cards

const setText = (text: string, contentDraftRawContent?: unknown) => ({ text, contentDraftRawContent });
/**
 * These describing functions are constants that the `onSide` calls below read while the module
 * loads, so they have to stay above them.
 */
const setImages = (images: Images) => ({ images });
/**
 * Names `images` with the value undefined; an empty object would describe no change.
 */
const removeImages = () => ({ images: undefined });

export const addAFlashCard = onPage(() => ({ flashCards }) => ({
  flashCards: append(flashCards, createDefaultFlashCard()),
}));
export const removeFlashCard = onPage((index: number) => ({ flashCards }) => ({
  flashCards: removeFromList(flashCards, index),
}));

export const updateFrontFlashCard = onSide('frontContent', setText);
export const updateBackFlashCard = onSide('backContent', setText);
export const updateFrontFlashCardImageAndCredit = onSide('frontContent', setImages);
export const updateBackFlashCardImageAndCredit = onSide('backContent', setImages);
export const removeFrontFlashCardImage = onSide('frontContent', removeImages);
export const removeBackFlashCardImage = onSide('backContent', removeImages);

// Slides

export const addASlide = onPage(() => ({ slideshow }) => ({ slideshow: append(slideshow, createDefaultSlide()) }));
export const updateSlide = onPage((index: number, value: string) => inSlide(index, { value }));
export const updateSlideImageAndCredit = onPage((index: number, icons: Images) => inSlide(index, { icons }));
export const removeSlideImage = onPage((index: number) => inSlide(index, { icons: undefined }));
/**
 * Takes the complete list in its new order and stores it as it is. The first argument is ignored,
 * but callers still have to fill its place.
 */
export const orderSlideshowImage = onPage((_movedIndex: unknown, slideshow: readonly Slide[]) => ({ slideshow }));

/** The first slide stays, and only loses its picture. */
export const removeSlide = onPage((index: number) =>
  index === 0 ? inSlide(0, { icons: undefined }) : ({ slideshow }) => ({ slideshow: removeFromList(slideshow, index) }),
);

/**
 * Makes a creator whose first argument is the card's index and whose remaining ones go to
 * `describe`. With `frontContent` and `setText`, the arguments 2 and `'Hi'` change the text on the
 * front of the third card and leave its back alone.
 */
function onSide<Args extends unknown[]>(
  side: 'frontContent' | 'backContent',
  describe: (...args: Args) => FlashCardSide,
) {
  // The change of a card is given as a function because the new side is built from the card's
  // present one.
  return onPage((cardIndex: number, ...args: Args) => ({ flashCards }) => ({
    flashCards: changeAt(flashCards, cardIndex, (card) => ({ [side]: change(card[side], describe(...args)) })),
  }));
}

/**
 * The index counts from zero, and `fields` names just what is to change in that slide.
 */
const inSlide =
  (index: number, fields: Slide): Change<ContentPage> =>
  ({ slideshow }) => ({ slideshow: changeAt(slideshow, index, fields) });
