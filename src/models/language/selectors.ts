import type { RootState } from '#/store/types';
import { getAllowedLocale } from './locales';

/** The language that the user wants, and that requests ask content in. The interface may not speak it. */
export const getPreferedLocale = (state: RootState) => state.appContextNatif.preferredLocale;

/** The interface language chosen for when the preferred one is not available. */
export const getFallbackLocale = (state: RootState) =>
  getAllowedLocale(state.appContextNatif.locale, { noDefault: true });

export const getInterfaceLocale = (state: RootState) =>
  getAllowedLocale(getPreferedLocale(state), { noDefault: true }) ?? getFallbackLocale(state);

export const isUsingFallbackLocale = (state: RootState) => getPreferedLocale(state) !== getInterfaceLocale(state);
