/*
 * Checks which fault is reported for an answer of each type, and that fields which don't show
 * report none. Each field passes through toFormFields first, which makes it required.
 */
import type { Translate } from '#/i18n/translate';
import type { CompulsoryField } from '#/models/design/memberConfig';
import { toFormFields, validateOnboardingValues } from './onboardingForm';

/**
 * Gives the last part of the key, so 'global-user:team.form.required' reads 'required'.
 */
const lastWord = ((key: string) => key.split('.').at(-1)) as Translate;

const faultOf = (field: Omit<CompulsoryField, 'name'>, answer: unknown) =>
  validateOnboardingValues(toFormFields([{ name: 'answer', ...field }]), { answer, job: 'adviser' }, lastWord).answer;

// '007' passes because a number needs only digits, and '-3' fails on its sign.
test.each<[CompulsoryField['type'], unknown, string | undefined]>([
  ['string', '', 'required'],
  ['boolean', false, 'required'],
  ['enum-multi', [], 'required'],
  ['email', 'maya@', 'wrongEmailFormat'],
  ['number', '-3', 'wrongNumberFormat'],
  ['number', '007', undefined],
  ['date', 'tomorrow', 'wrongDateFormat'],
  ['date', new Date(), undefined],
  ['date', '1990-05-17T10:00:00.000Z', undefined],
])('a %s field with %j: %s', (type, answer, fault) => expect(faultOf({ type }, answer)).toBe(fault));

// The second check uses a type without a control: it never shows, so its null answer is no fault.
test('a field is checked only while it shows', () => {
  const shownTo = (job: string) => ({
    type: 'string' as const,
    displayConditions: [{ targetFieldName: 'job', values: [job] }],
  });
  expect([faultOf(shownTo('manager'), null), faultOf(shownTo('adviser'), null)]).toEqual([undefined, 'required']);
  expect(faultOf({ type: 'signature' as 'string' }, null)).toBeUndefined();
});
