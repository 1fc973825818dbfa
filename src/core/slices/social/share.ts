/*
 * Empties the share slice on LOGOUT; other actions get the same object back, without a copy.
 */
import { LOGOUT } from '#/services/ActionTypes';

export type ShareState = Readonly<Record<string, never>>;

type Action = { type: typeof LOGOUT };

const initialState: ShareState = {};

export function shareReducer(state = initialState, action: Action): ShareState {
  switch (action.type) {
    case LOGOUT:
      return initialState;
    default:
      return state;
  }
}
