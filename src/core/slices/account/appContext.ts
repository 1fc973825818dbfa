/*
 * Keeps the selected configuration's id until LOGOUT, which drops it; other actions return the
 * same state object.
 */
import { LOGOUT } from '#/services/ActionTypes';

export type AppContextState = { readonly selectedConfigId?: string };

type Action = { type: typeof LOGOUT };

const initialState: AppContextState = {};

export function appContextReducer(state = initialState, action: Action): AppContextState {
  switch (action.type) {
    case LOGOUT:
      return initialState;
    default:
      return state;
  }
}
