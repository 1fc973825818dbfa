import { useEffect, useState } from 'react';
import { debounceTime, retry, switchMap, tap, timer } from 'rxjs';
import { canFetchMoreOldFeedActions, isLoadingOldFeedActions } from '#/models/feed/selectors';
import { fetchOlderFeedItems } from '#/services/feed/actions';
import { useAppDispatch, useAppSelector } from '#/store/hooks';
import { useRxSubject } from '#/views/components/hooks/useRxSubject';

const DEBOUNCE_MS = 500;
const FIRST_RETRY_MS = 3000;
const LONGEST_RETRY_MS = 30_000;

type Feed = { feedId: string; isEmpty: boolean; isShown: boolean };

/** A list tells of its end only once, so a page that fails is asked for again for as long as its feed shows. */
export function useFeedPaging({ feedId, isEmpty, isShown }: Feed) {
  const dispatch = useAppDispatch();
  const requests = useRxSubject<void>();
  const isLoading = useAppSelector((state) => isLoadingOldFeedActions(state, feedId));
  const canFetchMore = useAppSelector((state) => canFetchMoreOldFeedActions(state, feedId));
  // The feed for which a page has been asked, until it comes.
  const [awaited, setAwaited] = useState<{ feedId: string; hasFailed?: boolean }>();
  const isWanted = canFetchMore && (isEmpty || awaited?.feedId === feedId);

  useEffect(() => {
    if (!isShown) return;
    const fetchPage = () =>
      dispatch(fetchOlderFeedItems({ feedId })).pipe(
        tap({ error: () => setAwaited({ feedId, hasFailed: true }), complete: () => setAwaited(undefined) }),
        retry({ delay: (_, count) => timer(Math.min(count * FIRST_RETRY_MS, LONGEST_RETRY_MS)) }),
      );
    const paging = requests.pipe(debounceTime(DEBOUNCE_MS), switchMap(fetchPage)).subscribe();
    return () => paging.unsubscribe();
  }, [requests, feedId, isShown, dispatch]);

  useEffect(() => {
    if (isShown && isWanted) requests.next();
  }, [requests, feedId, isShown, isWanted]);

  return {
    canFetchMore,
    isLoading,
    hasFailed: awaited?.feedId === feedId && Boolean(awaited.hasFailed),
    askForOlder() {
      if (isLoading || !canFetchMore) return;
      setAwaited({ feedId });
      requests.next();
    },
  };
}
