import dayjs from 'dayjs';
import { type DateValue, getPeriodStartDateFromOption, PeriodOptions } from './dates';
import { FALLBACK_LANG } from './locales';

export const getNextYearsDate = (years: number) => dayjs().add(years, 'year').toDate();

/** The local day as "YYYY-MM-DD", in Western digits whatever the language. */
export const toIsoDay = (date: DateValue) => dayjs(date).locale('en').format('YYYY-MM-DD');

/** Noon of its local day. From one noon to another it is whole days, also where clocks change at midnight. */
export const toNoon = (date: DateValue) => dayjs(date).startOf('day').hour(12);

export const countDaysBetween = (from: DateValue, to: DateValue) => toNoon(to).diff(toNoon(from), 'day');

/** From the start of its first day to the end of today. */
export function getStartAndEndDateForPeriod(period: string = PeriodOptions.LAST90DAYS) {
  if (!period || period === PeriodOptions.CUSTOM_PERIOD) throw new Error('Custom period is not supported');
  const periodOption = Object.values(PeriodOptions).find((known) => known === period) ?? PeriodOptions.LAST90DAYS;
  return {
    startDate: getPeriodStartDateFromOption({ periodOption, endDate: dayjs().startOf('day').toDate() }),
    endDate: dayjs().endOf('day').toDate(),
  };
}

/** "01:02:03", or "02:03" below an hour. Whole days are not counted. */
export const formatDurationToTime = (milliseconds: number) =>
  new Date(milliseconds).toISOString().slice(11, 19).replace(/^00:/, '');

export const getDateFnsFormatForLang = (lang: string) => (lang === 'en' ? 'MM/dd/yyyy' : 'dd/MM/yyyy');

export function formatDateWithLang(date: DateValue, lang: string = FALLBACK_LANG) {
  const moment = dayjs(date).locale(lang);
  return { date: moment.format('L'), time: moment.format('LT') };
}
