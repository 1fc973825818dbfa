import type { DateValue } from '#/models/helpers/dates';

export const FieldType = {
  STRING: 'string',
  NUMBER: 'number',
  DATE: 'date',
  BOOLEAN: 'boolean',
  ENUM: 'enum',
  ENUM_MULTI: 'enum-multi',
  EMAIL: 'email',
} as const;
export type FieldType = (typeof FieldType)[keyof typeof FieldType];

/** One field of a form that the server describes. */
export type IFieldDefinition = {
  /** The key of its value among the form's values. */
  readonly fieldDefinitionName: string;
  /** A field of another type is not shown, and keeps its value. */
  readonly type?: FieldType;
  readonly required?: boolean;
  readonly label?: string;
  readonly description?: string;
  readonly placeholder?: string;
  readonly readonly?: boolean;
  readonly defaultValue?: unknown;
  /** A date field starts this many milliseconds from now. */
  readonly defaultDateOffsetTime?: number;
  readonly displayConditions?: readonly DisplayCondition[];
  readonly possibleValues?: readonly PossibleValue[];
  readonly minDate?: DateValue;
  readonly maxDate?: DateValue;
  readonly dateFormat?: string;
};

/** Holds while the field that it names has one of `values`. */
export type DisplayCondition = { readonly targetFieldName: string; readonly values: readonly unknown[] };

export type PossibleValue = { readonly value: unknown; readonly label?: string; readonly description?: string };

/** By field name. A number is the text that was typed; a date is a `Date`, or the text that was stored. */
export type FormValues = Readonly<Record<string, unknown>>;

/** A message by field name. None means that the form is valid. */
export type FormErrors = Readonly<Record<string, string>>;
