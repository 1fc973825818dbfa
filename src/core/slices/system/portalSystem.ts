/*
 * Empties the portal system slice on LOGOUT, and returns the current state by reference for other
 * actions.
 */
import { LOGOUT } from '#/services/ActionTypes';

export type PortalSystemState = Readonly<Record<string, never>>;

type Action = { type: typeof LOGOUT };

const initialState: PortalSystemState = {};

export function portalSystemReducer(state = initialState, action: Action): PortalSystemState {
  switch (action.type) {
    case LOGOUT:
      return initialState;
    default:
      return state;
  }
}
