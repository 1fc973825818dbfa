import { CHANGE_OWNER_MEMBER_ID, LOGOUT, SELECTED_ACTING_USER_ID } from '#/store/ActionTypes';
import { isChosenLogout, type LogoutAction } from '#/store/logoutAction';

/** A session is one learner's time in one organisation, acting for one account. */
export type SessionState = {
  /** Counts the sessions of this launch. */
  readonly serial: number;
  readonly hasLoggedOut: boolean;
  /** Nobody here has asked for that logout: a token has expired, say. */
  readonly isInterrupted: boolean;
  /** The server has refused the token. A logout in another tab is an interruption too, but somebody has chosen it. */
  readonly hasExpired: boolean;
};

type Action = LogoutAction | { type: typeof CHANGE_OWNER_MEMBER_ID | typeof SELECTED_ACTING_USER_ID };

const initialState: SessionState = { serial: 0, hasLoggedOut: false, isInterrupted: false, hasExpired: false };

export function sessionReducer(state = initialState, action: Action): SessionState {
  switch (action.type) {
    case LOGOUT:
      return {
        serial: state.serial + 1,
        hasLoggedOut: true,
        isInterrupted: !isChosenLogout(action),
        hasExpired: Boolean(action.logoutConfig?.fromAuthError),
      };
    case CHANGE_OWNER_MEMBER_ID:
    case SELECTED_ACTING_USER_ID:
      return { ...state, serial: state.serial + 1 };
    default:
      return state;
  }
}
