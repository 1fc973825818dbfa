import { translate } from './translate';

const record = { title: 'base', title_i18n: [null, { lang: 'fr', value: 'un' }, { lang: 'it', value: '' }] };

it.each([
  [undefined, undefined, false, 'base'],
  ['FR', undefined, false, 'un'],
  ['it', 'fr', true, 'un'],
  ['it', undefined, true, 'base'],
  ['de', undefined, false, undefined],
])('a title in %s, else in %s (else as it is: %s) is %s', (lang, fallbackLang, defaultAsFallback, expected) => {
  expect(translate(record, 'title', lang, fallbackLang, defaultAsFallback) || undefined).toBe(expected);
});
