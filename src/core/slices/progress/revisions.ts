/*
 * Puts the revisions slice back to its empty start on LOGOUT; other actions keep the state's
 * reference.
 */
import { LOGOUT } from '#/services/ActionTypes';

export type RevisionsState = Readonly<Record<string, never>>;

type Action = { type: typeof LOGOUT };

const initialState: RevisionsState = {};

export function revisionsReducer(state = initialState, action: Action): RevisionsState {
  switch (action.type) {
    case LOGOUT:
      return initialState;
    default:
      return state;
  }
}
