/*
 * Puts the user activity slice back to its empty start on LOGOUT; other actions keep the state's
 * reference.
 */
import { LOGOUT } from '#/services/ActionTypes';

export type UserActivityState = Readonly<Record<string, never>>;

type Action = { type: typeof LOGOUT };

const initialState: UserActivityState = {};

export function userActivityReducer(state = initialState, action: Action): UserActivityState {
  switch (action.type) {
    case LOGOUT:
      return initialState;
    default:
      return state;
  }
}
