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
    translations.find((entry) => wanted && entry.lang === wanted.toLowerCase())?.value;
  return valueIn(lang) || valueIn(fallbackLang) || (defaultAsFallback ? record[key] : undefined);
}
