/*
 * Puts the lesson session slice back to its empty start on LOGOUT, and ignores other actions.
 */
import { LOGOUT } from '#/services/ActionTypes';

export type LessonSessionState = Readonly<Record<string, never>>;

type Action = { type: typeof LOGOUT };

const initialState: LessonSessionState = {};

export function lessonSessionReducer(state = initialState, action: Action): LessonSessionState {
  switch (action.type) {
    case LOGOUT:
      return initialState;
    default:
      return state;
  }
}
