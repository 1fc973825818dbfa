/*
 * Empties the user groups slice on LOGOUT, and returns the state it was given for other actions.
 */
import { LOGOUT } from '#/services/ActionTypes';

export type UserGroupsState = Readonly<Record<string, never>>;

type Action = { type: typeof LOGOUT };

const initialState: UserGroupsState = {};

export function userGroupsReducer(state = initialState, action: Action): UserGroupsState {
  switch (action.type) {
    case LOGOUT:
      return initialState;
    default:
      return state;
  }
}
