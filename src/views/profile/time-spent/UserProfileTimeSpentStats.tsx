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
  const timeSpent = useTimeSpent({
    startTime: useAppSelector(getProfileUserTimeSpentStartTimeFilter),
    endTime: useAppSelector(getProfileUserTimeSpentEndTimeFilter),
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
