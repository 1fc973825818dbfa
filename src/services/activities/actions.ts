import { getUserActivitiesByKey } from '#/models/activities/selectors';
import { sumDurationsOnLessonActive, type UserActivity, type UserActivityType } from '#/models/activities/userActivity';
import { filterMap } from '#/models/helpers/collections';
import { createClientId } from '#/models/ids';
import type { LessonActive } from '#/models/progress/lessonActive';
import type { Id } from '#/models/types';
import {
  ACTIVITY_SYNCED_ON_SERVER,
  FETCH_USER_ACTIVITIES,
  FINISH_USER_ACTIVITY,
  START_USER_ACTIVITY,
  SYNCHRONIZE_USER_ACTIVITIES,
} from '#/store/ActionTypes';
import type { RequestThunk, Thunk } from '#/store/types';
import { incrementLessonActiveTimeSpent } from '../active-lessons/progressActions';
import { fsaRequest } from '../request/fsaRequest';
import * as requests from './requests';

export const startUserActivity = (lessonId: Id | null, type: UserActivityType, lessonActive?: LessonActive) =>
  startActivity({ type, _lessonId: lessonId, ...(lessonActive && { _lessonActiveCid: lessonActive.clientId }) });

export const startTipsActivity = ({ tipsId, tipsActiveCid }: { tipsId?: Id; tipsActiveCid?: string } = {}) =>
  startActivity({ type: 'learn', _tipsId: tipsId, _tipsActiveCid: tipsActiveCid });

/** Ends every running activity, not only the caller's. Time spent learning is added to the given progress record. */
export const suspendUserActivity =
  ({ lessonActive, type }: { lessonActive?: LessonActive; type?: UserActivityType } = {}): Thunk =>
  (dispatch, getState) => {
    const before = getUserActivitiesByKey(getState());
    dispatch({ type: FINISH_USER_ACTIVITY, timestamp: Date.now() });
    if (!lessonActive || type !== 'learn') return;

    // Activities that still wait for the network were counted by the finish that closed them.
    const justClosed = filterMap(getUserActivitiesByKey(getState()), (_, key) => !before[key]?.duration);
    const duration = sumDurationsOnLessonActive(justClosed, lessonActive.clientId);
    if (duration > 0) requestAnimationFrame(() => dispatch(incrementLessonActiveTimeSpent(lessonActive, duration)));
  };

export const createUserActivity =
  (activity: UserActivity): RequestThunk<UserActivity> =>
  (dispatch, getState) =>
    fsaRequest(dispatch, getState, requests.createUserActivity(activity), SYNCHRONIZE_USER_ACTIVITIES, activity);

export const fetchUserActivities = (): RequestThunk => (dispatch, getState) =>
  fsaRequest(dispatch, getState, requests.fetchUserActivitiesUrl(), FETCH_USER_ACTIVITIES);

export const setActivitySynced =
  (activity: UserActivity): RequestThunk<UserActivity> =>
  (dispatch, getState) =>
    fsaRequest(dispatch, getState, requests.setActivityLmsSynced(activity), ACTIVITY_SYNCED_ON_SERVER, activity);

const startActivity =
  (subject: Omit<UserActivity, 'startDate'>): Thunk =>
  (dispatch) => {
    const cid = createClientId();
    dispatch({ type: START_USER_ACTIVITY, cid, activity: { ...subject, cid, startDate: new Date().toISOString() } });
  };
