import { defer, type Observable, of, retry } from 'rxjs';
import { DEFAULT_LOCALE } from '#/models/language/locales';
import type { TranslationBundle } from './bundles';
import TRANSLATION_BUNDLE_EN from './en';

/** In a browser each language is a download of its own: together they weigh more than all the code of the login. */
const DOWNLOADS: Readonly<Record<string, () => Promise<{ default: TranslationBundle }>>> = {
  ar: () => import('./ar'),
  da: () => import('./da'),
  de: () => import('./de'),
  el: () => import('./el'),
  es: () => import('./es'),
  fi: () => import('./fi'),
  fr: () => import('./fr'),
  hu: () => import('./hu'),
  it: () => import('./it'),
  ja: () => import('./ja'),
  ko: () => import('./ko'),
  nb: () => import('./nb'),
  nl: () => import('./nl'),
  pl: () => import('./pl'),
  pt: () => import('./pt'),
  'pt-br': () => import('./pt-br'),
  ro: () => import('./ro'),
  ru: () => import('./ru'),
  sv: () => import('./sv'),
  tr: () => import('./tr'),
  uk: () => import('./uk'),
  vi: () => import('./vi'),
  'zh-cn': () => import('./zh-cn'),
  'zh-hk': () => import('./zh-hk'),
  'zh-tw': () => import('./zh-tw'),
};

const bundles: Record<string, TranslationBundle> = { [DEFAULT_LOCALE]: TRANSLATION_BUNDLE_EN };

/** Emits at once what is in memory, as screens expect of a change of language. Fails when a download does. */
export const loadTranslationBundle = (code: string): Observable<TranslationBundle | undefined> =>
  defer(() => (bundles[code] ? of(bundles[code]) : defer(() => download(code)).pipe(retry({ count: 2, delay: 1000 }))));

/** Nothing is left to load: a language's dates come with its texts. */
export const loadMomentLocale = (_code: string) => of(null);

async function download(code: string) {
  const module = await DOWNLOADS[code]?.();
  if (module) bundles[code] = module.default;
  return bundles[code];
}

/** One by one, so that a later change of language needs no network. Choosing one that is missing tries again. */
export async function preloadTranslationBundles() {
  try {
    for (const code of Object.keys(DOWNLOADS)) await download(code);
  } catch (error) {
    console.warn(error);
  }
}
