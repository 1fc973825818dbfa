/*
 * Lets a form's date be picked in a modal instead of typed. The field shows the formatted date in
 * a `SimpleFieldInput` that acts as a button. Pressing it mounts `DatePickerModal`, and confirming
 * closes the modal and passes the date to the owner.
 */
import dayjs from 'dayjs';
import { useState } from 'react';
import { useTranslation } from '#/i18n/useTranslation';
import { type DateValue, getFormattedDateForCurrentLocale } from '#/models/helpers/dates';
import { DatePickerModal } from '../date/DatePickerModal';
import type { OnFieldChange } from './fieldProps';
import { SimpleFieldInput, type SimpleFieldInputProps } from './SimpleFieldInput';

type Props = Omit<SimpleFieldInputProps, 'value' | 'onChange' | 'onPress'> & {
  value?: DateValue | null;
  onChange?: OnFieldChange<Date | null>;
  minDate?: DateValue;
  maxDate?: DateValue;
  dateFormat?: string;
  locale?: string;
};

/** Reports the chosen day at noon, which is the same day in nearly every time zone. */
export function SimpleFieldDate({ value, onChange, minDate, maxDate, dateFormat, locale, ...field }: Props) {
  const t = useTranslation();
  const [isPicking, setIsPicking] = useState(false);
  const date = toDate(value);

  const confirm = (chosen: Date) => {
    setIsPicking(false);
    // Only the hour is replaced: 23:40 on the 5th is reported as 12:40 on the 5th, local time.
    onChange?.(dayjs(chosen).hour(12).toDate());
  };

  // With `onPress` set, the input shows a button and no text entry, so its `onChange` can only
  // come from the clear button. That is why it always reports null here.
  return (
    <>
      <SimpleFieldInput
        {...field}
        placeholder={field.placeholder ?? t('global-user:fields.placeholders.date')}
        value={date && getFormattedDateForCurrentLocale({ date, format: dateFormat || 'YYYY-MM-DD', locale })}
        editable={false}
        onPress={() => setIsPicking(true)}
        onChange={() => onChange?.(null, false)}
      />
      {isPicking && (
        <DatePickerModal
          label={field.label}
          date={date ?? new Date()}
          minimumDate={toDate(minDate)}
          maximumDate={toDate(maxDate)}
          locale={locale}
          selectedColor={field.mainColor}
          onConfirm={confirm}
          onCancel={() => setIsPicking(false)}
        />
      )}
    </>
  );
}

/**
 * The empty check must come first, because dayjs reads undefined as the present moment. Unreadable
 * dates also become undefined, which leaves the field empty or the limit unset.
 */
const toDate = (value?: DateValue | null) => (value && dayjs(value).isValid() ? dayjs(value).toDate() : undefined);
