import { lastValueFrom } from 'rxjs';
import { initStore } from '#/store/initStore';
import { REHYDRATE } from '#/store/rehydrate';
import { lessonIdOf } from '#dev-server/seed/content/builders';
import { GROUP_IDS } from '#dev-server/seed/groups';
import { startSignedInApp } from '#test/testApp';
import { fetchRankingOnCapsule } from '../lessons/actions';
import { fetchScores, fetchScoresForGroup } from './actions';

const lessonId = lessonIdOf('listening');

test("the rankings of the learner's groups are kept by group, and outlive a refusal", async () => {
  const { dispatch, getState } = (await startSignedInApp()).store;
  await lastValueFrom(dispatch(fetchScoresForGroup(GROUP_IDS.sales)));
  expect(getState().score.scores[GROUP_IDS.sales]?.scoreMap?.[0]).toMatchObject({ userName: 'Hugo Lefort', rank: 1 });

  await lastValueFrom(dispatch(fetchScores()));
  await expect(lastValueFrom(dispatch(fetchScoresForGroup(GROUP_IDS.operations)))).rejects.toMatchObject({
    status: 404,
  });

  expect(Object.keys(getState().score.scores)).toEqual([GROUP_IDS.everyone, GROUP_IDS.sales, GROUP_IDS.customerCare]);
  expect(getState().score.status).toBe('loading-error');
});

test("a lesson's ranking is not left loading by a failure or by a restart", async () => {
  const { store, server } = await startSignedInApp();
  const status = ({ getState } = store) => getState().score.loadingStatusByCapsule[lessonId];
  server.trouble.on('/scores', { status: 500, times: 1 });

  const request = store.dispatch(fetchRankingOnCapsule(lessonId));
  const restarted = initStore();
  restarted.dispatch({ type: REHYDRATE, payload: { score: store.getState().score } });
  expect([status(), status(restarted)]).toEqual(['loading', undefined]);

  await expect(lastValueFrom(request)).rejects.toBeDefined();
  expect(status()).toBe('loading-error');

  await lastValueFrom(request);
  expect(status()).toBe('loaded');
  expect(store.getState().score.scoreByCapsule[lessonId]?.length).toBeGreaterThan(5);
});
