/*
 * Turns the compulsory fields of the onboarding form into field definitions and checks the answers
 * to them. The validation skips fields that don't show, lets findFault choose a text key for the
 * first fault of each remaining field, and returns the translated messages by field name.
 */
import dayjs from 'dayjs';
import customParseFormat from 'dayjs/plugin/customParseFormat';
import type { TextKey, Translate } from '#/i18n/translate';
import { isValidEmail } from '#/models/auth/isValidEmail';
import type { CompulsoryField } from '#/models/design/memberConfig';
import { memo } from '#/models/helpers/memo';
import { isRecord, isText } from '#/models/helpers/shapes';
import {
  type DisplayCondition,
  FieldType,
  type FormErrors,
  type FormValues,
  type IFieldDefinition,
} from './fieldDefinition';
import { isFieldShown } from './formValues';

// Without this plugin dayjs ignores the format and the strict flag that isDate passes.
dayjs.extend(customParseFormat);

/**
 * A bare text among the choices serves as both value and label: 'adviser' becomes { value:
 * 'adviser', label: 'adviser' }.
 */
export const toFormFields = memo((fields: readonly CompulsoryField[]): readonly IFieldDefinition[] =>
  fields.map(({ name, label, description, type, userInput, values, displayConditions }) => ({
    fieldDefinitionName: name,
    label,
    description,
    type,
    defaultValue: userInput,
    displayConditions: displayConditions?.filter(isCondition),
    possibleValues: values?.map((value) => (isText(value) ? { value, label: value } : value)),
    readonly: false,
    required: true,
  })),
);

export function validateOnboardingValues(
  fields: readonly IFieldDefinition[],
  values: FormValues,
  t: Translate,
): FormErrors {
  return Object.fromEntries(
    fields.flatMap((field) => {
      const fault = isFieldShown(field, values) && findFault(field, values[field.fieldDefinitionName]);
      return fault ? [[field.fieldDefinitionName, t(fault)]] : [];
    }),
  );
}

/** A yes/no field wants yes. */
function findFault({ type }: IFieldDefinition, value: unknown): TextKey | undefined {
  // Emptiness is checked first, so an empty e-mail is reported as missing and not as badly
  // written.
  if (!value || (Array.isArray(value) && value.length === 0)) return 'global-user:team.form.required';
  if (type === FieldType.EMAIL && !isValidEmail(String(value))) return 'global-user:team.form.wrongEmailFormat';
  // Digits only: a sign, a decimal point or a blank is refused, so '1.5' fails.
  if (type === FieldType.NUMBER && !/^\d+$/.test(String(value))) return 'global-user:team.form.wrongNumberFormat';
  if (type === FieldType.DATE && !isDate(value)) return 'global-user:team.form.wrongDateFormat';
  return undefined;
}

/** The picker gives a `Date`, and the server gives an earlier answer back in its JSON form. */
function isDate(value: unknown) {
  // Other texts must match the local date format strictly, so 'tomorrow' fails on the next line.
  if (!isText(value) || /^\d{4}-\d\d-\d\dT/.test(value)) return dayjs(value as Date).isValid();
  return dayjs(value, 'L', true).isValid();
}

/**
 * `values` may be missing here: matchDisplayCondition then finds no match, and the field stays
 * hidden.
 */
const isCondition = (value: unknown): value is DisplayCondition => isRecord(value) && isText(value.targetFieldName);
