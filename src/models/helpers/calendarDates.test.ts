/*
 * Checks durations, the start of periods and day counts, the last in a time zone where a day can
 * lack its midnight.
 */
import { runInThisContext } from 'node:vm';
import dayjs from 'dayjs';
import { countDaysBetween, formatDurationToTime, getStartAndEndDateForPeriod } from './calendarDates';

// 90,000,000 ms are 25 hours: the whole day is dropped and one hour is left.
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

describe('where clocks change at midnight', () => {
  // The process that sets the clock: a test has only a copy of its environment.
  const { env } = runInThisContext('process') as NodeJS.Process;
  const { ...before } = env;
  beforeAll(() => {
    env.TZ = 'America/Santiago';
  });
  afterAll(() => {
    // Object.assign only puts back what the copy holds, so a `TZ` that wasn't set before must be
    // deleted.
    delete env.TZ;
    Object.assign(env, before);
  });

  // Month 8 is September. From 9:00 to 1:00 is less than 24 hours, yet the date changes once.
  test.each([5, 6, 7])('the day after September %i is one day away', (day) => {
    expect(countDaysBetween(new Date(2026, 8, day, 9), new Date(2026, 8, day + 1, 1))).toBe(1);
  });
});
