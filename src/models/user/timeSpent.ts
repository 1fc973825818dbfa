import dayjs from 'dayjs';
import type { DateValue } from '#/models/helpers/dates';
import type { IsoDate } from '#/models/types';
import type { RootState } from '#/store/types';

export type Period = { readonly startDate?: IsoDate | number; readonly endDate?: IsoDate | number };

export type TimeSpentGrouping = 'days' | 'weeks' | 'months';

/** A learner's time over a period, in milliseconds. The period is the request's: the answer does not repeat it. */
export type TimeSpentStats = Period & {
  readonly averageDuration?: number;
  readonly totalDuration?: number;
  readonly groupBy?: TimeSpentGrouping;
  /** The pattern in which the items' dates are written. */
  readonly dateFormat?: string;
  readonly items?: readonly { readonly date: string; readonly duration: number }[];
};

/** By day for up to 10 days, by week for up to 70, by month beyond. A missing date counts as now. */
export function getGroupByQueryParams(startDate?: DateValue, endDate?: DateValue): TimeSpentGrouping {
  const dayCount = dayjs(endDate).diff(dayjs(startDate), 'day') + 1;
  if (dayCount > 70) return 'months';
  return dayCount > 10 ? 'weeks' : 'days';
}

export const getProfileUserTimeSpentStats = (state: RootState) => state.userProfile.timeSpentStats;
export const getProfileUserTimeSpentFilters = (state: RootState) => state.userProfile.timeSpentFilters;

/** Without a choice, the last seven days. The block fetches each new period, so its `now` must hold still. */
export const getProfileUserTimeSpentStartTimeFilter = (state: RootState, now: number) =>
  toMilliseconds(getProfileUserTimeSpentFilters(state).startDate) ?? dayjs(now).subtract(7, 'day').valueOf();

export const getProfileUserTimeSpentEndTimeFilter = (state: RootState, now: number) =>
  toMilliseconds(getProfileUserTimeSpentFilters(state).endDate) ?? now;

export const getProfileUserTimeSpentStartTime = (state: RootState) =>
  toMilliseconds(getProfileUserTimeSpentStats(state).startDate);

export const getProfileUserTimeSpentEndTime = (state: RootState) =>
  toMilliseconds(getProfileUserTimeSpentStats(state).endDate);

export const toMilliseconds = (date: DateValue | undefined) => (date ? dayjs(date).valueOf() : undefined);
