/*
 * Binds each request for activity statistics to the action type its outcome is dispatched under.
 * Where the figures belong to one user or lesson, a third function picks that id out of the call's
 * own arguments.
 */
import * as Types from '#/store/ActionTypes';
import { operation } from '../operations';
import * as requests from './requests';

export const fetchUsersActivities = operation(Types.FETCH_USERS_ACTIVITIES, requests.userActivityUrl);

export const fetchUserActivityOnUser = operation(
  Types.FETCH_USERS_ACTIVITIES_ON_USER,
  requests.userActivityForUserUrl,
  (_start, _end, _userId) => ({ _userId }),
);

export const fetchUserActivityOnCapsule = operation(
  Types.FETCH_USERS_ACTIVITIES_ON_CAPSULE,
  requests.userActivityOnCapsuleUrl,
  (_start, _end, _lessonId) => ({ _lessonId }),
);

/**
 * Shares its action type with fetchUserActivityOnCapsule, so both must supply the id under the
 * same key, _lessonId.
 */
export const fetchUserActivityOnCapsuleWithGroupId = operation(
  Types.FETCH_USERS_ACTIVITIES_ON_CAPSULE,
  requests.userActivityOnCapsuleWithGroupIdUrl,
  ({ lessonId }) => ({ _lessonId: lessonId }),
);

export const updateLessonUsersActivitiesGraphsStatsGroupBy = (groupBy: string) =>
  ({ type: Types.UPDATE_LESSON_USERS_ACTIVITIES_GRAPHS_STATS_GROUP_BY, payload: { groupBy } }) as const;
