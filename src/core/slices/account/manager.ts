/*
 * Resets the manager slice to its empty start on LOGOUT, and hands back the same object otherwise.
 */
import { LOGOUT } from '#/services/ActionTypes';

export type ManagerState = Readonly<Record<string, never>>;

type Action = { type: typeof LOGOUT };

const initialState: ManagerState = {};

export function managerReducer(state = initialState, action: Action): ManagerState {
  switch (action.type) {
    case LOGOUT:
      return initialState;
    default:
      return state;
  }
}
