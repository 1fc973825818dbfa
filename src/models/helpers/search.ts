import type { Translations } from '../types';
import { type Collection, toList } from './collections';
import { toLowerCase } from './letterCase';
import { memo } from './memo';
import { type FieldName, getTranslations, pickField } from './translatedValues';

type Text = string | null | undefined;

interface FieldSearch<Source> {
  obj: Source | null | undefined;
  keyName: FieldName<Source>;
  searchText: Text;
  alternativeKeyName?: FieldName<Source>;
}

/** Trimmed, one blank between words, accents joined. */
export const tidyText = (text: unknown): string =>
  typeof text === 'string' ? text.normalize('NFC').trim().replace(/\s+/g, ' ') : '';

/** The form in which texts are searched: tidy, in lower case, with one letter for those that share a capital. */
export const normalizeText = (text: unknown): string =>
  toLowerCase(tidyText(text)).replace(/ı/g, 'i').replace(/ς/g, 'σ').replace(/ß/g, 'ss');

export function searchEqual(value: unknown, search: Text): boolean {
  return !search || normalizeText(value).includes(normalizeText(search));
}

export function searchEqualLangMatch(translations: Translations<unknown> | null | undefined, search: Text): boolean {
  if (!search || !translations) return false;
  return translations.some((entry) => typeof entry?.value === 'string' && searchEqual(entry.value, search));
}
export const searchEqualLangMatchMemoized = memo(searchEqualLangMatch);

/** Searches a field in all of its languages. `alternativeKeyName` is read when the record has no `keyName`. */
export function matchSearchValue<Source extends object>({
  obj,
  keyName,
  searchText,
  alternativeKeyName,
}: FieldSearch<Source>): boolean {
  if (!searchText) return true;
  if (!obj) return false;
  const key = pickField(obj, keyName, alternativeKeyName);
  return searchEqual(obj[key], searchText) || searchEqualLangMatch(getTranslations(obj, key), searchText);
}

export const matchSearchValueMemoized = memo(
  <Source extends object>(
    obj: Source | null | undefined,
    searchText: Text,
    keyName: FieldName<Source>,
    alternativeKeyName?: FieldName<Source>,
  ) => matchSearchValue({ obj, keyName, searchText, alternativeKeyName }),
);

export function matchSearchValueMultiFields<Source extends object>({
  obj,
  keyNames,
  searchText,
}: {
  obj: Source | null | undefined;
  keyNames: readonly FieldName<Source>[];
  searchText: Text;
}): boolean {
  return keyNames.some((keyName) => matchSearchValue({ obj, keyName, searchText }));
}

/** For select options, which have no translations. `alternativeKeyName` is read when `keyName` is empty. */
export function matchSearchValueInOptions<Source extends object>({
  obj,
  keyName,
  searchText,
  alternativeKeyName,
}: FieldSearch<Source>): boolean {
  if (!searchText) return true;
  if (!obj) return false;
  return searchEqual(obj[alternativeKeyName && !obj[keyName] ? alternativeKeyName : keyName], searchText);
}

export const filterImmutableMap = memo(
  <Source extends object>(
    collection: Collection<Source>,
    keyName: FieldName<Source>,
    searchText: Text,
  ): readonly Source[] => {
    const list = toList(collection);
    return searchText ? list.filter((obj) => matchSearchValue({ obj, keyName, searchText })) : list;
  },
);
