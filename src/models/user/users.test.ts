import {
  forumName,
  getUserDisplayName,
  getUserIdentifier,
  getUserInformations,
  getUserName,
  isUserSSO,
} from './displayNames';
import { getUserDisplayName as getOwnName } from './selectors';
import { getGroupByQueryParams } from './timeSpent';
import { getDaysBeforeDeactivation, getDeactivationWarningColor, isDebugUser } from './userRules';

const SAML_LOGIN = `saml-${'a'.repeat(24)}-j-doe`;

afterEach(() => {
  delete process.env.EXPO_PUBLIC_SSO_LOGIN_DOMAIN;
  delete process.env.EXPO_PUBLIC_TESTER_EMAIL_DOMAINS;
});

it.each([
  [{ firstname: ' Ada ', alias: 'A' }, 'Ada', 'Ada'],
  [{ displayName: 'Ada L.', login: 'ada', alias: 'A' }, 'Ada L.', 'Ada L.'],
  [{ displayName: 'ADA', login: 'ada', alias: ' A ' }, 'A', 'A'],
  [{ email: 'alpha..BETA@dornel.example' }, 'alpha..BETA', 'Alpha Beta'],
  [{ email: '@dornel.example', login: 'ada' }, '@dornel.example', 'ada'],
  [{ login: SAML_LOGIN }, SAML_LOGIN, '[SSO] j-doe'],
  [{ login: 'saml-short' }, 'saml-short', '[SSO] saml-short'],
])('calls %j "%s" to their face and "%s" in a list', (user, own, listed) => {
  expect([getOwnName(user), getUserDisplayName(user)]).toEqual([own, listed]);
});

it('does not repeat the name in the line below it', () => {
  expect(getUserInformations({ displayName: 'Ada L.', alias: 'A', login: 'ada' })).toBe('A - ada');
  expect(getUserInformations({ login: SAML_LOGIN })).toBeUndefined();
});

it('never shows the domain of an address as part of a name', () => {
  expect(getUserName({ userName: 'a@b@dornel.example' })).toBe('a@b');
  expect(getUserName({ userName: '@ada' })).toBe('@ada');
  expect(getUserIdentifier({ login: 'ada@dornel.example' })).toBe('ada');
  expect([{ email: 'ada@dornel.example' }, { firstName: 'Ada' }, {}].map(forumName)).toEqual(['ada', 'Ada', 'Anonyme']);
});

it('knows single-sign-on logins by their domain only where one is set', () => {
  const user = { login: 'ada@sso.example' };
  expect(isUserSSO(user)).toBe(false);
  process.env.EXPO_PUBLIC_SSO_LOGIN_DOMAIN = '@sso.example';
  expect(getUserDisplayName(user)).toBe('[SSO] ada');
});

it.each([
  ['qa.example, dev.example', 'ada@dev.example', true],
  ['qa.example', 'ada@qa.example.evil.example', false],
  ['qa.example', 'ada@notqa.example', false],
  ['qa.example,', 'ada@', false],
  ['', 'ada@dornel.example', false],
])('with the tester domains "%s", takes %s for a tester: %p', (domains, email, expected) => {
  process.env.EXPO_PUBLIC_TESTER_EMAIL_DOMAINS = domains;
  expect(isDebugUser({ email })).toBe(expected);
});

it.each([
  [10, 0, '#e63d11'],
  [12, 2, '#e63d11'],
  [17, 7, '#f9ad31'],
  [18, 8, undefined],
])('on 10 January, counts a deactivation on the %ith as %i days away', (day, days, color) => {
  const now = new Date(2026, 0, 10, 23).getTime();
  const user = { dataForMember: { deactivationDate: new Date(2026, 0, day, 8, 30).toISOString() } };
  expect([getDaysBeforeDeactivation(user, now), getDeactivationWarningColor(user, now)]).toEqual([days, color]);
});

it.each([
  [10, 'days'],
  [11, 'weeks'],
  [70, 'weeks'],
  [71, 'months'],
])('groups the time of %i days by %s', (dayCount, grouping) => {
  expect(getGroupByQueryParams(new Date(2026, 0, 1), new Date(2026, 0, dayCount))).toBe(grouping);
});
