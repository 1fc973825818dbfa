/*
 * Queues notifications in order of arrival, adding at the end and removing by position. A logout
 * empties the queue.
 */
import type { IPopupNotification } from '#/models/portals/popupNotification';
import { LOGOUT } from '#/store/ActionTypes';
import { ADD_NOTIFICATION, REMOVE_NOTIFICATION } from '#/store/action-types/AppContextActionTypes';
import type { LogoutAction } from '#/store/logoutAction';

/** The queue of pop-up notifications. It is not restored: each launch starts with none. */
export type NotificationSystemState = { readonly notifications: readonly IPopupNotification[] };

type Action =
  | { type: typeof ADD_NOTIFICATION; notification: IPopupNotification }
  | { type: typeof REMOVE_NOTIFICATION; index: number }
  | LogoutAction;

const initialState: NotificationSystemState = { notifications: [] };

export function notificationSystemReducer(state = initialState, action: Action): NotificationSystemState {
  switch (action.type) {
    case ADD_NOTIFICATION:
      return { notifications: [...state.notifications, action.notification] };
    case REMOVE_NOTIFICATION:
      // A position outside the queue leaves the state as it is.
      if (!state.notifications[action.index]) return state;
      // Later entries move up: removing index 1 from `a`, `b`, `c` puts `c` at index 1. An index
      // read before a removal may therefore point to another notification afterwards.
      return { notifications: state.notifications.filter((_, index) => index !== action.index) };
    case LOGOUT:
      return initialState;
    default:
      return state;
  }
}
