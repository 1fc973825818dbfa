import {
  convertDateDaysToYearsMonthsDays,
  getLastFromTwoStringDates,
  getPeriodStartDateFromOption,
  isDayOld,
  isPastDate,
  stringToDate,
} from './dates';
import { formatNumberWithSpaces, formatNumberWithUnits, getSafeNumber, roundInteger } from './numbers';

const HOUR = 3_600_000;
const NOW = Date.parse('2026-01-15T12:00:00Z');

it.each([
  ['2026-01-01T10:00:00Z', '2026-01-01T11:00:00+01:00', '2026-01-01T11:00:00+01:00'],
  ['2026-01-02', '2026-01-01', '2026-01-02'],
  ['2026-01-01', 'soon', '2026-01-01'],
  [undefined, '2026-01-01', '2026-01-01'],
])('the later of %s and %s is %s', (first, second, expected) => {
  expect(getLastFromTwoStringDates(first, second)).toBe(expected);
});

it('tells past and day-old dates, and takes a missing one for neither', () => {
  expect([NOW, NOW + 1, '', undefined].map((date) => isPastDate(date, NOW))).toEqual([true, false, false, false]);
  expect([NOW - 25 * HOUR, NOW - 23 * HOUR, undefined].map((date) => isDayOld(date, NOW))).toEqual([
    true,
    false,
    false,
  ]);
});

it.each([
  ['2026-01-15T12:00:00Z', NOW],
  [` ${NOW}ms`, NOW],
  ['abc', undefined],
  ['', undefined],
])('reads "%s" as the time %s', (text, expected) => {
  expect(stringToDate(text)?.getTime()).toBe(expected);
});

it('counts periods and days', () => {
  const endDate = new Date(2026, 2, 10, 12);
  expect(getPeriodStartDateFromOption({ periodOption: 'last7Days', endDate })).toEqual(new Date(2026, 2, 3, 12));
  expect(getPeriodStartDateFromOption({ periodOption: 'customPeriod', endDate })).toBe(endDate);
  expect(convertDateDaysToYearsMonthsDays(400)).toEqual({ years: 1, months: 1, days: 5 });
});

it.each([
  [undefined, '0'],
  [-20, '0'],
  [7.89, '7.8'],
  [999, '999'],
  [1000, '1k'],
  [12_345, '12.3k'],
  [999_999, '999k'],
  [1_050_000, '1M'],
  [1_500_000_000, '1.5B'],
])('shortens %s to %s', (num, expected) => {
  expect(formatNumberWithUnits({ num })).toBe(expected);
});

it('groups the digits of the whole part only', () => {
  expect([1_234_567.8912, -987, -9876].map(formatNumberWithSpaces)).toEqual(['1 234 567.8912', '-987', '-9 876']);
});

it.each([
  [12, false, 10],
  [12.5, false, 15],
  [12.5, true, 10],
  [-8, false, -5],
])('rounds %s to a step of 5 (strict: %s) as %s', (n, strict, expected) => {
  expect(roundInteger(n, 5, strict)).toBe(expected);
});

it.each([
  [' 0.5 ', 0.5],
  ['', 0],
  [true, 1],
  [null, 0],
  ['50%', -1],
  ['0x10', -1],
  ['1e999', -1],
  [[], -1],
  [undefined, -1],
])('reads %j as the number %s', (value, expected) => {
  expect(getSafeNumber(value, -1)).toBe(expected);
});
