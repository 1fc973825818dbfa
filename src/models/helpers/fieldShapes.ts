import { either, isNumber, isRecord, isText, listOf, orLeftOut, recordWith, type Shape } from './shapes';

/** Fields of one shape, for `recordWith`, that a record can do without. */
export const dispensable = (shape: Shape, names: readonly string[]) =>
  Object.fromEntries(names.map((name) => [name, orLeftOut(shape)]));

/** Texts, each with its translations under "_i18n". */
export const translatedTexts = (names: readonly string[]) => translated(isText, names);

export const translated = (shape: Shape, names: readonly string[]) => ({
  ...dispensable(shape, names),
  ...dispensable(
    listOf(recordWith({ lang: isText, value: orLeftOut(shape) })),
    names.map((name) => `${name}_i18n`),
  ),
});

export const isIds = listOf(isText);

export const isRecords = listOf(isRecord);

/** Older records carry their dates in milliseconds. */
export const isDate = either(isText, isNumber);

export const isImages = listOf(recordWith(dispensable(isText, ['type', 'url', 'mimetype', 'filename'])));
