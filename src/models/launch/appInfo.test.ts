import { stateWith } from '#test/catalogueFixtures';
import { isNewVersionAvailable } from './appInfo';

test.each([
  ['3.2.0', '3.10.0', true],
  ['3.2', '3.2.1', true],
  ['3.2.0', '3.2.0', false],
  ['4.0.0', '3.10.5', false],
  ['3.2.0', undefined, false],
])('with %s installed and %s announced', (appVersion, version, isNewer) => {
  const state = stateWith({
    appContext: { appVersion, appsInfos: { android: { version }, ios: { version: '99.0.0' } } },
  });
  expect(isNewVersionAvailable(state, 'android')).toBe(isNewer);
});
