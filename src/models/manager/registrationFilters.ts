import type { Translate } from '#/i18n/translate';
import { toNoon } from '#/models/helpers/calendarDates';
import { type DateValue, PeriodFilterFromTodayToSemester } from '#/models/helpers/dates';
import type { TeamSession } from './registrations';

export const RegistrationsFilterKey = { USER_ID: 'userId', PERIOD_VALUE: 'periodValue' } as const;
export type RegistrationsFilterKey = (typeof RegistrationsFilterKey)[keyof typeof RegistrationsFilterKey];

/** An empty value filters nothing. */
export type RegistrationFilters = Readonly<Partial<Record<RegistrationsFilterKey, string>>>;

export type FilterChoice = { readonly value: string; readonly label?: string };

export const countFilters = (filters: RegistrationFilters) => Object.values(filters).filter(Boolean).length;

/** Choosing the same value again clears its filter. */
export const toggleFilter = (filters: RegistrationFilters, key: RegistrationsFilterKey, value: string) => ({
  ...filters,
  [key]: filters[key] === value ? '' : value,
});

export const getPeriodFromTodayToSemesterOptions = (t: Translate): readonly FilterChoice[] =>
  Object.values(PeriodFilterFromTodayToSemester).map((value) => ({ value, label: t(`global-user:period.${value}`) }));

/** A learner's filter also takes the others' registrations out of each session. */
export function filterSessions(sessions: readonly TeamSession[], filters: RegistrationFilters, now: number) {
  const { userId, periodValue: period } = filters;
  return sessions
    .filter(({ startDate: date }) => !period || isDateInPeriodFromTodayToSemester({ period, date, now }))
    .map((session) =>
      userId
        ? { ...session, registrations: session.registrations.filter(({ _userId }) => _userId === userId) }
        : session,
    )
    .filter(({ registrations }) => registrations.length > 0);
}

/** A week and a month reach to the end of the next one. Like a semester, they take in every day before today. */
export function isDateInPeriodFromTodayToSemester({
  period,
  date,
  now,
}: {
  period: string;
  date?: DateValue;
  now: number;
}) {
  if (!date) return false;
  const day = toNoon(date);
  const today = toNoon(now);
  switch (period) {
    case PeriodFilterFromTodayToSemester.TODAY:
      return day.diff(today, 'day') === 0;
    case PeriodFilterFromTodayToSemester.TOMORROW:
      return day.diff(today, 'day') === 1;
    case PeriodFilterFromTodayToSemester.WEEK:
      return day.diff(today, 'week') <= 1;
    case PeriodFilterFromTodayToSemester.MONTH:
      return day.diff(today, 'month') <= 1;
    case PeriodFilterFromTodayToSemester.SEMESTER:
      return day.diff(today, 'month', true) <= 6;
    default:
      return false;
  }
}
