/*
 * Turns store changes into messages for the parent window. After each change in an embedded launch
 * the three reporters compute points, time and status from the state, `hasChanged` lets through
 * only what differs from the last value, and `postToHost` sends it. That memory is shared by the
 * whole module, so it serves one subscribed store at a time.
 */
import type { IntegrationTypes } from '#/models/launch/integrationTypes';
import { getPlainAppParams } from '#/models/launch/selectors';
import { hostPage } from '#/platform/browser/hostPage';
import type { AppStore, RootState } from '#/store/types';
import {
  type LmsPoints,
  lmsCompletionStatus,
  lmsGetSessionStatus,
  lmsModulePoints,
  lmsSessionDuration,
} from './lmsSelectors';

type HostMessage =
  | ({ type: 'UPDATE_USER_POINTS' } & LmsPoints)
  | { type: 'UPDATE_SESSION_TIME'; time: number }
  | { type: 'UPDATE_STATUS'; status: 'passed' | 'failed' | 'incomplete' }
  | { type: 'UPDATE_COMPLETION_STATUS'; status: 'completed' | 'incomplete' }
  | { type: 'FINISH_LMS_SESSION' };

const TYPES_WITH_COMPLETION: IntegrationTypes = ['sco-track', 'sco-lesson', 'sco-lesson-standalone'];

/**
 * The last value of each report as JSON text, since the selectors may build new but equal objects.
 */
const lastSent = new Map<string, string | undefined>();

/** Keeps the window that embeds the app informed of the learner's result. Silent in a plain launch. */
export function storeSubscription(store: AppStore) {
  // A new subscription begins with nothing remembered, so its first values go out even when an
  // earlier store had the same.
  lastSent.clear();
  store.subscribe(() => {
    const state = store.getState();
    if (!state.appContext.integrationType) return;
    synchroniseModulePointsWithLms(state);
    syncronizeLmsSessionTime(state);
    synchronizeLmsLessonStatus(state);
  });
}

export const synchroniseModulePointsWithLms = contained((state) => {
  const points = lmsModulePoints(state);
  // `hasChanged` comes first so that unknown points are remembered too: 5, then unknown, then 5
  // again sends the 5 twice.
  if (hasChanged('points', points) && points) postToHost(state, { type: 'UPDATE_USER_POINTS', ...points });
});

export const syncronizeLmsSessionTime = contained((state) => {
  const time = lmsSessionDuration(state);
  if (hasChanged('time', time)) postToHost(state, { type: 'UPDATE_SESSION_TIME', time });
});

export const synchronizeLmsLessonStatus = contained((state) => {
  const { integrationType } = state.appContext;
  if (!integrationType) return;
  const status = lmsGetSessionStatus(state);
  const completion = lmsCompletionStatus(state);
  // The two are compared as a pair, so a change in one sends both. When a track goes from
  // incomplete and incomplete to incomplete and completed, its status is repeated.
  if (!hasChanged('status', [status, completion])) return;

  if (status) postToHost(state, { type: 'UPDATE_STATUS', status });
  if (completion && TYPES_WITH_COMPLETION.includes(integrationType)) {
    postToHost(state, { type: 'UPDATE_COMPLETION_STATUS', status: completion });
  }
});

/**
 * Not compared with an earlier value: each call posts.
 */
export const postFinish = contained((state) => postToHost(state, { type: 'FINISH_LMS_SESSION' }));

/** The browser hands the message to a parent of the configured origin, and to no other. */
function postToHost(state: RootState, message: HostMessage) {
  const origin = getPlainAppParams(state).appConfig?.hostOrigin;
  if (origin) hostPage.postToParent(message, origin);
}

/**
 * Asking also records, so ask once per value. An undefined value has no JSON text and equals a
 * name never seen, so it isn't new at the start.
 */
function hasChanged(name: string, value: unknown) {
  const text = JSON.stringify(value);
  const isNew = lastSent.get(name) !== text;
  lastSent.set(name, text);
  return isNew;
}

/** A host that refuses a message must not break the dispatch that caused it. */
function contained(report: (state: RootState) => void) {
  return (state: RootState) => {
    try {
      // The selectors run inside the `try` as well, so an error while computing a value is also
      // only logged.
      report(state);
    } catch (error) {
      console.warn(error);
    }
  };
}
