import { lastValueFrom } from 'rxjs';
import { getPicturedSelf } from '#/models/profile/selectors';
import { isEmailNotifEnabled, isUserLogged } from '#/models/user/selectors';
import {
  getProfileUserTimeSpentEndTime,
  getProfileUserTimeSpentEndTimeFilter,
  getProfileUserTimeSpentStartTime,
  getProfileUserTimeSpentStartTimeFilter,
} from '#/models/user/timeSpent';
import { getUserProfilePicture } from '#/models/user/userRules';
import { DEMO_USER_ID, updateUser } from '#dev-server/seed/users';
import { startSignedInApp } from '#test/testApp';
import { fetchProfileUserTimeSpentStats, fetchUser, toggleEmailNotif, toggleHighContrastMode } from './actions';
import { getUploadPicUrl, saveProfilePicture, uploadProfilePicture } from './profilePicture';

it('saves a switch, and takes back nothing that was changed on another device', async () => {
  const { server, store } = await startSignedInApp();
  updateUser(server.db, DEMO_USER_ID, { alias: 'newer', highContrastMode: true });
  await lastValueFrom(store.dispatch(toggleEmailNotif(store.getState().userProfile)));
  expect(server.trouble.requests.at(-1)!.body).toEqual({
    notificationsSettings: { emails: { disabled: true }, notifications: {} },
  });

  await lastValueFrom(store.dispatch(fetchUser()));
  expect(isEmailNotifEnabled(store.getState())).toBe(false);
  expect(store.getState().userProfile).toMatchObject({ alias: 'newer', highContrastMode: true });

  await lastValueFrom(store.dispatch(toggleHighContrastMode(store.getState().userProfile)));
  expect(server.trouble.requests.at(-1)!.body).toEqual({ highContrastMode: false });
});

it('shows a switch at once, and puts it back when the server refuses', async () => {
  const { server, store } = await startSignedInApp();
  server.trouble.on('PUT /v1/user/profile', { status: 500 });

  const request = store.dispatch(toggleHighContrastMode(store.getState().userProfile));
  expect(store.getState().userProfile.highContrastMode).toBe(true);
  await expect(lastValueFrom(request)).rejects.toMatchObject({ status: 500 });
  expect(store.getState().userProfile.highContrastMode).toBeFalsy();
});

it('keeps each of several changes that are made in a row, while the profile is still on its way', async () => {
  const { server, store } = await startSignedInApp();
  const [emails, notifications] = [{ disabled: false }, { disabled: false }];
  updateUser(server.db, DEMO_USER_ID, { highContrastMode: false, notificationsSettings: { emails, notifications } });
  await lastValueFrom(store.dispatch(fetchUser()));
  server.trouble.on('GET /v1/member/users/me', { answerDelayMs: 600, times: 1 });
  server.trouble.on('PUT /v1/user/profile', { delayMs: 200, times: 1 });
  const switches = () => {
    const state = store.getState();
    return [state.userProfile.highContrastMode, isEmailNotifEnabled(state)];
  };

  const requests: Promise<unknown>[] = [lastValueFrom(store.dispatch(fetchUser()))];
  await new Promise((resolve) => setTimeout(resolve, 100));
  for (const toggle of [toggleHighContrastMode, toggleEmailNotif])
    requests.push(lastValueFrom(store.dispatch(toggle(store.getState().userProfile))));
  await Promise.all(requests);
  expect(switches()).toEqual([true, false]);
  await lastValueFrom(store.dispatch(fetchUser()));
  expect(switches()).toEqual([true, false]);
});

it('stores the time spent under exactly the period that was chosen', async () => {
  const { store } = await startSignedInApp();
  const now = Date.now();
  const startDate = getProfileUserTimeSpentStartTimeFilter(store.getState(), now);
  const endDate = getProfileUserTimeSpentEndTimeFilter(store.getState(), now);
  await lastValueFrom(store.dispatch(fetchProfileUserTimeSpentStats({ startDate, endDate })));

  const state = store.getState();
  expect(getProfileUserTimeSpentStartTime(state)).toBe(getProfileUserTimeSpentStartTimeFilter(state, now));
  expect(getProfileUserTimeSpentEndTime(state)).toBe(getProfileUserTimeSpentEndTimeFilter(state, now));
  expect(state.userProfile.timeSpentStats.groupBy).toBe('days');
  expect(state.userProfile.timeSpentStats.items).toHaveLength(8);
});

describe('a new picture', () => {
  const file = new Blob(['pixels'], { type: 'image/png' });

  it("goes to the storage and becomes the user's", async () => {
    const { store } = await startSignedInApp();
    const { body: upload } = await lastValueFrom(store.dispatch(getUploadPicUrl(file.type)));
    await lastValueFrom(store.dispatch(uploadProfilePicture(file, upload)));
    await lastValueFrom(store.dispatch(saveProfilePicture(upload.url)));

    const picture = await fetch(getUserProfilePicture(getPicturedSelf(store.getState()))!);
    expect(await picture.text()).toBe('pixels');
  });

  it('fails when the storage refuses it', async () => {
    const { store } = await startSignedInApp();
    const { body: upload } = await lastValueFrom(store.dispatch(getUploadPicUrl('image/jpeg')));
    await expect(lastValueFrom(store.dispatch(uploadProfilePicture(file, upload)))).rejects.toMatchObject({
      status: 403,
    });
    expect(isUserLogged(store.getState())).toBe(true);
  });
});
