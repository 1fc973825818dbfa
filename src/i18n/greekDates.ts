import dayjs from 'dayjs';
import greek from 'dayjs/locale/el';

// The date library writes Greek months behind a day in the form of a heading, and the time in English.

const MONTHS_BEHIND_DAY =
  'Ιανουαρίου Φεβρουαρίου Μαρτίου Απριλίου Μαΐου Ιουνίου Ιουλίου Αυγούστου Σεπτεμβρίου Οκτωβρίου Νοεμβρίου Δεκεμβρίου';

/** The library also takes a function, as its Russian does, but its types don't know. */
const months = (date: dayjs.Dayjs, format: string) =>
  (/D\s+MMMM/.test(format) ? MONTHS_BEHIND_DAY.split(' ') : greek.months)?.[date.month()];

const corrected: ILocale = {
  ...greek,
  months: months as unknown as string[],
  formats: {
    ...greek.formats,
    LT: 'HH:mm',
    LTS: 'HH:mm:ss',
    LLL: 'D MMMM YYYY HH:mm',
    LLLL: 'dddd, D MMMM YYYY HH:mm',
  },
};
dayjs.locale(corrected, undefined, true);
