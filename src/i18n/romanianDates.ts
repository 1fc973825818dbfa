import dayjs from 'dayjs';
import romanian from 'dayjs/locale/ro';

// The date library writes Romanian months with a capital.

const toLowerCase = (text: string) => text.toLowerCase();

const corrected: ILocale = {
  ...romanian,
  months: romanian.months?.map(toLowerCase),
  monthsShort: romanian.monthsShort?.map(toLowerCase),
};
dayjs.locale(corrected, undefined, true);
