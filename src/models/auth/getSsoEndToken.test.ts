/*
 * Checks which addresses `getSsoEndToken` accepts as the end of a single sign-on. An empty text
 * means that the address matched but its token is empty, undefined that it did not match.
 */
import { getSsoEndToken } from './getSsoEndToken';

const APP = 'https://learn.example';

// A web app given as text matches with or without a slash before `?token=`, one in a list only as
// written. The domain must match from a dot on, so `evilplatform.example` is refused.
test.each([
  [`${APP}/?token=a%2Bb&x=1`, APP, 'a+b'],
  [`${APP}?token=`, APP, ''],
  [`${APP}/?x=1&token=abc`, APP, undefined],
  [`https://evil.example/${APP}/?token=abc`, APP, undefined],
  [`${APP}?token=abc`, ['https://other.example', APP], 'abc'],
  [`${APP}/?token=abc`, [APP], undefined],
  ['https://eu.platform.example/m/?token=abc', APP, 'abc'],
  ['https://platform.example?token=abc', undefined, 'abc'],
  ['https://evilplatform.example/?token=abc', APP, undefined],
  ['https://platform.example/step?token=abc', APP, undefined],
  ['no address', APP, undefined],
])('%s, for the web app %j, gives %j', (address, webAppUrl, token) => {
  expect(getSsoEndToken(address, webAppUrl, 'platform.example')).toBe(token);
});
