import type { AndroidNativeProps } from '@react-native-community/datetimepicker';

let dialog: AndroidNativeProps | undefined;

export const DateTimePickerAndroid = {
  open(props: AndroidNativeProps) {
    dialog = props;
  },
  async dismiss() {
    dialog = undefined;
    return true;
  },
};

/** Confirms a date in the system's dialog, which must be open. */
export const confirmDate = (date: Date) =>
  dialog!.onValueChange!({ nativeEvent: { timestamp: date.getTime(), utcOffset: 0 } }, date);
