/*
 * Follows a seen badge from the device to the server, through one failed attempt.
 */
import { lastValueFrom } from 'rxjs';
import { badgesOf } from '#dev-server/seed/badges';
import { DEMO_USER_ID } from '#dev-server/seed/users';
import { startSignedInApp } from '#test/testApp';
import { fetchBadgesRules, markBadgeAsRead, sendMarkBadgeAsRead } from './actions';

// The mark must survive a failed request, or the badge would show up as new again on the next
// load.
test('a badge that has been seen waits until the server knows it', async () => {
  const { store, server } = await startSignedInApp();
  const { dispatch, getState } = store;
  // Reads the server's own data, not the store, and reads it anew at each call.
  const unseen = () => badgesOf(server.db, DEMO_USER_ID).filter(({ acknowledged }) => !acknowledged);
  const { _id, _badgeId } = unseen()[0]!;

  await lastValueFrom(dispatch(fetchBadgesRules()));
  expect(getState().badgeRules.badgeRules[_badgeId!]?.name).toBe('Phishing spotter');

  dispatch(markBadgeAsRead(_id));
  // Fails a single time, so the first send is rejected and the second gets through.
  server.trouble.on('/read', { status: 503, times: 1 });
  await expect(lastValueFrom(dispatch(sendMarkBadgeAsRead(_id)))).rejects.toBeDefined();
  expect(getState().badgeRules.badgesToMarkAsRead).toEqual({ [_id]: _id });

  await lastValueFrom(dispatch(sendMarkBadgeAsRead(_id)));
  expect(getState().badgeRules.badgesToMarkAsRead).toEqual({});
  expect(unseen()).toEqual([]);
});
