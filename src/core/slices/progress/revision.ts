/*
 * Empties the revision slice on LOGOUT; an undefined state starts out as the same empty object.
 */
import { LOGOUT } from '#/services/ActionTypes';

export type RevisionState = Readonly<Record<string, never>>;

type Action = { type: typeof LOGOUT };

const initialState: RevisionState = {};

export function revisionReducer(state = initialState, action: Action): RevisionState {
  switch (action.type) {
    case LOGOUT:
      return initialState;
    default:
      return state;
  }
}
