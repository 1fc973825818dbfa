/*
 * Runs the fetching thunks against a test server and checks what they leave in the store or send
 * over the network. Each test starts its own signed-in app, so no state passes from one to the
 * next. `lastValueFrom` both subscribes to the thunk's observable and waits for its end, which is
 * why the store is read only afterwards.
 */
import { lastValueFrom, merge } from 'rxjs';
import { getDesign } from '#/models/design/selectors';
import { getManagedGroups } from '#/models/manager/selectors';
import { userAvatar } from '#/models/profile/avatarLevels';
import { selectUserGroups } from '#/models/user/groupSelectors';
import { GROUP_IDS } from '#dev-server/seed/groups';
import { withDesign } from '#test/stateAfter';
import { startSignedInApp } from '#test/testApp';
import { fetchAvatars, fetchProAvatars } from '../avatars/actions';
import { addUserToDemoGroup, fetchManagedUserGroups, fetchUserGroups } from '../groups/actions';
import { fetchUserNotifications } from '../notifications/actions';
import { fetchAllDesigns, fetchConfig } from './actions';

it("brings the learner's organisation into the store", async () => {
  const { store } = await startSignedInApp();
  const { dispatch } = store;
  // The five requests run side by side, and `merge` completes when the slowest has, so the
  // expectations below may rely on all of them.
  await lastValueFrom(
    merge(
      dispatch(fetchAllDesigns()),
      dispatch(fetchConfig()),
      dispatch(fetchProAvatars()),
      dispatch(fetchManagedUserGroups()),
      dispatch(fetchUserNotifications()),
    ),
  );

  const state = store.getState();
  expect(getDesign(state).name).toBe('Dornel');
  expect(state.appContext.supportInfos?.email).toBe('academy@dornel.example');
  expect(userAvatar(state)?.name).toBe('Explorer');
  expect(Object.keys(getManagedGroups(state))).toEqual([GROUP_IDS.sales, GROUP_IDS.customerCare]);
  expect(state.userNotifications.since).not.toBeNull();
});

it('keeps the groups that have not changed since the last fetch', async () => {
  const { store } = await startSignedInApp();
  await lastValueFrom(store.dispatch(fetchUserGroups()));
  const before = Object.keys(selectUserGroups(store.getState()));

  await lastValueFrom(store.dispatch(addUserToDemoGroup()));
  // The stored `since` makes this a fetch of changes. The old groups must still be there with the
  // new one added, which fails if the answer replaces the slice instead of being merged into it.
  await lastValueFrom(store.dispatch(fetchUserGroups(store.getState().userGroups.since)));
  expect(Object.keys(selectUserGroups(store.getState()))).toEqual([...before, GROUP_IDS.visitors]);
});

it("leaves a preview's design as it was launched", async () => {
  const { server, store } = await startSignedInApp({
    urlLaunchParams: { integrationType: 'preview', previewContext: 'lesson' },
  });
  // Must come before the fetches: the name set here is what they could overwrite.
  store.dispatch<{ type: string }>(withDesign({ name: 'Launched' }));
  await lastValueFrom(merge(store.dispatch(fetchAllDesigns()), store.dispatch(fetchConfig())));

  // `getConfig` names the scope `users`, yet a preview's request goes out under `/v1/preview`, as
  // a HEAD request.
  expect(server.trouble.requests[0]).toMatchObject({ method: 'HEAD', path: '/v1/preview/me/config' });
  expect(getDesign(store.getState()).name).toBe('Launched');
  // An answer without a body must still end the loading state, or the app would go on waiting for
  // its configuration.
  expect(store.getState().appContext).toMatchObject({ hasFetchConfigs: true, fetchConfigLoading: false });
});

it('asks for the public levels without the token', async () => {
  const { server, store } = await startSignedInApp();
  await lastValueFrom(store.dispatch(fetchAvatars()));
  expect(server.trouble.requests[0]?.headers).not.toHaveProperty('authorization');
});
