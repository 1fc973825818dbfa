import { waitFor } from '@testing-library/react-native';
import { lastValueFrom } from 'rxjs';
import { userActivities, userActivitiesToCreate } from '#/models/activities/selectors';
import type { LessonActive } from '#/models/progress/lessonActive';
import { getActiveLesson } from '#/models/progress/selectors';
import { initStore } from '#/store/initStore';
import { REHYDRATE } from '#/store/rehydrate';
import type { AppStore } from '#/store/types';
import { activities } from '#dev-server/seed/activities';
import { startSignedInApp } from '#test/testApp';
import { createActiveLesson } from '../active-lessons/progressActions';
import {
  createUserActivity,
  fetchUserActivities,
  setActivitySynced,
  startTipsActivity,
  startUserActivity,
  suspendOpenLesson,
  suspendUserActivity,
} from './actions';
import { updateUserActivitiesLastPulseTimestamp } from './pulse';

const waiting = (store: AppStore) => userActivitiesToCreate(store.getState());
const waitingDurations = (store: AppStore) => waiting(store).map(({ duration }) => duration);

describe('time spent', () => {
  beforeEach(() => jest.useFakeTimers());
  afterEach(() => jest.useRealTimers());

  it.each([
    [50_000, 80_000],
    [70_000, 60_000],
  ])('a finish %i ms after the pulse at 30 s counts %i ms', (sincePulse, expected) => {
    const store = initStore();
    store.dispatch(startTipsActivity());
    jest.advanceTimersByTime(30_000);
    store.dispatch(updateUserActivitiesLastPulseTimestamp());
    jest.advanceTimersByTime(sincePulse);
    store.dispatch(suspendUserActivity());

    expect(waitingDurations(store)).toEqual([expected]);
  });

  it('an activity that ends at once stays ended', () => {
    const store = initStore();
    store.dispatch(startUserActivity(null, 'launch'));
    store.dispatch(suspendUserActivity());
    jest.advanceTimersByTime(3_600_000);
    store.dispatch(suspendUserActivity());

    expect(waitingDurations(store)).toEqual([1]);
  });

  it('offline, every stretch of learning waits to be sent and is added to the progress once', () => {
    const store = initStore();
    const lessonActive: LessonActive = { cid: 'attempt', clientId: 'attempt', _lessonId: 'lesson' };
    store.dispatch(createActiveLesson(lessonActive));

    for (const [type, ms] of [
      ['learn', 5000],
      ['memorize', 100],
      ['learn', 2000],
    ] as const) {
      store.dispatch(startUserActivity('lesson', type, lessonActive));
      jest.advanceTimersByTime(ms);
      store.dispatch(suspendUserActivity({ lessonActive, type }));
      jest.runAllTimers();
    }

    expect(waitingDurations(store)).toEqual([5000, 100, 2000]);
    expect(getActiveLesson(store.getState(), 'lesson')?.timeSpent).toBe(7000);
  });

  it('a lesson that is open as its session ends has its time, also after a restart', () => {
    const store = initStore();
    const lessonActive: LessonActive = { cid: 'attempt', clientId: 'attempt', _lessonId: 'lesson' };
    store.dispatch(createActiveLesson(lessonActive));
    const timeSpent = () => getActiveLesson(store.getState(), 'lesson')?.timeSpent;

    store.dispatch(startUserActivity('lesson', 'learn', lessonActive));
    jest.advanceTimersByTime(5000);
    const { userActivity } = store.getState();
    store.dispatch(suspendOpenLesson());
    expect(timeSpent()).toBe(5000);

    store.dispatch({ type: REHYDRATE, payload: { userActivity } });
    store.dispatch(suspendOpenLesson());
    expect(timeSpent()).toBe(10_000);
  });

  it('a restart keeps what waits and what ran, but not what the server has', () => {
    const store = initStore();
    const started = { type: 'learn', startDate: new Date().toISOString() } as const;
    const stored = {
      unsent: { ...started, duration: 5, toCreate: true },
      sent: { ...started, duration: 6 },
      running: { ...started, lastPulseTimestamp: Date.now() + 30_000 },
    };
    jest.advanceTimersByTime(86_400_000);
    store.dispatch({ type: REHYDRATE, payload: { userActivity: { userActivities: stored } } });
    expect(Object.keys(store.getState().userActivity.userActivities)).toEqual(['unsent', 'running']);

    store.dispatch(suspendUserActivity());
    expect(waitingDurations(store)).toEqual([5, 60_000]);
  });
});

describe('with the server', () => {
  async function withFinishedActivity() {
    const { store, server } = await startSignedInApp();
    store.dispatch(startUserActivity(null, 'launch'));
    store.dispatch(suspendUserActivity());
    return { store, server, send: () => lastValueFrom(store.dispatch(createUserActivity(waiting(store)[0]!))) };
  }

  it('an activity waits through a failure, and is sent once though a pulse touches it on its way', async () => {
    const { store, server, send } = await withFinishedActivity();
    server.trouble.on('/me/user-activity', { status: 500, times: 1 });
    await expect(send()).rejects.toBeDefined();

    const sending = send();
    store.dispatch(updateUserActivitiesLastPulseTimestamp());
    await sending;

    expect(waiting(store)).toEqual([]);
    expect([...activities(server.db).values()]).toMatchObject([{ type: 'launch' }]);
    expect(server.trouble.requests.at(-1)?.body).not.toHaveProperty('cid');
  });

  it('an activity whose answer was lost counts once, also when the server then refuses to tell', async () => {
    const { store, server, send } = await withFinishedActivity();
    server.trouble.on('POST /v1/user/me/user-activity', { drop: 'answer', times: 1 });
    server.trouble.on('GET /v1/user/me/user-activity', { status: 400, times: 1 });
    await expect(send()).rejects.toBeDefined();
    await expect(send()).rejects.toBeDefined();
    await send();

    expect(waiting(store)).toEqual([]);
    expect([...activities(server.db).values()]).toHaveLength(1);
  });

  it('an activity that is sent again while it is on its way counts once', async () => {
    const { store, server, send } = await withFinishedActivity();
    server.trouble.on('POST /v1/user/me/user-activity', { delayMs: 500, times: 1 });
    const sending = send();
    await lastValueFrom(store.dispatch(createUserActivity(waiting(store)[0]!)), { defaultValue: undefined });
    await sending;
    expect(activities(server.db).size).toBe(1);
  });

  it('an activity whose sending was given up halfway counts once, also after a restart', async () => {
    const { store, server } = await withFinishedActivity();
    server.trouble.on('POST /v1/user/me/user-activity', { drop: 'answer', times: 1 });
    const sending = store.dispatch(createUserActivity(waiting(store)[0]!)).subscribe();
    sending.unsubscribe();
    await waitFor(() => expect(activities(server.db).size).toBe(1));

    const { userActivity } = structuredClone(store.getState());
    store.dispatch({ type: REHYDRATE, payload: { userActivity } });
    await lastValueFrom(store.dispatch(createUserActivity(waiting(store)[0]!)));

    expect(waiting(store)).toEqual([]);
    expect(activities(server.db).size).toBe(1);
  });

  it('an activity is marked as reported to an LMS, with the token in the header only', async () => {
    const { store, server, send } = await withFinishedActivity();
    await send();
    store.dispatch(suspendUserActivity());
    await lastValueFrom(store.dispatch(fetchUserActivities()));
    const [fetched] = userActivities(store.getState());

    await lastValueFrom(store.dispatch(setActivitySynced(fetched!)));

    expect(userActivities(store.getState())).toEqual([]);
    const { query, headers } = server.trouble.requests.at(-1)!;
    expect([query, headers.authorization]).toEqual([{}, expect.stringMatching(/^Bearer ./)]);
  });
});
