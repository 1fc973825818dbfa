export type DatePickerProps = {
  /** What is being chosen: the picker's title. */
  label?: string;
  /** Where the wheels start. Its time of day is kept. */
  date: Date;
  minimumDate?: Date;
  maximumDate?: Date;
  locale?: string;
  /** In a browser, a birth date's years end with this one. */
  mode?: 'date' | 'birthdate';
  /** The colour of the chosen date, in a browser. */
  selectedColor?: string;
  onConfirm: (date: Date) => void;
  onCancel: () => void;
};

export type DateWheelsProps = Omit<DatePickerProps, 'label' | 'onConfirm' | 'onCancel'> & {
  onChange: (date: Date) => void;
};

export function clampDate(
  date: Date,
  { minimumDate, maximumDate }: Pick<DatePickerProps, 'minimumDate' | 'maximumDate'>,
) {
  if (minimumDate && date < minimumDate) return minimumDate;
  return maximumDate && date > maximumDate ? maximumDate : date;
}
