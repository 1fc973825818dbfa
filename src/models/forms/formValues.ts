import { type DisplayCondition, FieldType, type FormValues, type IFieldDefinition } from './fieldDefinition';

export const getInitialValues = (fields: readonly IFieldDefinition[], now = Date.now()): FormValues =>
  Object.fromEntries(fields.map((field) => [field.fieldDefinitionName, getDefaultValue(field, now)]));

/** A field of an unknown type has no control. */
export const isFieldShown = ({ type, displayConditions }: IFieldDefinition, values: FormValues) =>
  FIELD_TYPES.includes(type) && matchDisplayCondition({ displayConditions: displayConditions ?? [], values });

const FIELD_TYPES: readonly unknown[] = Object.values(FieldType);

/** Whether every condition holds. Of a list of choices, one is enough. */
export function matchDisplayCondition(form: { displayConditions: readonly DisplayCondition[]; values: FormValues }) {
  return form.displayConditions.every(({ targetFieldName, values }) =>
    [form.values[targetFieldName]].flat().some((value) => values?.includes(value)),
  );
}

/** The names of the required fields that show and have no value. */
export const findMissingFields = (fields: readonly IFieldDefinition[], values: FormValues) =>
  fields
    .filter((field) => field.required && isFieldShown(field, values) && !isFilled(values[field.fieldDefinitionName]))
    .map((field) => field.fieldDefinitionName);

/** What satisfies a required field: the number 0 does; an emptied list and an unticked box don't. */
const isFilled = (value: unknown) => (Array.isArray(value) ? value.length > 0 : value === 0 || Boolean(value));

function getDefaultValue({ type, defaultDateOffsetTime: offset, defaultValue }: IFieldDefinition, now: number) {
  if (type === FieldType.DATE && Number.isFinite(offset)) return new Date(now + Number(offset));
  return defaultValue || null;
}
