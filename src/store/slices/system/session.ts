import { CHANGE_OWNER_MEMBER_ID, LOGOUT } from '#/store/ActionTypes';

/** A session is one learner's time in one organisation. The slices start afresh with each. */
export type SessionState = {
  /** Counts the sessions of this launch. */
  readonly serial: number;
  readonly hasLoggedOut: boolean;
};

type Action = { type: typeof LOGOUT } | { type: typeof CHANGE_OWNER_MEMBER_ID };

export function sessionReducer(state: SessionState = { serial: 0, hasLoggedOut: false }, action: Action): SessionState {
  switch (action.type) {
    case LOGOUT:
      return { serial: state.serial + 1, hasLoggedOut: true };
    case CHANGE_OWNER_MEMBER_ID:
      return { ...state, serial: state.serial + 1 };
    default:
      return state;
  }
}
