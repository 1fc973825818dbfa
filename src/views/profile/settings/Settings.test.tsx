import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { lastValueFrom } from 'rxjs';
import { mustPickParentMember } from '#/models/app-context/selectors';
import type { Design } from '#/models/design/design';
import type { MemberConfig } from '#/models/design/memberConfig';
import { isUserLogged } from '#/models/user/selectors';
import { changeParentMember } from '#/services/app-context/organisation';
import { markBadgeAsRead } from '#/services/badges/actions';
import { initI18n } from '#/services/language/initI18n';
import { syncTempData } from '#/services/sync/synchronisation';
import {
  FETCH_ALL_DESIGNS,
  FETCH_USER_CONFIG,
  FETCH_USER_PROFILE,
  FILE_UNZIPPED,
  OVERRIDE_DEFAULT_DESIGN,
} from '#/store/ActionTypes';
import { resolve } from '#/store/requestActions';
import type { AppStore } from '#/store/types';
import { finishDownloads, pathOnDisk } from '#test/offlineFiles';
import { disk, lockedFiles } from '#test/platform/fileSystem';
import { renderScreen, toasts } from '#test/renderScreen';
import { startSignedInApp } from '#test/testApp';
import { Settings } from './Settings';

async function open(design: Partial<Design> = {}, prepare?: (store: AppStore) => void) {
  const app = await startSignedInApp();
  await lastValueFrom(initI18n());
  app.store.dispatch({ type: OVERRIDE_DEFAULT_DESIGN, overrideDesign: design });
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

  const touch = { nativeEvent: { pageX: 12.3, locationX: 12.3 } };
  fireEvent(slider, 'layout', { nativeEvent: { layout: { width: 250, height: 44 } } });
  fireEvent(slider, 'responderGrant', touch);
  expect(screen.getByText('20.0 MB')).toBeVisible();
  expect(store.getState().files.offlineCacheSize).toBeUndefined();

  fireEvent(slider, 'responderRelease', touch);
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

it('disables the account once, after a question, and stays signed in after a failure', async () => {
  const { server, store } = await open({ isSelfAccountDisablingEnabled: true });
  server.trouble.on('/me/disable', { status: 500, times: 1 });
  press('Delete my account');
  press('Delete');
  await waitFor(() => expect(toasts).toEqual(['Something happened. Please try again.']));
  expect(isUserLogged(store.getState())).toBe(true);

  await waitFor(() => press('Delete my account'));
  press('Delete');
  press('Delete');
  await waitFor(() => expect(isUserLogged(store.getState())).toBe(false));
  expect(toasts.slice(1)).toEqual(['Your account has been deleted.']);
  expect(server.trouble.requests.filter(({ path }) => path.endsWith('/me/disable'))).toHaveLength(2);
});

it('warns who would never get back to an anonymous account', async () => {
  const { store } = await open({}, ({ dispatch, getState }) => {
    const nameless = { ...getState().userProfile, email: undefined, login: undefined, alias: undefined };
    dispatch({ type: resolve(FETCH_USER_PROFILE), payload: nameless });
  });
  expect(screen.queryByText(/Logged in as/)).toBeNull();

  press('Log out');
  await screen.findByText(/you can never come back/);
  expect(isUserLogged(store.getState())).toBe(true);
  fireEvent.press(screen.getAllByRole('button', { name: 'Log out' }).at(-1)!);
  await waitFor(() => expect(isUserLogged(store.getState())).toBe(false));
});

it('names the organisation to a user of several, and lets them pick again', async () => {
  const { store } = await open();
  const dornel = { _id: 'dornel', _memberId: 'first', companyName: 'Dornel' };
  const depot = { _id: 'depot', _memberId: 'second', companyName: 'The depot' };
  const belongTo = (...allConfigs: MemberConfig[]) =>
    act(() => {
      store.dispatch({ type: resolve(FETCH_USER_CONFIG), payload: { allConfigs } });
      store.dispatch({ type: resolve(FETCH_ALL_DESIGNS), payload: { allConfigs } });
    });

  belongTo(dornel);
  expect(screen.queryByText('Change your theme')).toBeNull();

  belongTo(dornel, depot);
  act(() => store.dispatch(changeParentMember(depot)));
  expect(mustPickParentMember(store.getState())).toBe(false);
  press('Change your theme, The depot');
  expect(mustPickParentMember(store.getState())).toBe(true);
});

describe('the last error of the synchronisation', () => {
  afterEach(() => delete process.env.EXPO_PUBLIC_TESTER_EMAIL_DOMAINS);

  it.each([
    ['shows to a tester, without what the answer repeats', 'dornel.example', ['{"status":422,"code":17}-HTTP 422']],
    ['shows to nobody else', 'testers.example', []],
  ])('%s', async (_, testers, lines) => {
    process.env.EXPO_PUBLIC_TESTER_EMAIL_DOMAINS = testers;
    const { server, store } = await startSignedInApp();
    server.trouble.decide(({ headers }) => ({
      status: 422,
      body: { code: 17, message: headers.authorization, headers },
    }));
    store.dispatch(markBadgeAsRead('badge'));
    await lastValueFrom(store.dispatch(syncTempData()), { defaultValue: null });

    renderScreen('Settings', Settings);
    expect(screen.queryAllByText(/422|Bearer/).flatMap(({ children }) => children)).toEqual(lines);
  });
});
