/*
 * Connects the shared time-spent block to the store for one managed user. The selectors give the
 * period and the stored figures, `useTimeSpent` combines them with the fetch, and a new period
 * chosen in the block is dispatched as that user's filters.
 */
import { useState } from 'react';
import {
  getManagedUserTimeSpentEndTimeFilter,
  getManagedUserTimeSpentStartTimeFilter,
  getManagedUserTimeSpentStats,
} from '#/models/manager/selectors';
import type { Id } from '#/models/types';
import { changeUserStatsFilters, fetchManagedUserTimeSpentStats } from '#/services/manager/actions';
import { useAppDispatch, useAppSelector } from '#/store/hooks';
import { TimeSpentStatsBlock } from '#/views/profile/time-spent/TimeSpentStatsBlock';
import { useTimeSpent } from '#/views/profile/time-spent/useTimeSpent';

/** For one user as long as it is mounted: give it the id as its `key`. */
export function TeamUserTimeStats({ userId }: { userId: Id }) {
  const dispatch = useAppDispatch();
  // `Date.now` is passed, not called, so React runs it once on mounting. Both filters then get the
  // same fixed time on later renders, where a fresh one could shift the period each time.
  const [now] = useState(Date.now);
  const timeSpent = useTimeSpent({
    startTime: useAppSelector((state) => getManagedUserTimeSpentStartTimeFilter(state, userId, now)),
    endTime: useAppSelector((state) => getManagedUserTimeSpentEndTimeFilter(state, userId, now)),
    stored: useAppSelector((state) => getManagedUserTimeSpentStats(state, userId)),
    // The period comes from `useTimeSpent`; this only adds the user.
    fetch: (period) => dispatch(fetchManagedUserTimeSpentStats({ userId, ...period })),
  });
  return (
    <TimeSpentStatsBlock
      {...timeSpent}
      onTimePeriodChange={([startDate, endDate]) => dispatch(changeUserStatsFilters({ userId, startDate, endDate }))}
    />
  );
}
