/*
 * Runs the profile actions against the development server, from the request to what the selectors
 * read from the store. Between them the tests cover that a page can be filled by "me" or by id,
 * that refreshes are held back, and that badges are cleaned on arrival.
 */
import { lastValueFrom, merge } from 'rxjs';
import { getProfileBadges } from '#/models/profile/badges';
import { getProfileData, hasFetchAllUserData } from '#/models/profile/selectors';
import { DEMO_USER_ID, userIdOf } from '#dev-server/seed/users';
import { startSignedInApp } from '#test/testApp';
import { resetRefreshCacheKeys } from '../request/throttles';
import * as actions from './actions';

// What the throttles remember outlives the store of a single test, so a success in one test could
// hold back a refresh in the next.
beforeEach(resetRefreshCacheKeys);

it.each([
  ['me', DEMO_USER_ID],
  [userIdOf('amara'), userIdOf('amara')],
])('fills the whole page of %s, to be read by id', async (profileId, userId) => {
  const { store } = await startSignedInApp();
  // Takes the actions by the prefix of their names, so a new `fetch…` export joins this test by
  // itself and must accept a `profileId`.
  const fetches = Object.entries(actions).filter(([name]) => name.startsWith('fetch'));
  await lastValueFrom(merge(...fetches.map(([, fetch]) => fetch({ profileId })(store.dispatch, store.getState))));

  expect(hasFetchAllUserData(store.getState(), userId)).toBe(true);
  expect(getProfileData(store.getState(), userId)?._id).toBe(userId);
});

it('refreshes a section of a profile again only after a failure', async () => {
  const { server, store } = await startSignedInApp();
  const refresh = (profileId: string) => lastValueFrom(store.dispatch(actions.refreshUserProfileBadges({ profileId })));
  server.trouble.on('/badges', { status: 500, times: 1 });

  await expect(refresh('me')).rejects.toMatchObject({ status: 500 });
  // The failure left the gate open, so the first "me" is sent. The second is held back, and the
  // other profile has a key of its own.
  for (const profileId of ['me', 'me', userIdOf('hugo')]) await refresh(profileId);
  // In `/v1/user/profile/me/badges` the part at index 4 is the profile, as index 0 is the empty
  // text before the first slash.
  expect(server.trouble.requests.map(({ path }) => path.split('/')[4])).toEqual(['me', 'me', userIdOf('hugo')]);
});

it('keeps a won badge without its fields of the wrong type', async () => {
  const { server, store } = await startSignedInApp();
  server.trouble.on('/badges', { status: 200, body: [{ _id: 'a', name: { not: 'a text' }, images: 7 }] });
  await lastValueFrom(store.dispatch(actions.fetchUserProfileBadges({ profileId: 'me' })));

  // Both ill-typed fields are gone, but the badge itself stays.
  expect(getProfileBadges(store.getState(), 'me')).toEqual([{ _id: 'a' }]);
});
