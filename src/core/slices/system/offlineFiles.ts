/*
 * Empties the offline files slice on LOGOUT; other actions get the same object back, without a
 * copy.
 */
import { LOGOUT } from '#/services/ActionTypes';

export type OfflineFilesState = Readonly<Record<string, never>>;

type Action = { type: typeof LOGOUT };

const initialState: OfflineFilesState = {};

export function offlineFilesReducer(state = initialState, action: Action): OfflineFilesState {
  switch (action.type) {
    case LOGOUT:
      return initialState;
    default:
      return state;
  }
}
