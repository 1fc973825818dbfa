import { filterMap, indexBy, type Keyed, mapValues, omitKeys, toList, upsert } from '#/models/helpers/collections';
import { mergeDeep } from '#/models/helpers/mergeDeep';
import type { ManagedGroupStats, ManagedGroupUsers, ManagedUser, ManagedUserStats } from '#/models/manager/managedUser';
import type { LessonSession } from '#/models/sessions/lessonSession';
import type { LessonRegistrationStatus } from '#/models/sessions/sessionEnums';
import type { ById, Id, LoadingStatus } from '#/models/types';
import type { Period, TimeSpentStats } from '#/models/user/timeSpent';
import type { UserGroup } from '#/models/user/userGroup';
import * as Types from '#/store/ActionTypes';
import { assign } from '#/store/assign';
import type { LogoutAction } from '#/store/logoutAction';
import { REHYDRATE, type RehydrateAction } from '#/store/rehydrate';
import { type RequestActions, reject, resolve, type SuccessAction } from '#/store/requestActions';

type Decision = { sessionId: Id; userId: Id; managerId: Id; status: LessonRegistrationStatus };

/** What a team manager sees of the people whom they manage. */
export type ManagerState = Readonly<Record<StatusField, LoadingStatus>> & {
  readonly userGroups: ById<UserGroup>;
  readonly usersByGroup: ById<ManagedGroupUsers>;
  readonly globalStats: ById<ManagedGroupStats>;
  /** Those of the user who was asked for last. */
  readonly userStats: ManagedUserStats;
  readonly userTimeSpentStats: ById<TimeSpentStats>;
  readonly userTimeSpentFilters: ById<Period>;
  /** With the manager's decisions on registrations, saved or not. */
  readonly managedUsersSessions: ById<LessonSession>;
  /** Those that are not saved yet, by session and user. They are laid over the sessions that are fetched. */
  readonly registrationDecisions: Keyed<Decision>;
  readonly ignoreUserDeactivationWarnings: ById<true>;
};

const REQUEST_STATUSES = [
  [Types.FETCH_MANAGED_USER_GROUPS, 'userGroupsLoadingStatus'],
  [Types.FETCH_MANAGED_USERS, 'usersByGroupLoadingStatus'],
  [Types.FETCH_MANAGED_USERS_GLOBAL_STATS, 'globalStatsLoadingStatus'],
  [Types.FETCH_MANAGED_USER_STATS, 'userStatsLoadingStatus'],
  [Types.FETCH_MANAGED_USER_TIME_SPENT_STATS, 'userTimeSpentStatsLoadingStatus'],
  [Types.FETCH_MANAGED_USERS_SESSIONS, 'managedUsersSessionsLoadingStatus'],
  [Types.DEACTIVATE_MANAGED_USER, 'deactivateUserLoadingStatus'],
] as const;

type StatusField = (typeof REQUEST_STATUSES)[number][1];

type Action =
  | RequestActions<typeof Types.FETCH_MANAGED_USER_GROUPS, readonly UserGroup[]>
  | RequestActions<typeof Types.FETCH_MANAGED_USERS, readonly { _groupId: Id; userList?: readonly ManagedUser[] }[]>
  | RequestActions<typeof Types.FETCH_MANAGED_USERS_GLOBAL_STATS, readonly ManagedGroupStats[]>
  | RequestActions<typeof Types.FETCH_MANAGED_USER_STATS, ManagedUserStats, { groupId: Id; userId: Id }>
  | RequestActions<typeof Types.FETCH_MANAGED_USER_TIME_SPENT_STATS, TimeSpentStats, Period & { userId: Id }>
  | RequestActions<typeof Types.FETCH_MANAGED_USERS_SESSIONS, readonly LessonSession[]>
  | RequestActions<typeof Types.DEACTIVATE_MANAGED_USER, unknown, { userId: Id }>
  | SuccessAction<typeof Types.SAVE_MANAGED_USERS_REGISTRATIONS, unknown, { sessions: readonly LessonSession[] }>
  | SuccessAction<typeof Types.FETCH_SINGLE_MANAGED_USER, ManagedUser, { userId: Id; userGroupId: Id }>
  | ({ type: typeof Types.UPDATE_MANAGED_USER_LOCAL_REGISTRATION_STATUS } & Decision)
  | { type: typeof Types.CHANGE_USER_STATS_FILTERS; userId: Id; filters: Period }
  | { type: typeof Types.IGNORE_USER_DEACTIVATION_WARNING; userId: Id }
  | RehydrateAction<'manager', ManagerState>
  | LogoutAction;

const initialState: ManagerState = {
  userGroups: {},
  usersByGroup: {},
  globalStats: {},
  userStats: {},
  userTimeSpentStats: {},
  userTimeSpentFilters: {},
  managedUsersSessions: {},
  registrationDecisions: {},
  ignoreUserDeactivationWarnings: {},
  userGroupsLoadingStatus: null,
  usersByGroupLoadingStatus: null,
  globalStatsLoadingStatus: null,
  userStatsLoadingStatus: null,
  userTimeSpentStatsLoadingStatus: null,
  managedUsersSessionsLoadingStatus: null,
  deactivateUserLoadingStatus: null,
};

export function managerReducer(state = initialState, action: Action): ManagerState {
  const next = reduceRecords(state, action);
  const status = STATUS_OF_ACTION.get(action.type);
  return status ? assign(next, status) : next;
}

const STATUS_OF_ACTION = new Map<string, Partial<ManagerState>>(
  REQUEST_STATUSES.flatMap(([type, field]) => [
    [type, { [field]: 'loading' }],
    [resolve(type), { [field]: 'loading-success' }],
    [reject(type), { [field]: 'loading-error' }],
  ]),
);

function reduceRecords(state: ManagerState, action: Action): ManagerState {
  switch (action.type) {
    case resolve(Types.FETCH_MANAGED_USER_GROUPS):
      return { ...state, userGroups: indexBy(action.payload, '_id') };
    case resolve(Types.FETCH_MANAGED_USERS): {
      const groups = action.payload.map((group) => ({ ...group, userList: indexBy(group.userList, '_userId') }));
      return { ...state, usersByGroup: indexBy(groups, '_groupId') };
    }
    case resolve(Types.FETCH_MANAGED_USERS_GLOBAL_STATS):
      return { ...state, globalStats: indexBy(action.payload, '_groupId') };
    case resolve(Types.FETCH_MANAGED_USER_STATS):
      return { ...state, userStats: { ...action.payload, ...action.originalData } };
    case resolve(Types.FETCH_MANAGED_USERS_SESSIONS):
      return Object.values(state.registrationDecisions).reduce(applyDecision, {
        ...state,
        managedUsersSessions: indexBy(action.payload, '_id'),
      });
    case resolve(Types.SAVE_MANAGED_USERS_REGISTRATIONS): {
      const isUnsaved = (decision: Decision) => !action.originalData.sessions.some((sent) => holds(sent, decision));
      return { ...state, registrationDecisions: filterMap(state.registrationDecisions, isUnsaved) };
    }
    case resolve(Types.FETCH_MANAGED_USER_TIME_SPENT_STATS): {
      const { userId, startDate, endDate } = action.originalData;
      const stats = { ...action.payload, startDate, endDate };
      return { ...state, userTimeSpentStats: { ...state.userTimeSpentStats, [userId]: stats } };
    }
    case resolve(Types.FETCH_SINGLE_MANAGED_USER): {
      const _groupId = action.originalData.userGroupId;
      const group = state.usersByGroup[_groupId];
      const userList = { ...group?.userList, [action.payload._userId]: action.payload };
      return { ...state, usersByGroup: { ...state.usersByGroup, [_groupId]: { ...group, _groupId, userList } } };
    }
    case resolve(Types.DEACTIVATE_MANAGED_USER):
      return assign(state, {
        usersByGroup: mapValues(state.usersByGroup, (group) =>
          assign(group, { userList: omitKeys(group.userList, [action.originalData.userId]) }),
        ),
      });
    case Types.UPDATE_MANAGED_USER_LOCAL_REGISTRATION_STATUS:
      return recordDecision(state, action);
    case Types.CHANGE_USER_STATS_FILTERS:
      return { ...state, userTimeSpentFilters: { ...state.userTimeSpentFilters, [action.userId]: action.filters } };
    case Types.IGNORE_USER_DEACTIVATION_WARNING:
      return {
        ...state,
        ignoreUserDeactivationWarnings: { ...state.ignoreUserDeactivationWarnings, [action.userId]: true },
      };
    case REHYDRATE:
      return action.payload.manager ? endInterruptedRequests({ ...initialState, ...action.payload.manager }) : state;
    case Types.LOGOUT:
      return initialState;
    default:
      return state;
  }
}

function recordDecision(state: ManagerState, { sessionId, userId, managerId, status }: Decision) {
  const decision = { sessionId, userId, managerId, status };
  const registrationDecisions = { ...state.registrationDecisions, [`${sessionId} ${userId}`]: decision };
  return applyDecision({ ...state, registrationDecisions }, decision);
}

function applyDecision(state: ManagerState, { sessionId, userId, managerId, status }: Decision) {
  const registrations = state.managedUsersSessions[sessionId]?.registrations?.map((registration) => {
    if (registration._userId !== userId) return registration;
    const known = registration.validations?.managers;
    const own = known?.find(({ _managerId }) => _managerId === managerId);
    const managers = upsert(known, { ...own, _managerId: managerId, status }, (decision) => decision === own);
    return mergeDeep(registration, { validations: { managers } });
  });
  return registrations ? mergeDeep(state, { managedUsersSessions: { [sessionId]: { registrations } } }) : state;
}

const holds = ({ _id, registrations }: LessonSession, { sessionId, userId, managerId, status }: Decision) =>
  _id === sessionId &&
  toList(registrations)
    .find((registration) => registration._userId === userId)
    ?.validations?.managers?.some((own) => own._managerId === managerId && own.status === status);

/** No answer will come for what was under way when the app stopped. */
const endInterruptedRequests = (state: ManagerState): ManagerState => ({
  ...state,
  ...Object.fromEntries(REQUEST_STATUSES.flatMap(([, field]) => (state[field] === 'loading' ? [[field, null]] : []))),
});
