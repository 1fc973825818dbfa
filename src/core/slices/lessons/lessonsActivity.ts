/*
 * Empties the lessons activity slice on LOGOUT; other actions get back the very object that they
 * came with.
 */
import { LOGOUT } from '#/services/ActionTypes';

export type LessonsActivityState = Readonly<Record<string, never>>;

type Action = { type: typeof LOGOUT };

const initialState: LessonsActivityState = {};

export function lessonsActivityReducer(state = initialState, action: Action): LessonsActivityState {
  switch (action.type) {
    case LOGOUT:
      return initialState;
    default:
      return state;
  }
}
