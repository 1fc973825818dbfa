import { useEffect, useEffectEvent } from 'react';
import { AppState } from 'react-native';
import { hostPage } from '#/platform/browser/hostPage';
import { fastUpdatePersitedData } from '#/store/persistence/persistence';
import { onBeforeSessionEnd } from '#/store/session';

/**
 * For work that a screen holds back: calls back as the page, the app or the session is left, in time for what it
 * stores to be saved. It does not cover the screen's own end.
 */
export function useBeforeLeaving(callback: () => void, isActive = true) {
  const run = useEffectEvent(callback);
  useEffect(() => {
    if (!isActive) return;
    const runAndSave = () => {
      run();
      fastUpdatePersitedData();
    };
    const stopWatchingPage = hostPage.onLeave(runAndSave);
    const appWatch = AppState.addEventListener('change', runAndSave);
    const stopWatchingSession = onBeforeSessionEnd(() => run());
    return () => {
      stopWatchingSession();
      stopWatchingPage();
      appWatch.remove();
    };
  }, [isActive]);
}
