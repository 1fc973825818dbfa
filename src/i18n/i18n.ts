import { createInstance, type I18nFormatModule } from 'i18next';
import { ALLOWED_LOCALES, DEFAULT_LOCALE } from '#/models/language/locales';
import TRANSLATION_BUNDLE_EN from './en';

export const NAMESPACE = 'global-user';

/** A text has two forms: its key, and the key with "_plural". French also takes the singular for 0. */
const twoPluralForms: I18nFormatModule & Record<string, unknown> = {
  type: 'i18nFormat',
  handleAsObject: true,
  // The keys are tried from the last to the first.
  addLookupKeys(keys: string[], key: string, language: string, _namespace: string, { count }: { count?: unknown }) {
    if (typeof count === 'number' && (language === 'fr' ? count > 1 : count !== 1)) keys.push(`${key}_plural`);
  },
};

/** Speaks English until `initI18n` has chosen the language. Screens use `useTranslation`, other code `translate`. */
export const i18n = createInstance().use(twoPluralForms);

i18n.init({
  initAsync: false,
  lng: DEFAULT_LOCALE,
  fallbackLng: DEFAULT_LOCALE,
  supportedLngs: ALLOWED_LOCALES,
  nonExplicitSupportedLngs: true,
  lowerCaseLng: true,
  // Otherwise "pt-br" would fall back to "pt" before English.
  load: 'currentOnly',
  ns: NAMESPACE,
  defaultNS: NAMESPACE,
  resources: { [DEFAULT_LOCALE]: { [NAMESPACE]: TRANSLATION_BUNDLE_EN } },
  returnEmptyString: true,
  // Texts are drawn as text. Whoever puts one into HTML escapes it there.
  interpolation: { escapeValue: false },
});
