/*
 * Empties the lesson suggestions slice on LOGOUT; other actions return the state itself and so
 * signal no change.
 */
import { LOGOUT } from '#/services/ActionTypes';

export type LessonsSuggestionState = Readonly<Record<string, never>>;

type Action = { type: typeof LOGOUT };

const initialState: LessonsSuggestionState = {};

export function lessonsSuggestionReducer(state = initialState, action: Action): LessonsSuggestionState {
  switch (action.type) {
    case LOGOUT:
      return initialState;
    default:
      return state;
  }
}
