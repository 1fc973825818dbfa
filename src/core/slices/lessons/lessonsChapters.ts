/*
 * Empties the lessons chapters slice on LOGOUT, and returns the current state by reference for
 * other actions.
 */
import { LOGOUT } from '#/services/ActionTypes';

export type LessonsChaptersState = Readonly<Record<string, never>>;

type Action = { type: typeof LOGOUT };

const initialState: LessonsChaptersState = {};

export function lessonsChaptersReducer(state = initialState, action: Action): LessonsChaptersState {
  switch (action.type) {
    case LOGOUT:
      return initialState;
    default:
      return state;
  }
}
