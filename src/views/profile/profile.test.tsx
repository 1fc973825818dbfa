/*
 * Tests the profile page and its time spent block against a local server, from a press or a change
 * of params to what is on screen, in the store or in the server's data. server.trouble replaces
 * chosen answers with failures, delays or other bodies. Checks that something is absent come after
 * a wait for something present, as they would pass too easily on a page not yet filled. The
 * closing table tests the chart's axis without rendering.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import dayjs from 'dayjs';
import { lastValueFrom } from 'rxjs';
import { translate } from '#/i18n/translate';
import { formatDuration } from '#/models/helpers/formatDuration';
import { getAxisTop } from '#/models/user/timeSpentChart';
import { setParams } from '#/navigation/navigationService';
import { fetchAllDesigns } from '#/services/config/actions';
import { initI18n } from '#/services/language/initI18n';
import { resetRefreshCacheKeys } from '#/services/request/throttles';
import { changeProfileUserStatsFilters } from '#/services/user/actions';
import { activities } from '#dev-server/seed/activities';
import { DEMO_USER_ID, userIdOf, users } from '#dev-server/seed/users';
import { confirmDate } from '#test/platform/datePicker';
import { disk } from '#test/platform/fileSystem';
import { devicePictures } from '#test/platform/imagePicker';
import { devicePermissions } from '#test/platform/permissions';
import { renderScreen, toasts } from '#test/renderScreen';
import { startSignedInApp } from '#test/testApp';
import { UserProfileRoot } from './page/UserProfileRoot';
import { UserProfileTimeSpentStats } from './time-spent/UserProfileTimeSpentStats';

const MINUTE = 60_000;

/**
 * Texts and designs are awaited before a test renders, so the English names it searches for are
 * there from the first render.
 */
async function start() {
  const app = await startSignedInApp();
  resetRefreshCacheKeys();
  await lastValueFrom(initI18n());
  await lastValueFrom(app.store.dispatch(fetchAllDesigns()));
  return app;
}

/**
 * The find queries wait and reject when nothing turns up, so awaiting see is an assertion in
 * itself.
 */
const see = (text: string | RegExp) => screen.findByText(text);
const press = async (name: string) => fireEvent.press(await screen.findByRole('button', { name }));

it('refuses one profile, not the next, and keeps what came beside a failure', async () => {
  const { server } = await start();
  // One refused part out of eight is enough to close the whole page.
  server.trouble.on(`${userIdOf('hugo')}/badges`, { status: 403 });
  server.trouble.on(`${userIdOf('priya')}/tips`, { status: 500 });
  const stats = { nbrOfPoints: 2260, nbrOfActiveDays: null };
  // The delay of 200 ms is there to bring these figures in after the tips have failed. They show
  // only if that failure has not cancelled the request.
  server.trouble.on(`${userIdOf('priya')}/stats/progress`, { delayMs: 200, status: 200, body: stats });
  renderScreen('UserProfile', UserProfileRoot, { profileId: userIdOf('hugo') });
  await see(/You don't have access/);

  // The params change on the mounted screen, so the refusal of the first profile has to go without
  // a new render call.
  act(() => setParams({ profileId: userIdOf('priya') }));
  await see('Priya Nair');
  await see('2 260');
  // The null sent for active days must leave its figure out rather than show an empty or zero one.
  expect(screen.queryByText('Days of activity')).toBeNull();
  expect(screen.queryByText('Learning time spent')).toBeNull();
  expect(screen.queryByRole('button', { name: 'Change my profile picture' })).toBeNull();
});

it("uploads a device's photo, and saves nothing when the storage refuses it", async () => {
  const { server } = await start();
  const savedPicture = () => users(server.db).get(DEMO_USER_ID)?.fields?.thumbnail_url;
  disk.add('/cache/photo.jpg');
  devicePictures.camera = { path: 'file:///cache/photo.jpg' };
  renderScreen('UserProfile', UserProfileRoot);

  const refused = { signedRequest: `${server.url}/storage/unknown`, url: `${server.url}/storage/unknown` };
  // With times: 1 the second attempt gets the server's real upload address, so one test covers
  // both outcomes.
  server.trouble.on('signed-upload-url', { status: 200, body: refused, times: 1 });
  await press('Change my profile picture');
  await press('Import from the gallery');
  await press('Take a picture');
  await waitFor(() => expect(toasts).toEqual([translate('global-user:toast.error')]));
  expect(savedPicture()).toBeUndefined();

  await press('Change my profile picture');
  await press('Take a picture');
  // The list still holds the error toast, so a length of 2 means that the second attempt has ended
  // as well.
  await waitFor(() => expect(toasts).toHaveLength(2));
  // Fetching the saved address shows that the upload arrived: the body is the path of the device's
  // photo.
  expect(await (await fetch(savedPicture()!)).text()).toBe('file:///cache/photo.jpg');
});

it('leads to the settings where the camera was refused for good', async () => {
  const { store } = await start();
  devicePermissions.held.camera = 'blocked';
  renderScreen('UserProfile', UserProfileRoot);
  await press('Change my profile picture');
  await press('Take a picture');

  // In front of it, the sheet would hide the question.
  await waitFor(() => expect(screen.queryByRole('button', { name: 'Take a picture' })).toBeNull());
  // The question itself is checked through the props in the store, not by its text on screen.
  expect(store.getState().appContextNatif.permissionModalProps).toMatchObject({ permissionsStatus: 'blocked' });
});

it('shows no figures of another period after a failure, and fetches the next period that is chosen', async () => {
  const { server, store } = await start();
  // void keeps the dispatch result from act, which would treat a returned thenable as asynchronous
  // work.
  const choose = (days: number) =>
    act(
      () =>
        void store.dispatch(
          changeProfileUserStatsFilters({ startDate: dayjs().subtract(days, 'day').valueOf(), endDate: Date.now() }),
        ),
    );
  renderScreen('UserProfile', () => <UserProfileTimeSpentStats width={300} />);
  await see('Learning time spent per day');

  // Fails one request only, so the period chosen after it can load without a press on Retry.
  server.trouble.on('time-spent', { status: 500, times: 1 });
  choose(30);
  await see('Retry');
  expect(screen.queryByText('Total learning time')).toBeNull();

  choose(100);
  await see('Learning time spent per month');
  // Three requests: the first period, the 30 days that failed and the 100 days.
  expect(server.trouble.requests.filter(({ path }) => path.includes('time-spent'))).toHaveLength(3);
});

it('ends the time spent at the moment when its block is opened, each time', async () => {
  const { store } = await start();
  const open = async () => {
    // Taken before the block is rendered, so an end set on opening cannot lie before it. The two
    // may fall in the same millisecond, hence greater or equal.
    const now = Date.now();
    const { unmount } = renderScreen('UserProfile', () => <UserProfileTimeSpentStats width={300} />);
    await waitFor(() =>
      expect(dayjs(store.getState().userProfile.timeSpentStats.endDate).valueOf()).toBeGreaterThanOrEqual(now),
    );
    unmount();
  };
  await open();
  // The store outlives the unmount and still holds the first end, so this opening passes only if
  // the end is set anew.
  await open();
});

it('counts what is learned later on the day on which a start was chosen', async () => {
  const { server, store } = await start();
  const open = () => renderScreen('UserProfile', () => <UserProfileTimeSpentStats width={300} />);
  const { unmount } = open();
  fireEvent.press(await screen.findByRole('button', { name: /^From/ }));
  act(() => confirmDate(dayjs().subtract(3, 'day').toDate()));
  // A start 3 days ago gives 4 items, as today counts too.
  await waitFor(() => expect(store.getState().userProfile.timeSpentStats.items).toHaveLength(4));
  unmount();

  // Stamped after the first opening has set its end, the activity is counted only if opening again
  // moves that end forward.
  const later = new Date().toISOString();
  activities(server.db).set('later', {
    _id: 'later',
    type: 'learn',
    _userId: DEMO_USER_ID,
    startDate: later,
    duration: 20 * 60 * MINUTE,
  });
  open();
  await screen.findByLabelText(/: 20 hours$/);
  // This compares texts, which follows time as long as both are ISO dates in UTC.
  expect(store.getState().userProfile.timeSpentStats.endDate! > later).toBe(true);
});

// Each row gives the longest bar in minutes, then the top of the axis and a quarter of it. A bar
// of 10 minutes gets a top of 12 and steps of 3; one of 480 minutes is 8 hours and touches the top
// exactly.
it.each([
  [0.75, '1 min', '15 secs'],
  [10, '12 mins', '3 mins'],
  [20, '1 hr', '15 mins'],
  [90, '4 hrs', '1 hr'],
  [480, '8 hrs', '2 hrs'],
])('ends the axis of a bar of %s minutes at %s, in steps of %s', (minutes, ...labels) => {
  // Durations are in milliseconds, so 0.75 minutes goes in as 45,000.
  const top = getAxisTop([{ date: '', duration: minutes * MINUTE }]);
  expect([top, top / 4].map((tick) => formatDuration(tick, { smallest: 's', labels: 'Short' }, translate))).toEqual(
    labels,
  );
});
