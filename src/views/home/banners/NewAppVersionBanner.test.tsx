import { act, fireEvent, screen } from '@testing-library/react-native';
import { Linking } from 'react-native';
import { lastValueFrom } from 'rxjs';
import { fetchAll } from '#/services/full-load/fetchAll';
import { configs } from '#dev-server/seed/config';
import { MEMBER_CONFIG_ID } from '#dev-server/seed/organisation';
import { renderWithStore } from '#test/renderWithStore';
import { startSignedInApp } from '#test/testApp';
import { NewAppVersionBanner } from './NewAppVersionBanner';

test.each([
  ["the organisation's", 'https://store.example/dornel', 'https://store.example/dornel'],
  ["the build's", undefined, 'https://kelvora.example/apps/android'],
])('a version that the server announces leads to %s store page', async (_, storeUrl, opened) => {
  const openURL = jest.spyOn(Linking, 'openURL').mockResolvedValue(true);
  const { store, server } = await startSignedInApp();
  renderWithStore(<NewAppVersionBanner />);
  expect(screen.queryByRole('button')).toBeNull();

  Object.assign(configs(server.db).get(MEMBER_CONFIG_ID)!, {
    nativeAppsInfos: { android: { version: '99.0.0', storeUrl } },
  });
  await act(() => lastValueFrom(store.dispatch(fetchAll())));
  fireEvent.press(screen.getByRole('button', { name: 'Update app now' }));
  expect(openURL).toHaveBeenLastCalledWith(opened);
});
