/*
 * Polls for new feed actions while the screen is focused and at least one feed is enabled. Losing
 * either condition ends the polling, and regaining it starts afresh.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import { hasAnyFeedEnabled } from '#/models/feed/access';
import { fetchGlobalNewTimelineActions } from '#/services/feed/actions';
import { pollingOnComplete } from '#/services/request/pollingOnComplete';
import { useAppDispatch, useAppSelector } from '#/store/hooks';

const INTERVAL_MS = 15_000;

/** Asks for the feeds' news for as long as the screen is the one that shows. */
export function useFeedPolling() {
  const dispatch = useAppDispatch();
  const isFocused = useIsFocused();
  const hasFeed = useAppSelector(hasAnyFeedEnabled);

  useEffect(() => {
    if (!isFocused || !hasFeed) return;
    // `keepPollingOnError` is set so that one failed request does not end the polling until the
    // next focus.
    const polling = pollingOnComplete({
      observableFn: () => dispatch(fetchGlobalNewTimelineActions()),
      interval: INTERVAL_MS,
      keepPollingOnError: true,
    }).subscribe();
    return () => polling.unsubscribe();
  }, [isFocused, hasFeed, dispatch]);
}
