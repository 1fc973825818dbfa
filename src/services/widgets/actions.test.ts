/*
 * Runs the widget refreshes against the test server in a signed-in app and reads the outcome
 * through the selectors. One test starts three refreshes together, the other makes the ranking
 * request fail before and after a good one.
 */
import { forkJoin, lastValueFrom } from 'rxjs';
import * as data from '#/models/home/widgetData';
import { lessons } from '#dev-server/seed/lessons';
import { startSignedInApp } from '#test/testApp';
import * as actions from './actions';

test('widgets that mount together all get their data', async () => {
  const { store, server } = await startSignedInApp();
  // Loading counts as true before anything has been asked for.
  expect(data.isRankingSmallWidgetLoading(store.getState())).toBe(true);

  // `forkJoin` subscribes to all three at once, so a gate that let only one through would leave a
  // widget without its data.
  await lastValueFrom(
    forkJoin([
      store.dispatch(actions.refreshAuthorSmallWidgetData()),
      store.dispatch(actions.refreshGlobalStatsSmallWidgetData()),
      store.dispatch(actions.refreshRankingSmallWidgetData()),
    ]),
  );

  const state = store.getState();
  expect(data.isRankingSmallWidgetLoading(state)).toBe(false);
  expect(data.getRankingSmallWidgetData(state)[0]).toEqual({ name: 'Amara Diallo', score: 3120 });
  expect(data.getGlobalStatsSmallWidgetData(state).nbrOfLessons).toBe(lessons(server.db).size);
  expect(data.getAuthorSmallWidgetData(state)).toContainEqual(expect.objectContaining({ alias: 'Kenji Mori' }));
});

test.each([{ status: 500 }, { status: 200, body: { not: 'a list' } }])(
  'after %j, nothing loads and nothing is lost',
  async (fault) => {
    const { store, server } = await startSignedInApp();
    // A failure is swallowed here because the test judges only what the store holds afterwards.
    const refresh = () => lastValueFrom(store.dispatch(actions.refreshRankingSmallWidgetData())).catch(() => {});

    // With `times: 1` the fault hits the first refresh only, so the second one brings the rows.
    server.trouble.on('ranking-small', { ...fault, times: 1 });
    await refresh();
    expect(data.isRankingSmallWidgetLoading(store.getState())).toBe(false);
    expect(data.getRankingSmallWidgetData(store.getState())).toEqual([]);

    await refresh();
    // Now the fault stays. The third refresh fails, and the five rows from the second must still
    // be there.
    server.trouble.on('ranking-small', fault);
    await refresh();
    expect(data.getRankingSmallWidgetData(store.getState())).toHaveLength(5);
  },
);
