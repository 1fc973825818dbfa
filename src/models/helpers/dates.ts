import dayjs from 'dayjs';
import { FALLBACK_LANG, getBrowserLanguageTag } from './locales';

/** An ISO text, milliseconds since 1970, or a `Date`. */
export type DateValue = string | number | Date;

/** A period counted back from an end date. */
export const PeriodOptions = {
  LAST7DAYS: 'last7Days',
  LAST30DAYS: 'last30Days',
  LAST90DAYS: 'last90Days',
  LAST360DAYS: 'last360Days',
  CUSTOM_PERIOD: 'customPeriod',
} as const;
export type PeriodOptions = (typeof PeriodOptions)[keyof typeof PeriodOptions];

/** A period counted forward from today. */
export const PeriodFilterFromTodayToSemester = {
  TODAY: 'today',
  TOMORROW: 'tomorrow',
  WEEK: 'week',
  MONTH: 'month',
  SEMESTER: 'semester',
} as const;
export type PeriodFilterFromTodayToSemester =
  (typeof PeriodFilterFromTodayToSemester)[keyof typeof PeriodFilterFromTodayToSemester];

/** Milliseconds since 1970. `NaN` for a missing or unreadable date, so that every comparison with it fails. */
export function toTime(date: DateValue | null | undefined): number {
  return typeof date === 'string' ? Date.parse(date) : (date ?? Number.NaN).valueOf();
}

/** Now, but after what is being changed: that may have been dated by another device, whose clock is ahead. */
export const dateChange = (former: number | undefined) => Math.max(Date.now(), (former ?? 0) + 1);

export function getLastFromTwoStringDates(
  first: string | null | undefined,
  second: string | null | undefined,
): string | undefined {
  if (!first) return second ?? undefined;
  return second && toTime(second) >= toTime(first) ? second : first;
}

/** The time for memoised functions that depend on the present: with each minute they look again. */
export const getCurrentMinute = () => Math.floor(Date.now() / 60_000) * 60_000;

export function isPastDate(date: DateValue | null | undefined, now = Date.now()): boolean {
  return now >= toTime(date);
}

export function isDayOld(date: DateValue | null | undefined, now = Date.now()): boolean {
  return isPastDate(dayjs(toTime(date)).add(1, 'day').valueOf(), now);
}

/** Reads an ISO date, or else a number of milliseconds. */
export function stringToDate(text: string | number | null | undefined): Date | undefined {
  if (!text) return undefined;
  const written = String(text);
  const date = new Date(/^\d{4}-\d{2}/.test(written) ? written : Number.parseInt(written, 10));
  return Number.isNaN(date.getTime()) ? undefined : date;
}

export function getFormattedDateForCurrentLocale({
  date,
  format,
  locale,
}: {
  date: DateValue;
  format: string;
  locale?: string;
}): string {
  return dayjs(date)
    .locale(locale || getBrowserLanguageTag() || FALLBACK_LANG)
    .format(format);
}

const MEAN_DAYS_IN_MONTH = 365.2425 / 12;

export function convertYearsMonthsDaysToDays({
  years = 0,
  months = 0,
  days = 0,
}: {
  years?: number;
  months?: number;
  days?: number;
}): number {
  return Math.round((years * 12 + months) * MEAN_DAYS_IN_MONTH) + days;
}

/** Counts years of 365 days and months of 30, so it is not quite the inverse of the function above. */
export function convertDateDaysToYearsMonthsDays(dayCount = 0): { years: number; months: number; days: number } {
  const rest = dayCount % 365;
  return { years: Math.floor(dayCount / 365), months: Math.floor(rest / 30), days: Math.floor(rest % 30) };
}

const DAYS_IN_PERIOD: Readonly<Partial<Record<PeriodOptions, number>>> = {
  last7Days: 7,
  last30Days: 30,
  last90Days: 90,
  last360Days: 360,
};

export function getPeriodStartDateFromOption({
  periodOption,
  endDate,
}: {
  periodOption: PeriodOptions;
  endDate: Date;
}): Date {
  const days = DAYS_IN_PERIOD[periodOption];
  return days ? dayjs(endDate).subtract(days, 'day').toDate() : endDate;
}
