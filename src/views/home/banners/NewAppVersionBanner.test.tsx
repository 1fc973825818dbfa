/*
 * Checks that the update banner appears once the server announces a newer version, and that its
 * button opens the right store page. Each case starts with no banner, changes the server's config,
 * fetches it again and presses the button.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { Linking } from 'react-native';
import { lastValueFrom } from 'rxjs';
import { fetchConfig } from '#/services/config/actions';
import { saveAppParams } from '#/services/launch/actions';
import { INIT_APP_VERSION } from '#/store/ActionTypes';
import { configs } from '#dev-server/seed/config';
import { MEMBER_CONFIG_ID } from '#dev-server/seed/organisation';
import { renderWithStore } from '#test/renderWithStore';
import { configFor, startSignedInApp } from '#test/testApp';
import { NewAppVersionBanner } from './NewAppVersionBanner';

const storeUrls = { android: 'https://store.example/android', ios: 'https://store.example/ios' };

// The second case announces a version without a store page, so the address from the app's own
// config must be used.
test.each([
  ["the organisation's", 'https://store.example/dornel', 'https://store.example/dornel'],
  ["the build's", undefined, storeUrls.android],
])('a version that the server announces leads to %s store page', async (_, storeUrl, opened) => {
  const openURL = jest.spyOn(Linking, 'openURL').mockResolvedValue(true);
  const { store, server } = await startSignedInApp();
  store.dispatch(saveAppParams({ appConfig: { ...configFor(server), storeUrls }, overrides: {} }));
  // From 3.2.0 to 3.10.0 the parts must be compared as numbers: as text, 3.10.0 would sort before
  // 3.2.0.
  store.dispatch({ type: INIT_APP_VERSION, appVersion: '3.2.0' });
  renderWithStore(<NewAppVersionBanner />);
  expect(screen.queryByRole('button')).toBeNull();

  // Changes the server's record in place, so the app learns of it only through the fetch that
  // follows.
  Object.assign(configs(server.db).get(MEMBER_CONFIG_ID)!, {
    nativeAppsInfos: { android: { version: '3.10.0', storeUrl } },
  });
  // Waits for the fetch to complete inside act, so the banner has rendered before the press.
  await act(() => lastValueFrom(store.dispatch(fetchConfig())));
  fireEvent.press(screen.getByRole('button', { name: 'Update app now' }));
  expect(openURL).toHaveBeenLastCalledWith(opened);
});
