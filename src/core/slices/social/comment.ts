/*
 * Puts the comment slice back to its empty start on LOGOUT, and ignores other actions.
 */
import { LOGOUT } from '#/services/ActionTypes';

export type CommentState = Readonly<Record<string, never>>;

type Action = { type: typeof LOGOUT };

const initialState: CommentState = {};

export function commentReducer(state = initialState, action: Action): CommentState {
  switch (action.type) {
    case LOGOUT:
      return initialState;
    default:
      return state;
  }
}
