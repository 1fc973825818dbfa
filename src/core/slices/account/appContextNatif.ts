/*
 * Keeps the two locales and the owner's member id; LOGOUT clears them together, and other actions
 * return the same state object.
 */
import { LOGOUT } from '#/services/ActionTypes';

export type AppContextNatifState = {
  readonly locale?: string;
  readonly preferredLocale?: string;
  readonly _ownerMemberId?: string | null;
};

type Action = { type: typeof LOGOUT };

const initialState: AppContextNatifState = {};

export function appContextNatifReducer(state = initialState, action: Action): AppContextNatifState {
  switch (action.type) {
    case LOGOUT:
      return initialState;
    default:
      return state;
  }
}
