import dayjs from 'dayjs';
import greek from 'dayjs/locale/el';
import romanian from 'dayjs/locale/ro';

// What the date library writes as no native would: Greek months behind a day in the form of a heading, with the time
// in English, and Romanian months with a capital.

const GREEK_MONTHS_BEHIND_DAY =
  'Ιανουαρίου Φεβρουαρίου Μαρτίου Απριλίου Μαΐου Ιουνίου Ιουλίου Αυγούστου Σεπτεμβρίου Οκτωβρίου Νοεμβρίου Δεκεμβρίου';

const toLowerCase = (text: string) => text.toLowerCase();

/** The library also takes a function, as its Russian does, but its types don't know. */
const greekMonths = (date: dayjs.Dayjs, format: string) => {
  const months = /D\s+MMMM/.test(format) ? GREEK_MONTHS_BEHIND_DAY.split(' ') : greek.months;
  return months?.[date.month()];
};

register({
  ...greek,
  months: greekMonths as unknown as string[],
  formats: {
    ...greek.formats,
    LT: 'HH:mm',
    LTS: 'HH:mm:ss',
    LLL: 'D MMMM YYYY HH:mm',
    LLLL: 'dddd, D MMMM YYYY HH:mm',
  },
});
register({
  ...romanian,
  months: romanian.months?.map(toLowerCase),
  monthsShort: romanian.monthsShort?.map(toLowerCase),
});

function register(locale: ILocale) {
  dayjs.locale(locale, undefined, true);
}
