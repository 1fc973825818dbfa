/*
 * Resets the member design slice on LOGOUT; for other actions the state keeps its reference, so
 * nothing looks changed.
 */
import { LOGOUT } from '#/services/ActionTypes';

export type MemberDesignState = Readonly<Record<string, never>>;

type Action = { type: typeof LOGOUT };

const initialState: MemberDesignState = {};

export function memberDesignReducer(state = initialState, action: Action): MemberDesignState {
  switch (action.type) {
    case LOGOUT:
      return initialState;
    default:
      return state;
  }
}
