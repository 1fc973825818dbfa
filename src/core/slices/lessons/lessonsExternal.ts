/*
 * Puts the external lessons slice back to its empty start on LOGOUT; other actions keep the
 * state's reference.
 */
import { LOGOUT } from '#/services/ActionTypes';

export type LessonsExternalState = Readonly<Record<string, never>>;

type Action = { type: typeof LOGOUT };

const initialState: LessonsExternalState = {};

export function lessonsExternalReducer(state = initialState, action: Action): LessonsExternalState {
  switch (action.type) {
    case LOGOUT:
      return initialState;
    default:
      return state;
  }
}
