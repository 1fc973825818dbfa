import { DateTimePickerAndroid } from '@react-native-community/datetimepicker';
import { useEffect, useEffectEvent } from 'react';
import { clampDate, type DatePickerProps } from './datePickerProps';

/** The system's own dialog, in the system's language. */
export function DatePickerModal(props: DatePickerProps) {
  const confirm = useEffectEvent((date: Date) => props.onConfirm(clampDate(date, props)));
  const cancel = useEffectEvent(() => props.onCancel());
  // Once only: opening it again would turn the wheels back.
  const open = useEffectEvent(() =>
    DateTimePickerAndroid.open({
      mode: 'date',
      display: 'spinner',
      value: clampDate(props.date, props),
      minimumDate: props.minimumDate,
      maximumDate: props.maximumDate,
      onValueChange: (_event, date) => confirm(date),
      onDismiss: () => cancel(),
    }),
  );

  useEffect(() => {
    open();
    return () => void DateTimePickerAndroid.dismiss('date');
  }, []);

  return null;
}
