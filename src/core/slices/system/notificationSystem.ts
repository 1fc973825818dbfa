/*
 * Empties the notification system slice on LOGOUT; other actions return the state itself and so
 * signal no change.
 */
import { LOGOUT } from '#/services/ActionTypes';

export type NotificationSystemState = Readonly<Record<string, never>>;

type Action = { type: typeof LOGOUT };

const initialState: NotificationSystemState = {};

export function notificationSystemReducer(state = initialState, action: Action): NotificationSystemState {
  switch (action.type) {
    case LOGOUT:
      return initialState;
    default:
      return state;
  }
}
