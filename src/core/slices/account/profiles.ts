/*
 * Empties the profiles slice on LOGOUT; a second LOGOUT returns the same shared object and so
 * changes nothing.
 */
import { LOGOUT } from '#/services/ActionTypes';

export type ProfilesState = Readonly<Record<string, never>>;

type Action = { type: typeof LOGOUT };

const initialState: ProfilesState = {};

export function profilesReducer(state = initialState, action: Action): ProfilesState {
  switch (action.type) {
    case LOGOUT:
      return initialState;
    default:
      return state;
  }
}
