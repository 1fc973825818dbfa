/*
 * Empties the authors slice on LOGOUT; other actions get the same object back, without a copy.
 */
import { LOGOUT } from '#/services/ActionTypes';

export type AuthorsState = Readonly<Record<string, never>>;

type Action = { type: typeof LOGOUT };

const initialState: AuthorsState = {};

export function authorsReducer(state = initialState, action: Action): AuthorsState {
  switch (action.type) {
    case LOGOUT:
      return initialState;
    default:
      return state;
  }
}
