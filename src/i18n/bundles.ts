/*
 * Keeps the texts of all languages in memory, in one table from locale code to bundle, and answers
 * from it without any download. The static imports put each bundle into the program, so the two
 * loaders at the end have nothing to do and exist to offer the same calls as `bundles.web.ts`.
 * That file takes only a type from here, which vanishes on compiling and so does not pull the
 * bundles into the browser's code. A new language needs an entry in both files.
 */
import { type Observable, of } from 'rxjs';
import TRANSLATION_BUNDLE_AR from './ar';
import TRANSLATION_BUNDLE_DA from './da';
import TRANSLATION_BUNDLE_DE from './de';
import TRANSLATION_BUNDLE_EL from './el';
import TRANSLATION_BUNDLE_EN from './en';
import TRANSLATION_BUNDLE_ES from './es';
import TRANSLATION_BUNDLE_FI from './fi';
import TRANSLATION_BUNDLE_FR from './fr';
import TRANSLATION_BUNDLE_HU from './hu';
import TRANSLATION_BUNDLE_IT from './it';
import TRANSLATION_BUNDLE_JA from './ja';
import TRANSLATION_BUNDLE_KO from './ko';
import TRANSLATION_BUNDLE_NB from './nb';
import TRANSLATION_BUNDLE_NL from './nl';
import TRANSLATION_BUNDLE_PL from './pl';
import TRANSLATION_BUNDLE_PT from './pt';
import TRANSLATION_BUNDLE_PT_BR from './pt-br';
import TRANSLATION_BUNDLE_RO from './ro';
import TRANSLATION_BUNDLE_RU from './ru';
import TRANSLATION_BUNDLE_SV from './sv';
import TRANSLATION_BUNDLE_TR from './tr';
import TRANSLATION_BUNDLE_UK from './uk';
import TRANSLATION_BUNDLE_VI from './vi';
import TRANSLATION_BUNDLE_ZH_CN from './zh-cn';
import TRANSLATION_BUNDLE_ZH_HK from './zh-hk';
import TRANSLATION_BUNDLE_ZH_TW from './zh-tw';

/** Any part of the English bundle, in another language or in an organisation's own words. */
export type TranslationBundle = PartOf<typeof TRANSLATION_BUNDLE_EN>;

/** By locale code. What a bundle lacks shows in English. */
export const TRANSLATION_BUNDLES: Readonly<Record<string, TranslationBundle>> = {
  ar: TRANSLATION_BUNDLE_AR,
  da: TRANSLATION_BUNDLE_DA,
  de: TRANSLATION_BUNDLE_DE,
  el: TRANSLATION_BUNDLE_EL,
  en: TRANSLATION_BUNDLE_EN,
  es: TRANSLATION_BUNDLE_ES,
  fi: TRANSLATION_BUNDLE_FI,
  fr: TRANSLATION_BUNDLE_FR,
  hu: TRANSLATION_BUNDLE_HU,
  it: TRANSLATION_BUNDLE_IT,
  ja: TRANSLATION_BUNDLE_JA,
  ko: TRANSLATION_BUNDLE_KO,
  nb: TRANSLATION_BUNDLE_NB,
  no: TRANSLATION_BUNDLE_NB,
  nn: TRANSLATION_BUNDLE_NB,
  nl: TRANSLATION_BUNDLE_NL,
  pl: TRANSLATION_BUNDLE_PL,
  pt: TRANSLATION_BUNDLE_PT,
  'pt-br': TRANSLATION_BUNDLE_PT_BR,
  'pt-BR': TRANSLATION_BUNDLE_PT_BR,
  ro: TRANSLATION_BUNDLE_RO,
  ru: TRANSLATION_BUNDLE_RU,
  sv: TRANSLATION_BUNDLE_SV,
  tr: TRANSLATION_BUNDLE_TR,
  uk: TRANSLATION_BUNDLE_UK,
  vi: TRANSLATION_BUNDLE_VI,
  'zh-cn': TRANSLATION_BUNDLE_ZH_CN,
  zh: TRANSLATION_BUNDLE_ZH_CN,
  'zh-CN': TRANSLATION_BUNDLE_ZH_CN,
  'zh-hk': TRANSLATION_BUNDLE_ZH_HK,
  'zh-HK': TRANSLATION_BUNDLE_ZH_HK,
  'zh-tw': TRANSLATION_BUNDLE_ZH_TW,
  'zh-TW': TRANSLATION_BUNDLE_ZH_TW,
};

/**
 * Emits synchronously on subscription, then completes. The code must match a key exactly, case
 * included: "pt-BR" and "pt-br" both find the Brazilian texts, while "PT-BR" emits undefined
 * instead of failing, so subscribers must handle a missing bundle.
 */
export const loadTranslationBundle = (code: string): Observable<TranslationBundle | undefined> =>
  of(TRANSLATION_BUNDLES[code]);

/** The app came with all of them. */
export const preloadTranslationBundles = async () => {};

/** Nothing is left to load: a language's dates come with its texts. */
export const loadMomentLocale = (_code: string) => of(null);

/**
 * Walks the English bundle group by group, making each key optional at every depth. `{ tips: {
 * title: '…' } }` is thus a valid bundle, whereas a number as that title is a type error.
 */
type PartOf<Group> = { readonly [Name in keyof Group]?: Group[Name] extends string ? string : PartOf<Group[Name]> };
