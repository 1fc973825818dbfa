export const FALLBACK_LANG = 'en';

/** "pt_BR" becomes "pt-br". */
export function getNormalizedLocale(locale: string): string;
export function getNormalizedLocale(locale: unknown): string | undefined;
export function getNormalizedLocale(locale: unknown) {
  return typeof locale === 'string' ? locale.replace('_', '-').toLowerCase() : undefined;
}

/** "pt_BR" becomes "pt". */
export function getLanguageTagFromLocale(locale: string): string;
export function getLanguageTagFromLocale(locale: unknown): string | undefined;
export function getLanguageTagFromLocale(locale: unknown) {
  const normalized = getNormalizedLocale(locale);
  const dash = normalized?.indexOf('-') ?? -1;
  return dash > 0 ? normalized?.slice(0, dash) : normalized;
}

interface NavigatorLanguages {
  userLanguage?: string;
  languages?: readonly string[];
  language?: string;
}

/** A phone's `navigator` names no language: there this is always the default. */
export function getBrowserLocale({ defaultLang }: { defaultLang?: string } = {}): string | undefined {
  const browser: NavigatorLanguages | undefined = globalThis.navigator;
  return getNormalizedLocale(browser?.userLanguage || browser?.languages?.[0] || browser?.language) || defaultLang;
}

export function getBrowserLanguageTag({ defaultTag }: { defaultTag?: string } = {}): string | undefined {
  return getLanguageTagFromLocale(getBrowserLocale()) || defaultTag;
}

export function addCountSuffix<Key extends string>({
  i18nKey,
  count,
}: {
  i18nKey: Key;
  count: number | undefined;
}): Key | `${Key}_one` {
  return count === 1 ? `${i18nKey}_one` : i18nKey;
}
