import { type FieldName, getTranslations } from '#/models/helpers/translatedValues';

/**
 * A field in exactly one language, for exports. Unlike `getI18nValueForCurrentLang` it guesses at no neighbouring
 * language, and a field that was never translated has no value in any.
 */
export function translate<Source extends object, Key extends FieldName<Source>>(
  record: Source,
  key: Key,
  lang?: string,
  fallbackLang?: string,
  defaultAsFallback = false,
): Source[Key] | undefined {
  if (!lang) return record[key];
  const translations = getTranslations(record, key);
  if (!translations) return undefined;
  const valueIn = (wanted?: string) =>
    translations.find((entry) => wanted && entry?.lang === wanted.toLowerCase())?.value;
  return valueIn(lang) || valueIn(fallbackLang) || (defaultAsFallback ? record[key] : undefined);
}

/** Whether the platform translates into this language by itself. The code must be in lower case. */
export const isTranslatable = (lang: string | undefined) => lang !== undefined && TRANSLATABLE_LANGUAGES.has(lang);

const TRANSLATABLE_LANGUAGES = new Set(
  'bg cs da de el en es et fi fr hu id it ja lt lv nl pl pt pt-br ro ru sk sl sv tr zh-cn'.split(' '),
);
