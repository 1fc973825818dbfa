/*
 * Chooses the control that fits a field's type and turns the form's untyped value into what that
 * control takes. The props shared by all controls are gathered first, then those that text and
 * date fields need on top. The `switch` picks the control and adds what is particular to its type.
 */
import type { StyleProp, ViewStyle } from 'react-native';
import { FieldType, type IFieldDefinition } from '#/models/forms/fieldDefinition';
import type { OnFieldChange } from './fields/fieldProps';
import { SimpleFieldBoolean } from './fields/SimpleFieldBoolean';
import { SimpleFieldDate } from './fields/SimpleFieldDate';
import { SimpleFieldEnum } from './fields/SimpleFieldEnum';
import { SimpleFieldEmail, SimpleFieldNumber, SimpleFieldText } from './fields/textFields';

export type FieldOptions = {
  locale?: string;
  mainColor?: string;
  isLarge?: boolean;
  disableClear?: boolean;
  fieldContainerStyle?: StyleProp<ViewStyle>;
};

type Props = FieldOptions & {
  field: IFieldDefinition;
  value: unknown;
  error?: string;
  onChange: OnFieldChange<unknown>;
  onBlur?: () => void;
};

/** The control for a field's type. A definition comes from the server: only what is named here reaches the control. */
export function SimpleFormField({ field, value, error, onChange, onBlur, ...options }: Props) {
  const { label, description, readonly, placeholder } = field;
  const control = { label, description, readonly, error, onChange, containerStyle: options.fieldContainerStyle };
  // A required field cannot be cleared, whatever `disableClear` says.
  const clearable = !options.disableClear && !field.required;
  // Boolean and enum controls go without these, so they do not ask for validation through
  // `onBlur`.
  const boxed = { ...control, placeholder, clearable, onBlur, mainColor: options.mainColor };
  // Zero becomes "0" rather than an empty field, while `null` and `undefined` both become `null`.
  const text = value === null || value === undefined ? null : String(value);

  switch (field.type) {
    case FieldType.STRING:
      return <SimpleFieldText {...boxed} value={text} />;
    case FieldType.EMAIL:
      return <SimpleFieldEmail {...boxed} value={text} />;
    case FieldType.NUMBER:
      return <SimpleFieldNumber {...boxed} value={text} />;
    case FieldType.DATE:
      return (
        <SimpleFieldDate
          {...boxed}
          value={value instanceof Date || typeof value === 'number' ? value : text}
          locale={options.locale}
          minDate={field.minDate}
          maxDate={field.maxDate}
          dateFormat={field.dateFormat}
        />
      );
    // Only a real `true` ticks it: `null`, 1 and the text "true" all show as not ticked.
    case FieldType.BOOLEAN:
      return <SimpleFieldBoolean {...control} value={value === true} />;
    case FieldType.ENUM:
    case FieldType.ENUM_MULTI:
      return (
        <SimpleFieldEnum
          {...control}
          value={value}
          possibleValues={field.possibleValues}
          isMulti={field.type === FieldType.ENUM_MULTI}
          isLarge={options.isLarge}
        />
      );
    // An unknown type draws nothing and does not throw, so the rest of the form still works.
    default:
      return null;
  }
}
