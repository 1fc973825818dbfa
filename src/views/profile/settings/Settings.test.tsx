import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { lastValueFrom } from 'rxjs';
import type { Design } from '#/models/design/design';
import { isUserLogged } from '#/models/user/selectors';
import { initI18n } from '#/services/language/initI18n';
import { FILE_UNZIPPED } from '#/store/ActionTypes';
import { REHYDRATE } from '#/store/rehydrate';
import type { AppStore } from '#/store/types';
import { finishDownloads, pathOnDisk } from '#test/offlineFiles';
import { disk, lockedFiles } from '#test/platform/fileSystem';
import { renderScreen, toasts } from '#test/renderScreen';
import { startSignedInApp } from '#test/testApp';
import { Settings } from './Settings';

const PATIENCE = { timeout: 20_000 };

async function open(design: Partial<Design> = {}, prepare?: (store: AppStore) => void) {
  const app = await startSignedInApp();
  await lastValueFrom(initI18n());
  const memberDesign = { ...app.store.getState().memberDesign, defaultDesign: design };
  app.store.dispatch({ type: REHYDRATE, payload: { memberDesign } });
  prepare?.(app.store);
  renderScreen('Settings', Settings);
  return app;
}

const press = (name: string | RegExp) => fireEvent.press(screen.getByRole('button', { name }));

function unpackTwoPackages(store: AppStore) {
  finishDownloads(store, [{ fileUrl: 'a' }, { fileUrl: 'b' }, { fileUrl: 'picture' }]);
  for (const url of 'ab') store.dispatch({ type: FILE_UNZIPPED, zipPath: `file://${pathOnDisk(url)}`, dir: `/${url}` });
}

it('stores the limit of the cache, and evicts, only when the slider is let go', async () => {
  const { store } = await open({ offlineCacheSize: 300 }, (store) =>
    finishDownloads(store, [
      { fileUrl: 'film', size: 200 },
      { fileUrl: 'picture', size: 50 },
    ]),
  );
  const slider = screen.getByLabelText('Maximum disk space for offline storage');
  expect(screen.getByText('300.0 MB')).toBeVisible();

  fireEvent(slider, 'valueChange', 20);
  expect(screen.getByText('20.0 MB')).toBeVisible();
  expect(store.getState().files.offlineCacheSize).toBeUndefined();

  fireEvent(slider, 'slidingComplete', 20);
  expect(store.getState().files.offlineCacheSize).toBe(20);
  await waitFor(() => expect(disk).not.toContain(pathOnDisk('film')));
});

it('says that the storage is cleared only once every package is gone', async () => {
  await open({}, unpackTwoPackages);
  async function clear() {
    press('Clear storage');
    await act(async () => press('Delete'));
  }

  lockedFiles.add(pathOnDisk('b'));
  await clear();
  await waitFor(() => expect(toasts).toEqual(['An error happened while deleting, please try again.']));

  lockedFiles.clear();
  await clear();
  await waitFor(() => expect(toasts.at(-1)).toBe('Offline storage successfully cleared.'));
  expect([...disk]).toEqual([pathOnDisk('picture')]);
  expect(screen.getByRole('button', { name: 'Clear storage' })).toBeDisabled();
});

it('lets nobody clear the storage of a shared device', async () => {
  await open({ devices: { type: 'mixed' } }, unpackTwoPackages);
  fireEvent(screen.getByLabelText('Activate shared device mode'), 'valueChange', true);
  expect(screen.queryByText('Offline storage')).toBeNull();
});

it('disables the account once, however often the button is pressed, and stays signed in after a failure', async () => {
  const { server, store } = await open({ isSelfAccountDisablingEnabled: true });
  server.trouble.on('/me/disable', { status: 500, times: 1 });
  press('Delete my account');
  await waitFor(() => expect(toasts).toEqual(['Something happened. Please try again.']), PATIENCE);
  expect(isUserLogged(store.getState())).toBe(true);

  press('Delete my account');
  press('Delete my account');
  await waitFor(() => expect(isUserLogged(store.getState())).toBe(false), PATIENCE);
  expect(toasts.slice(1)).toEqual(['Your account has been deleted.']);
  expect(server.trouble.requests.filter(({ path }) => path.endsWith('/me/disable'))).toHaveLength(2);
});
