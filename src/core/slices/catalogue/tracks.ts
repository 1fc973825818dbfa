/*
 * Empties the tracks slice on LOGOUT; an undefined state starts out as the same empty object.
 */
import { LOGOUT } from '#/services/ActionTypes';

export type TracksState = Readonly<Record<string, never>>;

type Action = { type: typeof LOGOUT };

const initialState: TracksState = {};

export function tracksReducer(state = initialState, action: Action): TracksState {
  switch (action.type) {
    case LOGOUT:
      return initialState;
    default:
      return state;
  }
}
