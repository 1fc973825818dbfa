/*
 * Empties the user notifications slice on LOGOUT; an undefined state, as at store creation, also
 * becomes the empty start.
 */
import { LOGOUT } from '#/services/ActionTypes';

export type UserNotificationsState = Readonly<Record<string, never>>;

type Action = { type: typeof LOGOUT };

const initialState: UserNotificationsState = {};

export function userNotificationsReducer(state = initialState, action: Action): UserNotificationsState {
  switch (action.type) {
    case LOGOUT:
      return initialState;
    default:
      return state;
  }
}
