/*
 * Empties the files slice on LOGOUT; an undefined state starts out as the same empty object.
 */
import { LOGOUT } from '#/services/ActionTypes';

export type FilesState = Readonly<Record<string, never>>;

type Action = { type: typeof LOGOUT };

const initialState: FilesState = {};

export function filesReducer(state = initialState, action: Action): FilesState {
  switch (action.type) {
    case LOGOUT:
      return initialState;
    default:
      return state;
  }
}
