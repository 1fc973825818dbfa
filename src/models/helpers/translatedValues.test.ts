import { i18n } from '#/i18n/i18n';
import { capitalizeFirstLetter } from './capitalizeFirstLetter';
import { matchSearchValue } from './search';
import { deleteFromMapByI18nKeys, getI18nValueForCurrentLang, updateFromMapByI18nKey } from './translatedValues';

const titledIn = (...langs: string[]) => ({
  lang: 'de',
  title: 'base',
  title_i18n: langs.map((lang) => ({ lang, value: lang })),
});

it.each([
  ['pt_BR', ['pt', 'pt-br'], 'pt-br'],
  ['pt-br', ['en', 'pt'], 'pt'],
  ['zh-tw', ['zh-hk', 'zh-cn'], 'zh-cn'],
  ['zh-tw', ['en', 'zh-hk'], 'zh-hk'],
  ['de', ['de'], 'base'],
  ['fr', ['en'], 'base'],
  [undefined, ['en'], 'base'],
])('a reader of %s is shown, of %j, the title in %s', (lang, langs, expected) => {
  expect(getI18nValueForCurrentLang({ source: titledIn(...langs), keyName: 'title', lang })).toBe(expected);
});

it('passes over an empty translation, and reads the alternative field of a record without the first', () => {
  const source: { title?: string; name: string; name_i18n: unknown } = {
    name: 'base',
    name_i18n: [{ lang: 'fr', value: '' }],
  };
  expect(getI18nValueForCurrentLang({ source, keyName: 'title', alternativeKeyName: 'name', lang: 'fr' })).toBe('base');
});

it('sets and removes the value of one language', () => {
  const set = <Source extends { title: string }>(source: Source, lang: string, value: string) =>
    updateFromMapByI18nKey<{ title: string }, 'title'>({ source, keyName: 'title', lang, value });
  const source = set(set(set({ title: 'base' }, 'fr', 'un'), 'it', 'due'), 'fr', 'deux');

  expect(deleteFromMapByI18nKeys({ source, keyNames: ['title'], lang: 'it' })).toEqual({
    title: 'base',
    title_i18n: [{ lang: 'fr', value: 'deux' }],
  });
});

it.each([
  ['  FIRE   safe', true],
  ['sécurité', true],
  ['   ', true],
  ['water', false],
])('the search "%s" finds a title in any of its languages: %s', (searchText, expected) => {
  const obj = { title: 'Fire \n safety', title_i18n: [{ lang: 'fr', value: 'Sécurité incendie' }] };
  expect(matchSearchValue({ obj, keyName: 'title', searchText })).toBe(expected);
});

it.each([
  ['ilk', 'İlk yardım'],
  ['YARDIM', 'İlk yardım'],
  ['yangın', 'YANGIN'],
  ['HAUPTSTRASSE', 'Hauptstraße'],
  ['ΣΥΣ', 'Σύστημα συσκευών'],
])('the search "%s" finds "%s", whatever the language of its capitals', (searchText, title) => {
  expect(matchSearchValue({ obj: { title }, keyName: 'title', searchText })).toBe(true);
});

it.each([
  ['tr', 'ilk', 'İlk'],
  ['el', 'έως', 'Έως'],
  ['en', 'élan', 'Élan'],
])('in the language "%s", "%s" begins a line as "%s"', (language, text, expected) => {
  jest.replaceProperty(i18n, 'language', language);
  expect(capitalizeFirstLetter(text)).toBe(expected);
});
