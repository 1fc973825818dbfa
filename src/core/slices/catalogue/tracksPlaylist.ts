/*
 * Puts the tracks playlist slice back to its empty start on LOGOUT; other actions keep the state's
 * reference.
 */
import { LOGOUT } from '#/services/ActionTypes';

export type TracksPlaylistState = Readonly<Record<string, never>>;

type Action = { type: typeof LOGOUT };

const initialState: TracksPlaylistState = {};

export function tracksPlaylistReducer(state = initialState, action: Action): TracksPlaylistState {
  switch (action.type) {
    case LOGOUT:
      return initialState;
    default:
      return state;
  }
}
