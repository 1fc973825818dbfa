import { useState } from 'react';
import {
  getProfileUserTimeSpentEndTimeFilter,
  getProfileUserTimeSpentStartTimeFilter,
  getProfileUserTimeSpentStats,
} from '#/models/user/timeSpent';
import { changeProfileUserStatsFilters, fetchProfileUserTimeSpentStats } from '#/services/user/actions';
import { useAppDispatch, useAppSelector } from '#/store/hooks';
import { type TimeSpentLook, TimeSpentStatsBlock } from './TimeSpentStatsBlock';
import { useTimeSpent } from './useTimeSpent';

/** The signed-in learner's own time. */
export function UserProfileTimeSpentStats(look: TimeSpentLook) {
  const dispatch = useAppDispatch();
  const [now] = useState(Date.now);
  const timeSpent = useTimeSpent({
    startTime: useAppSelector((state) => getProfileUserTimeSpentStartTimeFilter(state, now)),
    endTime: useAppSelector((state) => getProfileUserTimeSpentEndTimeFilter(state, now)),
    stored: useAppSelector(getProfileUserTimeSpentStats),
    fetch: (period) => dispatch(fetchProfileUserTimeSpentStats(period)),
  });
  return (
    <TimeSpentStatsBlock
      {...look}
      {...timeSpent}
      onTimePeriodChange={([startDate, endDate]) => dispatch(changeProfileUserStatsFilters({ startDate, endDate }))}
    />
  );
}
