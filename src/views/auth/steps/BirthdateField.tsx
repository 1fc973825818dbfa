import { StyleSheet, View } from 'react-native';
import { toIsoDay } from '#/models/helpers/calendarDates';
import { Text } from '#/views/components/text/Text';
import { ACCESSIBILITY_VALID_HEIGHT } from '#/views/components/theme/accessibility';
import { darkGrey200, darkGrey300, darkGrey500 } from '#/views/components/theme/palette';
import { BirthdatePicker } from './BirthdatePicker';

type Props = {
  label: string;
  placeholder: string;
  date?: Date;
  /** Of the chosen date in the picker. */
  color?: string;
  /** For a dark ground: the colour of the texts and the border. */
  ink?: string;
  onPick: (date: Date) => void;
};

/** Looks like a labelled text field, and takes a day from the picker. */
export function BirthdateField({ placeholder, ink, ...picker }: Props) {
  const dateText = picker.date && toIsoDay(picker.date);
  return (
    <BirthdatePicker {...picker} dateText={dateText} style={styles.root}>
      <Text style={[styles.label, !!ink && { color: ink }]}>{picker.label}</Text>
      <View style={[styles.box, { borderColor: ink ?? darkGrey200 }]}>
        <Text style={[styles.value, { color: ink ?? (dateText ? darkGrey500 : darkGrey300) }]}>
          {dateText ?? placeholder}
        </Text>
      </View>
    </BirthdatePicker>
  );
}

const styles = StyleSheet.create({
  root: { width: '100%' },
  label: { paddingLeft: 10, fontSize: 12, lineHeight: 18, fontWeight: 'bold' },
  box: {
    height: ACCESSIBILITY_VALID_HEIGHT,
    justifyContent: 'center',
    paddingHorizontal: 10,
    borderWidth: 1,
    borderRadius: 7,
  },
  value: { fontSize: 16 },
});
