/*
 * Plays presses of a mood against the development server and compares what the store shows with
 * what the server answers. A press only leaves a waiting change; `send` then delivers it, and
 * `shown` reads the counts and the learner's own moods. Each test begins with a new app in which
 * the learner likes the tip.
 */
import { lastValueFrom } from 'rxjs';
import {
  getAccurateTipsMetrics,
  getTipsMetricsActionsList,
  getTipsUserMetrics,
} from '#/models/tips/moods/moodSelectors';
import type { Mood, TipsMoodAction } from '#/models/tips/moods/moods';
import { getTip } from '#/models/tips/tipsSelectors';
import type { AppStore } from '#/store/types';
import { tipCidOf, tipIdOf, tipMoods } from '#dev-server/seed/tips';
import { DEMO_USER_ID } from '#dev-server/seed/users';
import { afterRestart } from '#test/stateAfter';
import { startSignedInApp } from '#test/testApp';
import { fetchTips } from '../actions';
import { addTipsMetricsAction, fetchUserTipsMetrics, handleTipsMetricsAction } from './actions';

// The learner's like is this tip's only mood.
const [tipsId, tipsCid] = [tipIdOf('voicemail'), tipCidOf('voicemail')];

/**
 * Both loads are needed before a press: the counts come from the tip, and the learner's own mood
 * from the user metrics.
 */
async function start() {
  const app = await startSignedInApp();
  await lastValueFrom(app.store.dispatch(fetchTips()));
  await lastValueFrom(app.store.dispatch(fetchUserTipsMetrics()));
  return app;
}

const press = (type: TipsMoodAction['type'], moodType: Mood) =>
  addTipsMetricsAction({ type, moodType, tipsId, tipsCid });
/**
 * Picks the first waiting change at the moment of the call, so a press that comes later is not
 * part of this sending.
 */
const send = (store: AppStore) =>
  lastValueFrom(store.dispatch(handleTipsMetricsAction(getTipsMetricsActionsList(store.getState())[0])));

function shown({ getState }: AppStore) {
  const { likes, usefulls } = getAccurateTipsMetrics(getState(), getTip(getState(), tipsCid));
  return { likes, usefulls, ...getTipsUserMetrics(getState(), tipsId) };
}

// All rows start from one like. A learner has one mood per tip, so `usefull` takes the like away:
// likes go from 1 to 0 and usefulls from 0 to 1. Taking `usefull` back does not bring the like
// back, hence the zeros in the last row.
test.each([
  ['another mood', [press('ADD_MOOD', 'usefull')], { like: 0, likes: 0, usefull: 1, usefulls: 1 }],
  ['no mood', [press('REMOVE_MOOD', 'like')], { like: 0, likes: 0, usefull: 0, usefulls: 0 }],
  [
    'the same mood again',
    [press('REMOVE_MOOD', 'like'), press('ADD_MOOD', 'like')],
    { like: 1, likes: 1, usefull: 0, usefulls: 0 },
  ],
  [
    'a mood that is taken back',
    [press('ADD_MOOD', 'usefull'), press('REMOVE_MOOD', 'usefull')],
    { like: 0, likes: 0, usefull: 0, usefulls: 0 },
  ],
])('%s shows at once what the server will answer', async (_, presses, expected) => {
  const { store } = await start();
  for (const action of presses) store.dispatch(action);
  expect(shown(store)).toEqual(expected);

  // One sending is enough even after two presses, since the later press replaced the earlier. In
  // the last row the server gets only the removal of `usefull` while it still holds the like, and
  // it ends with no mood.
  await send(store);
  expect(getTipsMetricsActionsList(store.getState())).toEqual([]);
  expect(shown(store)).toEqual(expected);
});

test('a mood changed while the former one is under way still waits', async () => {
  const { store } = await start();
  store.dispatch(press('REMOVE_MOOD', 'like'));
  // Not awaited yet: the second press has to arrive while the first change is still on its way.
  // The confirmation of the first must then leave the newer one waiting.
  const sending = send(store);
  store.dispatch(press('ADD_MOOD', 'usefull'));
  await sending;

  expect(getTipsMetricsActionsList(store.getState())).toMatchObject([{ moodType: 'usefull' }]);
});

test('a mood given offline is sent after a restart', async () => {
  const { store, server } = await start();
  store.dispatch(press('ADD_MOOD', 'usefull'));
  // The request is lost before the server handles it, and only once, so the later sending gets
  // through.
  server.trouble.on('/rate', { drop: 'request', times: 1 });
  await expect(send(store)).rejects.toMatchObject({ isNetworkError: true });

  // Takes the change from the state as it is after a restart, which shows that waiting changes are
  // kept.
  const [restored] = getTipsMetricsActionsList(afterRestart(store.getState()));
  await lastValueFrom(store.dispatch(handleTipsMetricsAction(restored)));

  // Looks into the server's own data, as the store would show the mood even if it had never
  // arrived.
  expect(tipMoods(server.db).get(tipsId)?.get(DEMO_USER_ID)).toBe('usefull');
});
