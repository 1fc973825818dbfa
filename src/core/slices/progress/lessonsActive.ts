/*
 * Empties the active lessons slice on LOGOUT, and returns the current state by reference for other
 * actions.
 */
import { LOGOUT } from '#/services/ActionTypes';

export type LessonsActiveState = Readonly<Record<string, never>>;

type Action = { type: typeof LOGOUT };

const initialState: LessonsActiveState = {};

export function lessonsActiveReducer(state = initialState, action: Action): LessonsActiveState {
  switch (action.type) {
    case LOGOUT:
      return initialState;
    default:
      return state;
  }
}
