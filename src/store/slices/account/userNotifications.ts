import { indexBy } from '#/models/helpers/collections';
import { mergeDeep } from '#/models/helpers/mergeDeep';
import type { UserNotification } from '#/models/notifications/userNotification';
import type { ById, IsoDate, LoadingStatus } from '#/models/types';
import { FETCH_USER_NOTIFICATIONS, LOGOUT, SELECT_MEMBER_CONFIG } from '#/store/ActionTypes';
import { assign } from '#/store/assign';
import type { LogoutAction } from '#/store/logoutAction';
import { REHYDRATE, type RehydrateAction } from '#/store/rehydrate';
import { type RequestActions, reject, resolve } from '#/store/requestActions';
import { advanceSince } from '../records';

export type UserNotificationsState = {
  readonly userNotifications: ById<UserNotification>;
  readonly status: LoadingStatus;
  readonly since: IsoDate | null;
};

type Action =
  | RequestActions<typeof FETCH_USER_NOTIFICATIONS, readonly UserNotification[]>
  | RehydrateAction<'userNotifications', UserNotificationsState>
  | { type: typeof SELECT_MEMBER_CONFIG }
  | LogoutAction;

const initialState: UserNotificationsState = { userNotifications: {}, status: null, since: null };

export function userNotificationsReducer(state = initialState, action: Action): UserNotificationsState {
  switch (action.type) {
    case FETCH_USER_NOTIFICATIONS:
      return assign(state, { status: 'loading' });
    case resolve(FETCH_USER_NOTIFICATIONS):
      return assign(state, {
        userNotifications: mergeDeep(state.userNotifications, indexBy(action.payload, '_id')),
        since: advanceSince(state.since, action.payload),
        status: 'loading-success',
      });
    case reject(FETCH_USER_NOTIFICATIONS):
      return assign(state, { status: 'loading-error' });
    case REHYDRATE:
      return action.payload.userNotifications ? { ...initialState, ...action.payload.userNotifications } : state;
    case SELECT_MEMBER_CONFIG:
    case LOGOUT:
      return initialState;
    default:
      return state;
  }
}
