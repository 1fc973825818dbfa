/*
 * Starts the avatars slice empty and empties it again on LOGOUT; other actions leave the reference
 * unchanged.
 */
import { LOGOUT } from '#/services/ActionTypes';

export type AvatarsState = Readonly<Record<string, never>>;

type Action = { type: typeof LOGOUT };

const initialState: AvatarsState = {};

export function avatarsReducer(state = initialState, action: Action): AvatarsState {
  switch (action.type) {
    case LOGOUT:
      return initialState;
    default:
      return state;
  }
}
