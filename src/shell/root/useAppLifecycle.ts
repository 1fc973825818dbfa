import { useEffect } from 'react';
import { runAfterInteractionsWithDelay } from '#/platform/runAfterInteractionsWithDelay';
import { appLifecycle } from '#/platform/system/appLifecycle';
import { logDataBeforeAppGoesToInactiveState, setTrackersAfterAppIsActive } from '#/services/analytics/trackers';
import { changeAppState, computeWindowBreakPoint } from '#/services/app-context/actions';
import { useAppDispatch } from '#/store/hooks';
import { fastUpdatePersitedData } from '#/store/persistence/persistence';
import type { Thunk } from '#/store/types';

const WINDOW_SETTLE_MS = 25;

/** Tells the store about the window's size, and about the app's comings and goings. */
export function useAppLifecycle() {
  const dispatch = useAppDispatch();

  useEffect(() => {
    let cancelRefresh: (() => void) | undefined;
    const refreshWindowSize = () => {
      cancelRefresh?.();
      cancelRefresh = runAfterInteractionsWithDelay(() => dispatch(computeWindowBreakPoint()), WINDOW_SETTLE_MS);
    };

    refreshWindowSize();
    const stopWatchingWindow = appLifecycle.onWindowChange(refreshWindowSize);
    const stopWatchingState = appLifecycle.onStateChange((appState) => dispatch(handleAppStateChange(appState)));
    return () => {
      cancelRefresh?.();
      stopWatchingWindow();
      stopWatchingState();
    };
  }, [dispatch]);
}

const handleAppStateChange =
  (appState: string): Thunk =>
  (dispatch) => {
    dispatch(changeAppState(appState));
    if (appState === 'active') {
      dispatch(setTrackersAfterAppIsActive());
    } else if (/background|disabled/.test(appState)) {
      dispatch(logDataBeforeAppGoesToInactiveState());
      // The system may end the process without another word.
      fastUpdatePersitedData();
    }
  };
