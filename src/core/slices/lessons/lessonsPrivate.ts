/*
 * Empties the private lessons slice on LOGOUT; an undefined state starts out as that same empty
 * object.
 */
import { LOGOUT } from '#/services/ActionTypes';

export type LessonsPrivateState = Readonly<Record<string, never>>;

type Action = { type: typeof LOGOUT };

const initialState: LessonsPrivateState = {};

export function lessonsPrivateReducer(state = initialState, action: Action): LessonsPrivateState {
  switch (action.type) {
    case LOGOUT:
      return initialState;
    default:
      return state;
  }
}
