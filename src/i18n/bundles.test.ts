/*
 * Holds each translation bundle against the English one: the same keys, placeholders and line
 * breaks, and no text left in English by accident. Bundles are flattened to maps from a dotted key
 * to its text. Most checks collect the offenders and expect none, so a failure prints them.
 */
import dayjs from 'dayjs';
import { ALLOWED_LOCALES, getAllowedLocale, LOCALE_ALIASES } from '#/models/language/locales';
import { loadLocale } from '#/services/language/initI18n';
import { isLeftToEnglish } from '#test/textGaps';
import { TRANSLATION_BUNDLES } from './bundles';
import TRANSLATION_BUNDLE_EN from './en';
import { translate } from './translate';

const ENGLISH = new Map(textsOf(TRANSLATION_BUNDLE_EN));
/**
 * An alias resolves to another code and is left out, so no bundle is tested twice.
 */
const LANGUAGES = Object.keys(TRANSLATION_BUNDLES).filter((code) => code !== 'en' && code === loadedCode(code));

const NOT_IN_LATIN_LETTERS = ['ar', 'el', 'ja', 'ko', 'ru', 'uk', 'zh-cn', 'zh-hk', 'zh-tw'];
/** What even those languages may write as English does. */
const INTERNATIONAL = ['ID', 'Email', 'Top 3', '[{{appName}} support]'];
/** Phrases that other languages share with English. They share single words all the time. */
const BORROWED = ['Live session', 'Live sessions', 'live session', 'live sessions'];

/** The words around a link stand before it or behind it, as the language needs. */
const MAY_BE_EMPTY = /^login\.terms\.accept\w+Label(Start|End)$/;
const WITH_A_FURTHER_LINE = { key: 'scan.lessonNeedActivationByCode', languages: ['ar', 'da', 'de', 'el', 'nb'] };

it('serves every code the bundle of its language, and no two languages the same', () => {
  const strays = [...ALLOWED_LOCALES, 'zh-HK'].filter(
    (code) => TRANSLATION_BUNDLES[code] !== TRANSLATION_BUNDLES[loadedCode(code)],
  );

  expect(strays).toEqual([]);
  // Aliases share one bundle object, so the set counts languages; the 1 is English, which
  // LANGUAGES leaves out.
  expect(new Set(Object.values(TRANSLATION_BUNDLES)).size).toBe(LANGUAGES.length + 1);
  expect(ALLOWED_LOCALES.filter((code) => !TRANSLATION_BUNDLES[code])).toEqual([]);
});

describe.each(LANGUAGES)('the bundle of %s', (language) => {
  const texts = new Map(textsOf(TRANSLATION_BUNDLES[language]!));
  const textsWhere = (isFaulty: (text: string, english: string, key: string) => boolean) =>
    Object.fromEntries([...texts].filter(([key, text]) => isFaulty(text, ENGLISH.get(key) ?? '', key)));

  it('has every text that is not left to English', () => {
    expect([...ENGLISH.keys()].filter((key) => !texts.has(key) && !isLeftToEnglish(language, key))).toEqual([]);
  });

  it('has no other', () => {
    // Together with the test above: an English key is either translated or a declared gap, never
    // both.
    expect([...texts.keys()].filter((key) => !ENGLISH.has(key) || isLeftToEnglish(language, key))).toEqual([]);
  });

  it('keeps the placeholders', () => {
    expect(textsWhere((text, english) => placeholdersOf(text) !== placeholdersOf(english))).toEqual({});
  });

  it('keeps the line breaks', () => {
    const further = (key: string) =>
      key === WITH_A_FURTHER_LINE.key && WITH_A_FURTHER_LINE.languages.includes(language) ? 1 : 0;

    expect(textsWhere((text, english, key) => linesOf(text) !== linesOf(english) + further(key))).toEqual({});
  });

  it('leaves nothing empty, and nothing in English', () => {
    // In other scripts a text equal to the English may hold no word at all; elsewhere one word or
    // a borrowed phrase may match.
    const mayBeShared = (text: string) =>
      INTERNATIONAL.includes(text) ||
      (NOT_IN_LATIN_LETTERS.includes(language) ? wordsOf(text) === 0 : wordsOf(text) <= 1 || BORROWED.includes(text));

    expect(textsWhere((text, _, key) => text.trim() === '' && !MAY_BE_EMPTY.test(key))).toEqual({});
    expect(textsWhere((text, english) => text === english && !mayBeShared(text))).toEqual({});
  });

  it('is what screens and dates show, with Western digits and English in its gaps', () => {
    // The checks below follow at once, so the locale must be in place when subscribe returns.
    loadLocale(language).subscribe();
    // With "%d minutes" and "%s ago", the expected text becomes "5 minutes ago".
    const fiveMinutes = texts.get('relativeTime.mm')!.replace('%d', '5');

    expect(translate('global-user:cancel')).toBe(texts.get('cancel'));
    // A gap: every language must show the English text here.
    expect(translate('global-user:parameters.cache.title')).toBe('Offline storage');
    expect(dayjs().subtract(5, 'minute').fromNow()).toBe(texts.get('relativeTime.past')!.replace('%s', fiveMinutes));
    // Wants 2024 and 25 in Western digits, and no English month name.
    expect(dayjs('2024-01-25').format('LL')).toMatch(/^(?!.*January)(?=.*2024).*25/);
  });
});

/**
 * Finds the nearest allowed locale first, then follows its alias, if it has one.
 */
function loadedCode(code: string) {
  const matched = getAllowedLocale(code);
  return LOCALE_ALIASES[matched] ?? matched;
}

/**
 * Recurses into groups: `{ login: { title: 'Hi' } }` gives `['login.title', 'Hi']`.
 */
function textsOf(group: object, path = ''): [key: string, text: string][] {
  return Object.entries(group).flatMap(([name, value]) =>
    typeof value === 'string' ? [[path + name, value]] : textsOf(value, `${path}${name}.`),
  );
}

/** In any order. A brace that has lost its partner counts too, and so differs. */
const placeholdersOf = (text: string) =>
  (text.match(/{{.*?}}|%[sd]|[{}]/g) ?? [])
    .map((placeholder) => placeholder.replaceAll(' ', ''))
    .sort()
    .join();

const linesOf = (text: string) => text.split('\n').length;

/**
 * Placeholders go first, then runs of two or more letters or hyphens count: "Top 3" has one word.
 */
const wordsOf = (text: string) => text.replace(/{{.*?}}|%[sd]/g, '').match(/[\p{L}-]{2,}/gu)?.length ?? 0;
