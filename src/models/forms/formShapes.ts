/*
 * Shapes that decide whether a field of a form is usable. Both exported ones are built by
 * fieldWith and differ in the key of the name and in the key and form of the choices.
 */
import { dispensable, isDate } from '#/models/helpers/fieldShapes';
import { either, isText, listOf, optional, orLeftOut, recordWith, type Shape } from '#/models/helpers/shapes';
import { FieldType } from './fieldDefinition';

const isChoiceType = (type: unknown) => type === FieldType.ENUM || type === FieldType.ENUM_MULTI;

const isPossibleValue = recordWith({ label: optional(isText), description: orLeftOut(isText) });

/**
 * A label that is not a text costs the whole field, whereas an odd description or date is merely
 * left out.
 */
const DESCRIPTION = {
  label: optional(isText),
  ...dispensable(isText, ['description', 'placeholder', 'dateFormat']),
  ...dispensable(isDate, ['minDate', 'maxDate']),
  displayConditions: orLeftOut(listOf(recordWith({ targetFieldName: isText, values: optional(Array.isArray) }))),
};

/** Without a readable label or its choices, nobody could answer the field. */
const fieldWith = (name: string, choices: Readonly<Record<string, Shape>>) => {
  const fields = { [name]: isText, ...DESCRIPTION };
  // The second branch must refuse choice types, or an `enum` without choices would get in through
  // it.
  return either(
    recordWith({ ...fields, type: isChoiceType, ...choices }),
    recordWith({ ...fields, type: (type) => !isChoiceType(type) }),
  );
};

export const isFieldDefinition = fieldWith('fieldDefinitionName', { possibleValues: listOf(isPossibleValue) });

export const isCompulsoryField = fieldWith('name', { values: listOf(either(isText, isPossibleValue)) });
