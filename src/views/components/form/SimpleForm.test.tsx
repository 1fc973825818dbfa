/*
 * Checks a whole `SimpleForm` through what a user can see and press, and then the two functions
 * that give a form its starting values and its missing fields. `show` prepares the store, renders
 * the form and returns the submit mock, whose recorded calls tell what was sent. The messages are
 * made from the result of `findMissingFields`, so a missing `name` reads "No name".
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';
import type { FormValues, IFieldDefinition } from '#/models/forms/fieldDefinition';
import { findMissingFields, getInitialValues } from '#/models/forms/formValues';
import { initStore } from '#/store/initStore';
import { confirmDate } from '#test/platform/datePicker';
import { renderWithStore } from '#test/renderWithStore';
import { said } from '#test/said';
import { SimpleForm } from './SimpleForm';

const choices = (...values: string[]) => values.map((value) => ({ value, label: value }));

/**
 * `since` shows only once `ranges` holds `outdoor`, whereas `name` is required from the start.
 */
const FIELDS: IFieldDefinition[] = [
  { fieldDefinitionName: 'name', type: 'string', label: 'name', required: true },
  { fieldDefinitionName: 'note', type: 'string', label: 'note' },
  { fieldDefinitionName: 'ranges', type: 'enum-multi', possibleValues: choices('home', 'outdoor') },
  {
    fieldDefinitionName: 'since',
    type: 'date',
    label: 'since',
    required: true,
    displayConditions: [{ targetFieldName: 'ranges', values: ['outdoor'] }],
  },
];

function show(fields = FIELDS, initialValues?: FormValues) {
  const onSubmit = jest.fn();
  const validate = (values: FormValues) =>
    Object.fromEntries(findMissingFields(fields, values).map((name) => [name, `No ${name}`]));
  initStore();
  renderWithStore(<SimpleForm {...{ fields, initialValues, validate, onSubmit }} />);
  return onSubmit;
}

/**
 * `getByRole` throws when no button or more than one fits, so a press also proves that the button
 * is there.
 */
const button = (name: string | RegExp) => screen.getByRole('button', { name });
const press = (name: string | RegExp) => fireEvent.press(button(name));

it('shows every error from the first change on, and submits once, with the values of hidden fields', () => {
  const onSubmit = show();
  expect(screen.queryByText('Since')).toBeNull();

  press('Home');
  press('Outdoor');
  // `name` has not been touched, yet its error shows too.
  expect([screen.getByText('No name'), screen.getByText('No since')]).toHaveLength(2);
  expect(button('Validate')).toBeDisabled();

  fireEvent.changeText(screen.getByLabelText('name'), 'Ada');
  press('since');
  act(() => confirmDate(new Date(2030, 4, 6, 23, 15)));
  expect(button('since, 2030-05-06')).toBeVisible();

  // This second press takes `outdoor` away again, which hides `since` but must leave its value.
  press('Outdoor');
  press('Validate');
  press('Validate');
  // While it is being sent.
  expect(screen.queryByRole('button', { name: 'Home' })).toBeNull();
  // The picker confirmed 23:15, and the form hands over 12:15 on the same day. `note` was never
  // touched and is `null`.
  const values = { name: 'Ada', note: null, ranges: ['home'], since: new Date(2030, 4, 6, 12, 15) };
  // One inner list means one call, though the button was pressed twice.
  expect(onSubmit.mock.calls).toEqual([[values, expect.anything()]]);
});

it('says an error that appears', async () => {
  show();
  press('Home');
  await waitFor(() => expect(said()).toEqual(['No name']));
});

it('validates at Enter, and shows the focus until it is gone', () => {
  show();
  const field = screen.getByLabelText('name');
  // Climbs from the field to the element that carries the focus outline. The three steps follow
  // the nesting of the field's markup, so a wrapper added in between breaks this.
  const ring = () => StyleSheet.flatten(field.parent?.parent?.parent?.props.style)?.outlineWidth;
  fireEvent(field, 'focus');
  fireEvent(field, 'submitEditing');
  expect([screen.queryAllByText('No name').length, ring()]).toEqual([1, 2]);
  fireEvent(field, 'blur');
  expect(ring()).toBeUndefined();
});

it('clears an optional field only, without validating', () => {
  show(FIELDS, { name: '', note: 'Left-handed' });
  press('Clear note');
  expect(screen.getByLabelText('note')).toHaveDisplayValue('');
  expect(screen.queryByText('No name')).toBeNull();

  // `name` now has text but is required, and `note` is empty, so neither offers to be cleared.
  fireEvent.changeText(screen.getByLabelText('name'), 'Ada');
  expect(screen.queryByRole('button', { name: /Clear/ })).toBeNull();
});

it('lets a definition say no more than it may, and passes over a type that it does not know', () => {
  const odd = [
    { fieldDefinitionName: 'name', type: 'string', label: 'name', value: 'Forced', secureTextEntry: true },
    { fieldDefinitionName: 'colour', type: 'palette', label: 'colour' },
  ];
  const onSubmit = show(odd as IFieldDefinition[], { name: 'Ada', colour: 'teal' });
  expect(screen.getByLabelText('name')).toHaveDisplayValue('Ada');
  expect(screen.getByLabelText('name')).not.toHaveProp('secureTextEntry');
  press('Validate');
  // The field of unknown type draws no control, but its value is still submitted.
  expect(onSubmit.mock.calls[0][0]).toEqual({ name: 'Ada', colour: 'teal' });
});

// The current time is 5000 here. An offset of 0 counts as given and beats `defaultValue`; one of
// 1000 gives 5000 + 1000 = 6000. A string field ignores the offset.
it.each([
  [{ type: 'date', defaultDateOffsetTime: 0, defaultValue: '2020-01-01' }, new Date(5000)],
  [{ type: 'date', defaultDateOffsetTime: 1000 }, new Date(6000)],
  [{ type: 'string', defaultDateOffsetTime: 1000, defaultValue: 'a' }, 'a'],
  [{ type: 'boolean', defaultValue: false }, null],
] as const)('starts %j at %j', (field, expected) => {
  expect(getInitialValues([{ fieldDefinitionName: 'x', ...field }], 5000)).toEqual({ x: expected });
});

// Zero counts as an answer; `false`, an empty list and an empty string do not.
it.each([
  [0, []],
  ['0', []],
  [['a'], []],
  [[], ['x']],
  [false, ['x']],
  ['', ['x']],
  [null, ['x']],
])('with %j in a required field, misses %j', (value, missing) => {
  expect(findMissingFields([{ fieldDefinitionName: 'x', type: 'string', required: true }], { x: value })).toEqual(
    missing,
  );
});
