import { getLanguageTagFromLocale, getNormalizedLocale } from '#/models/helpers/locales';

export const DEFAULT_LOCALE = 'en';

/** The languages of the interface. Tags are matched in lower case: the other spellings only serve the library. */
// biome-ignore format: a list of codes reads better in rows
export const ALLOWED_LOCALES: readonly string[] = [
  'ar', 'da', 'de', 'el', 'en', 'es', 'fi', 'fr', 'hu', 'it', 'ja', 'ko', 'nl', 'nb', 'no', 'nn',
  'pl', 'pt-br', 'pt-BR', 'pt', 'ro', 'ru', 'sv', 'tr', 'uk', 'vi', 'zh', 'zh-cn', 'zh-CN', 'zh-hk', 'zh-tw', 'zh-TW',
];

/** Codes that show the texts of another one. */
export const LOCALE_ALIASES: Readonly<Record<string, string>> = { no: 'nb', nn: 'nb', zh: 'zh-cn' };

/** The interface language for any tag: the tag itself, else its language part, else English. */
export function getAllowedLocale(locale: unknown, options?: { noDefault?: false }): string;
export function getAllowedLocale(locale: unknown, options: { noDefault: boolean }): string | undefined;
export function getAllowedLocale(locale: unknown, { noDefault = false }: { noDefault?: boolean } = {}) {
  const candidates = [getNormalizedLocale(locale), getLanguageTagFromLocale(locale)];
  return candidates.find((code) => code && ALLOWED_LOCALES.includes(code)) ?? (noDefault ? undefined : DEFAULT_LOCALE);
}
