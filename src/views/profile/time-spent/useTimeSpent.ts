import { useState } from 'react';
import { merge, type Observable, tap, timer } from 'rxjs';
import { type TimeSpentStats, toMilliseconds } from '#/models/user/timeSpent';
import { toastFailure } from '#/services/toasts/toastOnFailure';
import { useLoad } from '#/views/components/hooks/useLoad';

const LEAST_LOADING_MS = 1000;

type Source = {
  /** The chosen period, in milliseconds. */
  startTime: number;
  endTime: number;
  stored: TimeSpentStats | undefined;
  fetch: (period: { startDate: number; endDate: number }) => Observable<unknown>;
};

/**
 * Fetches as it opens, since the learner may have gone on, and then each period that the stored figures are not about.
 * Hands on only figures of the chosen one.
 */
export function useTimeSpent({ startTime, endTime, stored, fetch }: Source) {
  const isUpToDate = toMilliseconds(stored?.startDate) === startTime && toMilliseconds(stored?.endDate) === endTime;
  const period = `${startTime} ${endTime}`;

  // Decided once for each period: its answer must not end the wait.
  const [need, setNeed] = useState({ period, mustFetch: true });
  if (need.period !== period) setNeed({ period, mustFetch: !isUpToDate });

  const load = useLoad(need.mustFetch ? need.period : undefined, () =>
    merge(fetch({ startDate: startTime, endDate: endTime }), timer(LEAST_LOADING_MS)).pipe(
      tap({ error: toastFailure }),
    ),
  );

  return {
    startTime,
    endTime,
    timeSpentStats: isUpToDate ? stored : undefined,
    isLoading: load.isLoading,
    onRetry: load.hasFailed ? load.retry : undefined,
  };
}
