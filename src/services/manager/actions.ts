import { catchError, type Observable, switchMap } from 'rxjs';
import type { ManagedGroupStats, ManagedUser, ManagedUserStats } from '#/models/manager/managedUser';
import type { LessonSession } from '#/models/sessions/lessonSession';
import type { LessonRegistrationStatus } from '#/models/sessions/sessionEnums';
import type { Id } from '#/models/types';
import type { TimeSpentStats } from '#/models/user/timeSpent';
import * as Types from '#/store/ActionTypes';
import type { RequestThunk, Thunk } from '#/store/types';
import { ignoreFailure } from '../request/fireAndForget';
import { fsaRequest } from '../request/fsaRequest';
import { fetchUserTimeSpentStatsUrl, type TimeSpentQuery, toIsoPeriod } from '../user/requests';
import type { GroupUsersAnswer, NewUser, UserOfGroup } from './requests';
import * as requests from './requests';

/** Its answer replaces the users of every group. */
export const fetchManagedUsers =
  (groupIds?: readonly Id[]): RequestThunk<GroupUsersAnswer> =>
  (dispatch, getState) =>
    fsaRequest(dispatch, getState, requests.getManagedUsers(groupIds), Types.FETCH_MANAGED_USERS);

export const fetchManagedUsersGlobalStats =
  (groupIds?: readonly Id[]): RequestThunk<readonly ManagedGroupStats[]> =>
  (dispatch, getState) =>
    fsaRequest(
      dispatch,
      getState,
      requests.getManagedUsersGlobalStats(groupIds),
      Types.FETCH_MANAGED_USERS_GLOBAL_STATS,
    );

export const fetchSingleManagedUser =
  (user: UserOfGroup): RequestThunk<ManagedUser> =>
  (dispatch, getState) =>
    fsaRequest(dispatch, getState, requests.fetchSingleManagedUserUrl(user), Types.FETCH_SINGLE_MANAGED_USER, user);

export const fetchManagedUserStats =
  (groupId: Id, userId: Id): RequestThunk<ManagedUserStats> =>
  (dispatch, getState) => {
    const request = requests.getManagedUserStats(groupId, userId);
    return fsaRequest(dispatch, getState, request, Types.FETCH_MANAGED_USER_STATS, { groupId, userId });
  };

export const fetchManagedUserTimeSpentStats =
  (query: TimeSpentQuery & { userId: Id }): RequestThunk<TimeSpentStats> =>
  (dispatch, getState) => {
    const data = { userId: query.userId, ...toIsoPeriod(query) };
    return fsaRequest(
      dispatch,
      getState,
      fetchUserTimeSpentStatsUrl(query),
      Types.FETCH_MANAGED_USER_TIME_SPENT_STATS,
      data,
    );
  };

export const changeUserStatsFilters = ({ userId, ...period }: Omit<TimeSpentQuery, 'groupBy'> & { userId: Id }) =>
  ({ type: Types.CHANGE_USER_STATS_FILTERS, userId, filters: toIsoPeriod(period) }) as const;

export const hideUserDeactivationWarning = (userId: Id) =>
  ({ type: Types.IGNORE_USER_DEACTIVATION_WARNING, userId }) as const;

export const createUser =
  (user: NewUser): RequestThunk<{ readonly _id?: Id } | undefined> =>
  (dispatch, getState) =>
    fsaRequest(dispatch, getState, requests.createUserUrl(user), Types.CREATE_MANAGED_USER);

export const updateUser =
  (user: UserOfGroup & NewUser): RequestThunk =>
  (dispatch, getState) =>
    fsaRequest(dispatch, getState, requests.updateUserUrl(user), Types.UPDATE_MANAGED_USER, { userId: user.userId });

export const deactivateUser =
  (user: { userId: Id }): RequestThunk =>
  (dispatch, getState) =>
    fsaRequest(dispatch, getState, requests.deactivateUserUrl(user), Types.DEACTIVATE_MANAGED_USER, user);

/** Fails only when the user was not created. */
export const createUserAndFetchUserData =
  ({ userGroupId, fields }: NewUser): Thunk<Observable<unknown>> =>
  (dispatch) =>
    dispatch(createUser({ userGroupId, fields })).pipe(
      switchMap(({ body }) => dispatch(fetchSavedUser({ userId: body?._id ?? '', userGroupId }))),
    );

/** Fails only when the user was not changed. */
export const updateUserAndFetchUserData =
  ({ fields, ...user }: UserOfGroup & NewUser): Thunk<Observable<unknown>> =>
  (dispatch) =>
    dispatch(updateUser({ ...user, fields })).pipe(switchMap(() => dispatch(fetchSavedUser(user))));

export const fetchManagedUsersSessions =
  (group: { userGroupId?: Id }): RequestThunk<readonly LessonSession[]> =>
  (dispatch, getState) =>
    fsaRequest(dispatch, getState, requests.fetchManagedUsersSessionsUrl(group), Types.FETCH_MANAGED_USERS_SESSIONS);

export type RegistrationDecision = { sessionId: Id; userId: Id; status: LessonRegistrationStatus };

/** On this device only, until `updateManagedUserRegistrationsStatuses` sends it. */
export const decideOnRegistration = (decision: RegistrationDecision & { managerId: Id }) =>
  ({ type: Types.UPDATE_MANAGED_USER_LOCAL_REGISTRATION_STATUS, ...decision }) as const;

export const updateManagedUserRegistrationsStatuses =
  (sessions: readonly LessonSession[]): RequestThunk =>
  (dispatch, getState) =>
    fsaRequest(
      dispatch,
      getState,
      requests.updateManagedUserRegistrationsStatusesUrl(sessions),
      Types.SAVE_MANAGED_USERS_REGISTRATIONS,
      { sessions },
    );

/** Where the one record doesn't come, the group's list may. Neither failure undoes what was saved. */
const fetchSavedUser =
  (user: UserOfGroup): Thunk<Observable<unknown>> =>
  (dispatch) =>
    dispatch(fetchSingleManagedUser(user)).pipe(
      catchError(() => dispatch(fetchManagedUsers([user.userGroupId]))),
      ignoreFailure(),
    );
