/*
 * Checks which levels from the server's answer reach the store, whatever form the answer has.
 */
import { lastValueFrom } from 'rxjs';
import { startSignedInApp } from '#test/testApp';
import { fetchProAvatars } from './actions';

const level = { _id: 'walker', rank: 1, points: 0 };

// In the last row the second level has an object for `points`, and the first level must survive
// it.
test.each([
  ['under `results`', { results: [level] }],
  ['as a bare list', [level]],
  ['beside a level without a threshold', [level, { _id: 'guide', rank: 2, points: {} }]],
])('levels that come %s are kept', async (_, body) => {
  const { server, store } = await startSignedInApp();
  server.trouble.on('/avatars/', { status: 200, body });

  await lastValueFrom(store.dispatch(fetchProAvatars()));

  // The store keys a level by its rank, so rank 1 is found under `level-1`.
  expect(store.getState().avatars.avatars).toEqual({ 'level-1': level });
});
