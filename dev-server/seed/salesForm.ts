/*
 * Describes a form as data, one entry for each field. `displayConditions` tie a field to the value
 * of another: the last day belongs to a seasonal contract, the question on wiring to the outdoor
 * range. Their `targetFieldName` and `values` repeat a field's name and one of its
 * `possibleValues` as plain strings, so rename both together.
 */
import type { IFieldDefinition } from '#/models/forms/fieldDefinition';

/**
 * In milliseconds, as is the offset built from it: 90 days make 7,776,000,000, the default for the
 * last day.
 */
const DAY_MS = 24 * 60 * 60 * 1000;

/** What a manager fills in for a new member of the sales team. */
export const SALES_FORM: readonly IFieldDefinition[] = [
  { fieldDefinitionName: 'firstname', type: 'string', label: 'first name', required: true },
  { fieldDefinitionName: 'lastname', type: 'string', label: 'last name', required: true },
  { fieldDefinitionName: 'email', type: 'email', label: 'e-mail address', required: true },
  {
    fieldDefinitionName: 'contract',
    type: 'enum',
    label: 'contract',
    required: true,
    defaultValue: 'permanent',
    possibleValues: [
      { value: 'permanent', label: 'permanent', description: 'the account stays open' },
      { value: 'seasonal', label: 'seasonal', description: 'the account closes with the contract' },
    ],
  },
  {
    fieldDefinitionName: 'deactivationDate',
    type: 'date',
    label: 'last day',
    required: true,
    dateFormat: 'D MMMM YYYY',
    defaultDateOffsetTime: 90 * DAY_MS,
    displayConditions: [{ targetFieldName: 'contract', values: ['seasonal'] }],
  },
  {
    fieldDefinitionName: 'ranges',
    type: 'enum-multi',
    label: 'ranges sold',
    possibleValues: [
      { value: 'home', label: 'home' },
      { value: 'office', label: 'office' },
      { value: 'outdoor', label: 'outdoor' },
    ],
  },
  {
    fieldDefinitionName: 'isCertified',
    type: 'boolean',
    label: 'may advise on outdoor wiring',
    displayConditions: [{ targetFieldName: 'ranges', values: ['outdoor'] }],
  },
  { fieldDefinitionName: 'experience', type: 'number', label: 'years of experience', description: 'in any shop' },
];
