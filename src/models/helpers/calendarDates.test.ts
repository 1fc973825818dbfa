import dayjs from 'dayjs';
import { formatDurationToTime, getStartAndEndDateForPeriod } from './calendarDates';

test.each([
  [59_999, '00:59'],
  [60_000, '01:00'],
  [3_600_000, '01:00:00'],
  [90_000_000, '01:00:00'],
])('%i ms read %s', (duration, text) => expect(formatDurationToTime(duration)).toBe(text));

test.each([
  ['last7Days', 7],
  [undefined, 90],
  ['lastCentury', 90],
])('the period %s starts %i days back', (period, days) => {
  expect(getStartAndEndDateForPeriod(period).startDate).toEqual(dayjs().subtract(days, 'day').startOf('day').toDate());
});
