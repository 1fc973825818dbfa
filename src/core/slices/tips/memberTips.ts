/*
 * Empties the member tips slice on LOGOUT; an undefined state starts out as the same empty object.
 */
import { LOGOUT } from '#/services/ActionTypes';

export type MemberTipsState = Readonly<Record<string, never>>;

type Action = { type: typeof LOGOUT };

const initialState: MemberTipsState = {};

export function memberTipsReducer(state = initialState, action: Action): MemberTipsState {
  switch (action.type) {
    case LOGOUT:
      return initialState;
    default:
      return state;
  }
}
