/*
 * Puts the loading status slice back to its empty start on LOGOUT, and ignores other actions.
 */
import { LOGOUT } from '#/services/ActionTypes';

export type LoadingStatusState = Readonly<Record<string, never>>;

type Action = { type: typeof LOGOUT };

const initialState: LoadingStatusState = {};

export function loadingStatusReducer(state = initialState, action: Action): LoadingStatusState {
  switch (action.type) {
    case LOGOUT:
      return initialState;
    default:
      return state;
  }
}
