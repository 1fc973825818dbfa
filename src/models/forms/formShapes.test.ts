/*
 * Checks what is kept of a form field with odd data: the whole field goes if nobody could answer
 * it, otherwise just the odd part does. Each row gives the oddity, the properties and what should
 * be left, with undefined for a field that is dropped.
 */
import { admit, listOf } from '#/models/helpers/shapes';
import { isCompulsoryField, isFieldDefinition } from './formShapes';

const OPTIONS = [{ value: 'a', label: 'A' }];

test.each<[string, object | null, object | undefined]>([
  ['a label by language', { type: 'string', label: { en: 'Name' } }, undefined],
  ['choices that are a text', { type: 'enum', possibleValues: 'a' }, undefined],
  ['no choices', { type: 'enum-multi' }, undefined],
  ['an odd choice', { type: 'enum', possibleValues: [null, ...OPTIONS] }, { type: 'enum', possibleValues: OPTIONS }],
  ['choices that nobody needs', { type: 'string', possibleValues: '' }, { type: 'string', possibleValues: '' }],
  ['an odd description', { type: 'date', description: 5, minDate: {} }, { type: 'date' }],
  ['a null among its conditions', { type: 'email', displayConditions: [null] }, { type: 'email' }],
  ['nothing', null, undefined],
])('a field with %s costs no more than itself', (_, field, kept) => {
  // The good field travels along to show that an odd neighbour doesn't cost the whole list.
  const filtered = (shape: typeof isFieldDefinition, fields: unknown[]) => admit(listOf(shape), fields)?.value;
  const [good, odd] = [{ fieldDefinitionName: 'good', type: 'string' }, { fieldDefinitionName: 'odd' }];
  expect(filtered(isFieldDefinition, [good, field && { ...odd, ...field }])).toEqual(
    kept ? [good, { ...odd, ...kept }] : [good],
  );
});

test('the choices of a compulsory field may be bare texts', () => {
  const isGood = (values: unknown) => isCompulsoryField({ name: 'job', type: 'enum', values });
  // The shape is called directly here, so a list with a null choice fails; under `admit`, above,
  // only the null is dropped.
  expect([isGood(['adviser', { value: 'manager' }]), isGood([null]), isGood(5)]).toEqual([true, false, false]);
});
