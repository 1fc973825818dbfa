import { useEffect } from 'react';
import type { Subscription } from 'rxjs';
import { runAfterInteractionsWithDelay } from '#/platform/runAfterInteractionsWithDelay';
import { startDownloadProcess } from '#/services/offline/downloadProcess';
import { useAppDispatch } from '#/store/hooks';

const START_DELAY_MS = 1000;

/** Fetches media for offline use, from the moment the first screen has settled. */
export function useDownloadProcess() {
  const dispatch = useAppDispatch();

  useEffect(() => {
    let downloads: Subscription | undefined;
    const cancelStart = runAfterInteractionsWithDelay(() => {
      downloads = dispatch(startDownloadProcess()).subscribe();
    }, START_DELAY_MS);
    return () => {
      cancelStart();
      downloads?.unsubscribe();
    };
  }, [dispatch]);
}
