import type { Translations } from '../types';
import { getLanguageTagFromLocale, getNormalizedLocale } from './locales';
import { memo, memoize } from './memo';

export type FieldName<Source> = keyof Source & string;

/** The field in the given language, else in the nearest one that the record has, else as it is stored. */
export function getI18nValueForCurrentLang<Source extends object, Key extends FieldName<Source>>({
  source,
  keyName,
  alternativeKeyName,
  lang,
  defaultVal,
}: {
  source: Source | null | undefined;
  keyName: Key;
  /** Read when the record has no `keyName`. */
  alternativeKeyName?: Key;
  /** The app's current language. */
  lang: string | undefined;
  /** Stands in for the stored value. */
  defaultVal?: Source[Key];
}): Source[Key] | undefined {
  if (!source) return undefined;
  const key = pickField(source, keyName, alternativeKeyName);
  const base = defaultVal ?? source[key];

  const translations = getTranslations(source, key);
  if (!lang || !translations?.length) return base;

  const { locale, tag } = parseLocale(lang);
  if ('lang' in source && source.lang === locale) return base;

  const valueIn = (wanted: string) => translations.find((entry) => entry?.lang === wanted)?.value;
  return (
    valueIn(locale) ||
    (tag === 'zh' ? valueIn('zh-cn') : undefined) ||
    valueIn(tag) ||
    translations.find((entry) => entry?.lang?.startsWith(tag))?.value ||
    base
  );
}

export const getI18nValueForCurrentLangMemoized = memo(
  <Source extends object, Key extends FieldName<Source>>(
    source: Source | null | undefined,
    keyName: Key,
    alternativeKeyName: Key | undefined,
    lang: string | undefined,
  ) => getI18nValueForCurrentLang({ source, keyName, alternativeKeyName, lang }),
  { maxAge: 120_000, length: 4 },
);

/** The alternative is for records that lack the field. */
export function pickField<Source, Key extends FieldName<Source>>(source: Source, keyName: Key, alternative?: Key): Key {
  return alternative && source[keyName] === undefined ? alternative : keyName;
}

/** The list that stands beside a field, when there is one. */
export function getTranslations<Source extends object, Key extends FieldName<Source>>(
  source: Source,
  keyName: Key,
): Translations<Source[Key]> | undefined {
  const translations: unknown = Reflect.get(source, `${keyName}_i18n`);
  return Array.isArray(translations) ? translations : undefined;
}

export function deleteFromMapByI18nKey<Source extends object>({
  source,
  keyName,
  lang,
}: {
  source: Source;
  keyName: FieldName<Source>;
  lang: string;
}): Source {
  const translations = getTranslations(source, keyName);
  if (!translations?.some((entry) => entry?.lang === lang)) return source;
  return { ...source, [`${keyName}_i18n`]: translations.filter((entry) => entry?.lang !== lang) };
}

export function deleteFromMapByI18nKeys<Source extends object>({
  source,
  keyNames = [],
  lang,
}: {
  source: Source;
  keyNames?: readonly FieldName<Source>[];
  lang: string;
}): Source {
  return keyNames.reduce((rest, keyName) => deleteFromMapByI18nKey({ source: rest, keyName, lang }), source);
}

export function updateFromMapByI18nKey<Source extends object, Key extends FieldName<Source>>({
  source,
  keyName,
  lang,
  value,
}: {
  source: Source;
  keyName: Key;
  lang: string;
  value: Source[Key];
}): Source {
  return { ...source, [`${keyName}_i18n`]: withTranslation(getTranslations(source, keyName), lang, value) };
}

export function withTranslation<Value>(
  translations: Translations<Value> | undefined = [],
  lang: string,
  value: Value,
): Translations<Value> {
  return translations.some((entry) => entry?.lang === lang)
    ? translations.map((entry) => (entry?.lang === lang ? { ...entry, value } : entry))
    : [...translations, { lang, value }];
}

const parseLocale = memoize((lang: string) => ({
  locale: getNormalizedLocale(lang),
  tag: getLanguageTagFromLocale(lang),
}));
