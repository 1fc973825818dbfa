import { useSyncExternalStore } from 'react';
import { i18n } from './i18n';
import { createTranslate, type Translate } from './translate';

/** The function is a new one after each change of language, so that whatever was memoised on it is computed again. */
export const useTranslation = (): Translate => useSyncExternalStore(subscribe, () => current);

let current = createTranslate();

i18n.on('languageChanged', () => {
  current = createTranslate();
});

function subscribe(onChange: () => void) {
  i18n.on('languageChanged', onChange);
  return () => i18n.off('languageChanged', onChange);
}
