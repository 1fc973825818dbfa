/*
 * Leaves the choice of a day to the date picker library's spinner and passes on the turned date
 * without its event; `mode` and `selectedColor` have no effect here.
 */
import DateTimePicker from '@react-native-community/datetimepicker';
import type { DateWheelsProps } from './datePickerProps';

export function DateWheels({ date, minimumDate, maximumDate, locale, onChange }: DateWheelsProps) {
  return (
    <DateTimePicker
      mode="date"
      display="spinner"
      themeVariant="light"
      value={date}
      minimumDate={minimumDate}
      maximumDate={maximumDate}
      locale={locale}
      onValueChange={(_event, turned) => onChange(turned)}
    />
  );
}
