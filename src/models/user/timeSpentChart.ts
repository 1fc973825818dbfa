import dayjs from 'dayjs';
import customParseFormat from 'dayjs/plugin/customParseFormat';
import { memo } from '#/models/helpers/memo';
import type { TimeSpentStats } from './timeSpent';

dayjs.extend(customParseFormat);

const MINUTE = 60_000;
const HOUR = 60 * MINUTE;

/** The top of the value axis, chosen so that its quarters are round durations. */
export const getAxisTop = memo((items: TimeSpentStats['items']) => {
  const longest = (items ?? []).reduce((most, { duration }) => Math.max(most, duration), 0);
  if (longest < MINUTE) return MINUTE;
  if (longest > 10 * MINUTE && longest < HOUR) return HOUR;
  const step = 4 * (longest < HOUR ? MINUTE : HOUR);
  return Math.ceil(longest / step) * step;
});

/** Nothing for a date that the server's pattern doesn't explain, such as the number of a week. */
export function readItemDate(date: string, dateFormat: string | undefined) {
  const day = dayjs(date, dateFormat);
  return day.isValid() && day.format(dateFormat) === date ? day : undefined;
}
