import { filterMap, indexBy } from '#/models/helpers/collections';
import { mergeDeep } from '#/models/helpers/mergeDeep';
import type { ResultsOrList } from '#/models/helpers/shapes';
import type { ById, IsoDate, LoadingStatus } from '#/models/types';
import type { UserGroup } from '#/models/user/userGroup';
import { CHANGE_OWNER_MEMBER_ID, FETCH_DEMO_GROUPS, FETCH_USER_GROUPS, LOGOUT } from '#/store/ActionTypes';
import { assign } from '#/store/assign';
import type { LogoutAction } from '#/store/logoutAction';
import { REHYDRATE, type RehydrateAction } from '#/store/rehydrate';
import { type RequestActions, reject, resolve } from '#/store/requestActions';
import { advanceSince } from '../records';

export type UserGroupsState = {
  readonly userGroups: ById<UserGroup>;
  readonly status: LoadingStatus;
  readonly since: IsoDate | null;
  /** The groups that a visitor may join to try the app. */
  readonly demoGroups: DemoGroups;
  readonly demoStatus: LoadingStatus;
};

export type GroupsAnswer = { readonly results?: readonly UserGroup[] };

export type DemoGroups = ResultsOrList<UserGroup> | null | undefined;

type Action =
  | RequestActions<typeof FETCH_USER_GROUPS, GroupsAnswer>
  | RequestActions<typeof FETCH_DEMO_GROUPS, DemoGroups>
  | RehydrateAction<'userGroups', UserGroupsState>
  | { type: typeof CHANGE_OWNER_MEMBER_ID }
  | LogoutAction;

const initialState: UserGroupsState = { userGroups: {}, status: null, since: null, demoGroups: {}, demoStatus: null };

export function userGroupsReducer(state = initialState, action: Action): UserGroupsState {
  switch (action.type) {
    case FETCH_USER_GROUPS:
      return assign(state, { status: 'loading' });
    case resolve(FETCH_USER_GROUPS):
      return assign(receiveGroups(state, action.payload), { status: 'loading-success' });
    case reject(FETCH_USER_GROUPS):
      return assign(state, { status: 'loading-error' });
    case FETCH_DEMO_GROUPS:
      return assign(state, { demoStatus: 'loading' });
    case resolve(FETCH_DEMO_GROUPS):
      return { ...state, demoGroups: action.payload, demoStatus: 'loading-success' };
    case reject(FETCH_DEMO_GROUPS):
      return assign(state, { demoStatus: 'loading-error' });
    case REHYDRATE: {
      const stored = action.payload.userGroups;
      return stored ? { ...initialState, ...stored, status: null, demoStatus: null } : state;
    }
    case CHANGE_OWNER_MEMBER_ID:
    case LOGOUT:
      return initialState;
    default:
      return state;
  }
}

/** An answer is the user's whole list, whatever `since` was sent: a group that it lacks has been left. */
function receiveGroups(state: UserGroupsState, { results }: GroupsAnswer) {
  if (!results) return state;
  const received = indexBy(results, '_id');
  const remaining = filterMap(state.userGroups, (_group, id) => id in received);
  return assign(state, { userGroups: mergeDeep(remaining, received), since: advanceSince(state.since, results) });
}
