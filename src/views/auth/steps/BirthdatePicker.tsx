import { type ReactNode, useState } from 'react';
import { View } from 'react-native';
import { getNextYearsDate } from '#/models/helpers/calendarDates';
import { getPreferedLocale } from '#/models/language/selectors';
import { useAppSelector } from '#/store/hooks';
import { Touchable, type TouchableProps } from '#/views/components/buttons/Touchable';
import { DatePickerModal } from '#/views/components/form/date/DatePickerModal';

type Props = Pick<TouchableProps, 'style' | 'testID'> & {
  label: string;
  date?: Date;
  /** The date as `children` show it. */
  dateText?: string;
  color?: string;
  onPick: (date: Date) => void;
  /** Only shown: the whole is one button. */
  children: ReactNode;
};

/** A field that opens the date picker. Until a day is chosen, the wheels start eighteen years back. */
export function BirthdatePicker({ label, date, dateText, color, onPick, children, ...touchable }: Props) {
  const locale = useAppSelector(getPreferedLocale);
  const [isOpen, setIsOpen] = useState(false);
  const confirm = (picked: Date) => {
    setIsOpen(false);
    onPick(picked);
  };
  return (
    <>
      <Touchable {...touchable} aria-label={dateText ? `${label}, ${dateText}` : label} onPress={() => setIsOpen(true)}>
        <View aria-hidden>{children}</View>
      </Touchable>
      {isOpen && (
        <DatePickerModal
          mode="birthdate"
          label={label}
          date={date ?? getNextYearsDate(-18)}
          locale={locale}
          selectedColor={color}
          onConfirm={confirm}
          onCancel={() => setIsOpen(false)}
        />
      )}
    </>
  );
}
