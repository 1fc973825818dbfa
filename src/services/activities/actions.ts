import { defer, EMPTY, finalize, type Observable, of, switchMap, tap } from 'rxjs';
import { getUserActivitiesByKey } from '#/models/activities/selectors';
import {
  isRunning,
  sumDurationsOnLessonActive,
  type UserActivity,
  type UserActivityType,
} from '#/models/activities/userActivity';
import { filterMap } from '#/models/helpers/collections';
import { toTime } from '#/models/helpers/dates';
import { createClientId } from '#/models/ids';
import type { LessonActive } from '#/models/progress/lessonActive';
import { selectLessonActiveFromAll } from '#/models/progress/selectors';
import type { Id } from '#/models/types';
import {
  ACTIVITY_SYNCED_ON_SERVER,
  FETCH_USER_ACTIVITIES,
  FINISH_USER_ACTIVITY,
  MARK_USER_ACTIVITY_UNANSWERED,
  START_USER_ACTIVITY,
  SYNCHRONIZE_USER_ACTIVITIES,
} from '#/store/ActionTypes';
import { resolve } from '#/store/requestActions';
import type { RequestThunk, Thunk } from '#/store/types';
import { incrementLessonActiveTimeSpent } from '../active-lessons/progressActions';
import { fsaRequest, rawRequest } from '../request/fsaRequest';
import { wouldMeetAll } from '../request/send';
import type { ApiResponse } from '../request/types';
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
    if (duration > 0) dispatch(incrementLessonActiveTimeSpent(lessonActive, duration));
  };

/** For a session or a page that ends: whatever lesson is open gets its time, though no screen will close it. */
export const suspendOpenLesson = (): Thunk => (dispatch, getState) => {
  const activities = Object.values(getUserActivitiesByKey(getState()));
  const learning = activities.find((activity) => isRunning(activity) && activity._lessonActiveCid);
  const lessonActive = selectLessonActiveFromAll(getState(), learning?._lessonActiveCid);
  dispatch(suspendUserActivity({ lessonActive, type: 'learn' }));
};

/** A page that is left sends what waits beside the loop, and each time would count for itself. */
const underWay = new Set<string>();

export const createUserActivity =
  (activity: UserActivity): RequestThunk<UserActivity> =>
  (dispatch, getState) => {
    const mark = (isUnanswered: boolean) => dispatch({ type: MARK_USER_ACTIVITY_UNANSWERED, activity, isUnanswered });
    const request = requests.createUserActivity(activity);
    const answer = fsaRequest(dispatch, getState, request, SYNCHRONIZE_USER_ACTIVITIES, activity);
    const send = defer(() => {
      mark(true);
      return answer.pipe(tap({ error: (error) => wouldMeetAll(error) || mark(false) }));
    });
    const sendOnce = activity.isUnanswered ? dispatch(sendUnlessStored(activity, send)) : send;
    return defer(() => {
      const { cid = '' } = activity;
      if (underWay.has(cid) || !getUserActivitiesByKey(getState())[cid]) return EMPTY;
      underWay.add(cid);
      return sendOnce.pipe(finalize(() => underWay.delete(cid)));
    });
  };

const sendUnlessStored =
  (activity: UserActivity, send: Observable<ApiResponse<UserActivity>>): RequestThunk<UserActivity> =>
  (dispatch, getState) =>
    rawRequest(dispatch, getState, requests.fetchUserActivitiesUrl()).pipe(
      switchMap(({ status, body }) => {
        const stored = body[0]?.activities?.find(
          ({ type, startDate }) => type === activity.type && toTime(startDate) === toTime(activity.startDate),
        );
        if (!stored) return send;
        dispatch({ type: resolve(SYNCHRONIZE_USER_ACTIVITIES), payload: stored, originalData: activity });
        return of({ status, body: stored });
      }),
    );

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
