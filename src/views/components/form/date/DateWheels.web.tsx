/*
 * Puts a date together from three wheels for day, month and year. It keeps no state: the wheels
 * are drawn from `date`, and a turn sends a whole new date through `onChange`, which the caller
 * passes back in. `first` and `last` bound the wheels.
 */
import dayjs from 'dayjs';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import { darkGrey500, neutral00 } from '../../theme/palette';
import type { DateWheelsProps } from './datePickerProps';
import { ROW_HEIGHT, Wheel } from './Wheel';

const YEARS_BACK = 120;
const YEARS_AHEAD = 30;

/** Each wheel offers only what the bounds allow, given the larger units. */
export function DateWheels({ date, minimumDate, maximumDate, locale, mode, selectedColor, onChange }: DateWheelsProps) {
  const t = useTranslation();
  const day = locale ? dayjs(date).locale(locale) : dayjs(date);
  const thisYear = dayjs().year();
  // Reaches further back if the date itself is older, so that the year wheel has a row for it: in
  // 2030 it starts at 1910, but at 1900 for a date in 1900.
  const first = dayjs(minimumDate ?? new Date(Math.min(day.year(), thisYear - YEARS_BACK), 0, 1));
  const lastYear = Math.max(day.year(), thisYear + (mode === 'birthdate' ? 0 : YEARS_AHEAD));
  const last = dayjs(maximumDate ?? new Date(lastYear, 11, 31));
  const color = selectedColor ?? darkGrey500;

  // Day.js shortens the day to fit a new month: 31 January turned to February gives the 28th or
  // 29th. The result can still pass a bound, as when 5 April is turned to March with a minimum of
  // 15 March, so the caller has to clamp it.
  return (
    <View style={styles.wheels}>
      <View style={styles.band} />
      <Wheel
        label={t('global-user:accessibilityLabel.date.day')}
        value={day.date()}
        min={day.isSame(first, 'month') ? first.date() : 1}
        max={day.isSame(last, 'month') ? last.date() : day.daysInMonth()}
        color={color}
        onChange={(value) => onChange(day.date(value).toDate())}
      />
      <Wheel
        label={t('global-user:accessibilityLabel.date.month')}
        value={day.month()}
        min={day.isSame(first, 'year') ? first.month() : 0}
        max={day.isSame(last, 'year') ? last.month() : 11}
        textOf={(month) => day.month(month).format('MMMM')}
        flex={2}
        color={color}
        onChange={(value) => onChange(day.month(value).toDate())}
      />
      <Wheel
        label={t('global-user:accessibilityLabel.date.year')}
        value={day.year()}
        min={first.year()}
        max={last.year()}
        color={color}
        onChange={(value) => onChange(day.year(value).toDate())}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  wheels: { flexDirection: 'row', alignItems: 'center' },
  band: { position: 'absolute', width: '100%', height: ROW_HEIGHT, borderRadius: 8, backgroundColor: neutral00 },
});
