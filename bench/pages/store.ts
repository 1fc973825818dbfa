import type { Middleware } from 'redux';
import { lastValueFrom } from 'rxjs';
import { createClientId } from '#/models/ids';
import { getAllAvailableLessons } from '#/models/lessons/mergedLessons';
import type { LessonActive } from '#/models/progress/lessonActive';
import { getActiveLesson } from '#/models/progress/selectors';
import { startLesson } from '#/services/active-lessons/attemptActions';
import { updateActiveLesson } from '#/services/active-lessons/progressActions';
import { init } from '#/services/api';
import { loginWithToken } from '#/services/auth/loginWithToken';
import { fetchAll } from '#/services/full-load/fetchAll';
import { saveAppParams } from '#/services/launch/actions';
import { syncTempData } from '#/services/sync/synchronisation';
import { dispatchAllBootActions } from '#/shell/boot/bootActions';
import { FETCH_ACTIVE_LESSONS } from '#/store/ActionTypes';
import { buildReducers } from '#/store/buildReducers';
import { initStorePersistence } from '#/store/persistence/persistence';
import { resolve } from '#/store/requestActions';
import { configureStore, setStore } from '#/store/store';
import type { AppStore } from '#/store/types';
import { buildAppCreationParams } from '../../app/buildAppCreationParams';
import { editionConfig } from '../../app/editionConfig';
import { settings } from '../../app/settings';
import { median } from '../figure';
import { selectHomeLists } from './selectHomeLists';

/** In milliseconds. */
export type StoreTimes = Record<
  'parse' | 'merge' | 'emptyPass' | 'firstLists' | 'change' | 'laterLists' | 'attempts',
  number
>;

declare global {
  interface Window {
    timeStore(token: string): Promise<StoreTimes>;
  }
}

const ATTEMPT_COUNT = 5000;

const spent = { parsing: 0, dispatching: 0 };

window.timeStore = async (token) => {
  const store = await signIn(token);

  timeParsing();
  spent.dispatching = 0;
  await lastValueFrom(store.dispatch(fetchAll()));
  const { parsing: parse, dispatching: merge } = spent;

  const PASSES = 200;
  const passes = time(() => {
    for (let pass = 0; pass < PASSES; pass++) store.dispatch(syncTempData()).subscribe();
  });
  const firstLists = time(() => selectHomeLists(store.getState()));
  return { parse, merge, emptyPass: passes / PASSES, firstLists, ...timeProgress(store), attempts: timeAttempts() };
};

async function signIn(token: string): Promise<AppStore> {
  const appCreationParams = buildAppCreationParams(settings, editionConfig);
  init(undefined, appCreationParams.appConfig);
  const store = configureStore([timeDispatching])(buildReducers());
  setStore(store);
  store.dispatch(saveAppParams(appCreationParams));
  await lastValueFrom(initStorePersistence(store, appCreationParams));
  dispatchAllBootActions({ store, appCreationParams });
  await lastValueFrom(store.dispatch(loginWithToken({ token })));
  return store;
}

function timeProgress({ dispatch, getState }: AppStore) {
  const lesson = getAllAvailableLessons(getState()).find(({ _id }) => !getActiveLesson(getState(), _id));
  dispatch(startLesson(getState().userProfile, lesson));
  const rounds = Array.from({ length: 21 }, (_, round) => {
    const record = getActiveLesson(getState(), lesson?._id);
    if (!record) throw new Error('No lesson could be started');
    const change = time(() => dispatch(updateActiveLesson({ ...record, achieved: round + 1 })));
    return { change, lists: time(() => selectHomeLists(getState())) };
  });
  return { change: median(rounds.map(({ change }) => change)), laterLists: median(rounds.map(({ lists }) => lists)) };
}

/** What a new device is sent of somebody who has played for years. */
function timeAttempts() {
  const { dispatch } = configureStore([])(buildReducers());
  const results = Array.from({ length: ATTEMPT_COUNT }, (_, number): LessonActive => {
    const lastDate = new Date(number * 3_600_000).toISOString();
    return { _id: `${number}`, clientId: createClientId(), _lessonId: `lesson-${number}`, achieved: 100, lastDate };
  });
  return time(() => dispatch({ type: resolve(FETCH_ACTIVE_LESSONS), payload: { results } }));
}

/** Reducers and subscribers, the persister among them. */
const timeDispatching: Middleware = () => (next) => (action) => {
  spent.dispatching += time(() => next(action));
  return action;
};

function timeParsing() {
  const { parse } = JSON;
  JSON.parse = (text, reviver) => {
    const start = performance.now();
    const value = parse(text, reviver);
    spent.parsing += performance.now() - start;
    return value;
  };
}

function time(run: () => unknown) {
  const start = performance.now();
  run();
  return performance.now() - start;
}
