import { stateWith } from '#test/catalogueFixtures';
import type { AppConfig } from './appCreationParams';
import { getWebAppAddress } from './webAppAddress';

test.each<[{ domain?: string; appFlavour?: string }, string]>([
  [{ domain: 'learn.dornel.example' }, 'https://learn.dornel.example'],
  [{ domain: 'httpd.dornel.example' }, 'https://httpd.dornel.example'],
  [{ domain: 'http://dornel.example' }, 'http://dornel.example'],
  [{ appFlavour: 'kelvora-kelvorabeta' }, 'beta'],
  [{ appFlavour: 'kelvora-tavrello' }, 'production'],
])('with %j the web app is at %s', ({ domain, appFlavour }, address) => {
  const webAppUrls = { production: 'production', alpha: 'alpha', beta: 'beta', releaseCandidate: 'rc' };
  const appConfig = { appFlavour, webAppUrls } as AppConfig;
  const memberConfig = { _id: 'c', _memberId: 'm', domain };
  expect(getWebAppAddress(stateWith({ appParams: { parameters: { appConfig, memberConfig } } }))).toBe(address);
});
