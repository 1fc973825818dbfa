/*
 * Keeps the user's id, token and points, which LOGOUT drops together; other actions return the
 * same state object.
 */
import { LOGOUT } from '#/services/ActionTypes';

export type UserProfileState = { readonly _id?: string; readonly token?: string; readonly points?: number };

type Action = { type: typeof LOGOUT };

const initialState: UserProfileState = {};

export function userProfileReducer(state = initialState, action: Action): UserProfileState {
  switch (action.type) {
    case LOGOUT:
      return initialState;
    default:
      return state;
  }
}
