import dayjs from 'dayjs';
import duration from 'dayjs/plugin/duration';
import localizedFormat from 'dayjs/plugin/localizedFormat';
import relativeTime from 'dayjs/plugin/relativeTime';
import updateLocale from 'dayjs/plugin/updateLocale';
import { catchError, defer, type Observable, switchMap, tap } from 'rxjs';
import { loadMomentLocale, loadTranslationBundle } from '#/i18n/bundles';
import TRANSLATION_BUNDLE_EN from '#/i18n/en';
import { i18n, NAMESPACE } from '#/i18n/i18n';
import { RELATIVE_TIME_THRESHOLDS } from '#/i18n/relativeTimeThresholds';
import { DEFAULT_LOCALE, getAllowedLocale, LOCALE_ALIASES } from '#/models/language/locales';
import { getInterfaceLocale, getPreferedLocale } from '#/models/language/selectors';
import { pageStyle } from '#/platform/browser/pageStyle';
import { getDeviceLocaleTags } from '#/platform/system/deviceLocale';
import { CHANGE_PREFERRED_LOCALE } from '#/store/action-types/AppContextActionTypes';
import { getCurrentState, getDispatch } from '#/store/store';

for (const plugin of [duration, localizedFormat, updateLocale]) dayjs.extend(plugin);
dayjs.extend(relativeTime, { thresholds: RELATIVE_TIME_THRESHOLDS });

/** An organisation's own texts, nested like the bundles, under the code that is loaded: "nb", never "no". */
export type TranslationOverrides = Readonly<Record<string, unknown>>;

let storedOverrides: TranslationOverrides = {};

/** Starts in the user's language, or on a first start in the phone's. Runs once the store has been restored. */
export const initI18n = ({ translationsOverride = {} }: { translationsOverride?: TranslationOverrides } = {}) =>
  defer(() => {
    storedOverrides = translationsOverride;
    if (!getPreferedLocale(getCurrentState())) {
      getDispatch()({ type: CHANGE_PREFERRED_LOCALE, locale: getUserPhonePreferedLocale() });
    }
    // A browser that cannot have the language just now still starts.
    return loadLocale(getInterfaceLocale(getCurrentState())).pipe(catchError(() => loadLocale(DEFAULT_LOCALE)));
  });

export const getUserPhonePreferedLocale = () => getAllowedLocale(getDeviceLocaleTags()[0]);

/** Switches texts and dates within one turn of the event loop, so that no screen shows half of each language. */
export function loadLocale(locale: unknown, bundleOverride = storedOverrides): Observable<null> {
  const matched = getAllowedLocale(locale);
  const code = LOCALE_ALIASES[matched] ?? matched;
  return addBundleRessource({ locale: code, bundleOverride }).pipe(
    switchMap(() => safeChangeMomentLocale(code)),
    tap(() => {
      updateDateTexts(code);
      i18n.changeLanguage(code);
      pageStyle.setLanguage(code);
    }),
  );
}

/** Emits the bundle as it ships: the library works on copies. */
export const addBundleRessource = ({
  locale,
  bundleOverride,
}: {
  locale: string;
  bundleOverride?: TranslationOverrides;
}) =>
  loadTranslationBundle(locale).pipe(
    tap((bundle = {}) => {
      const override = bundleOverride?.[locale];
      i18n.addResourceBundle(locale, NAMESPACE, bundle);
      if (override) i18n.addResourceBundle(locale, NAMESPACE, override, true, true);
      if (locale !== DEFAULT_LOCALE) i18n.addResourceBundle(DEFAULT_LOCALE, NAMESPACE, TRANSLATION_BUNDLE_EN);
    }),
  );

export const safeChangeMomentLocale = (code: string) => loadMomentLocale(code).pipe(tap(() => dayjs.locale(code)));

const DATE_TEXT_GROUPS = {
  relativeTime: 'relativeTime',
  durationLabelsStandard: 'duration.durationLabelsStandard',
  durationLabelsShort: 'duration.durationLabelsShort',
};

function updateDateTexts(code: string) {
  for (const [name, path] of Object.entries(DATE_TEXT_GROUPS)) {
    const texts = i18n.t(path, { lng: code, returnObjects: true });
    if (typeof texts === 'object') dayjs.updateLocale(code, { [name]: texts });
  }
}
