/*
 * Empties the lesson recommendations slice on LOGOUT; other actions return the state itself, so
 * subscribers see no change here.
 */
import { LOGOUT } from '#/services/ActionTypes';

export type LessonRecommandationsState = Readonly<Record<string, never>>;

type Action = { type: typeof LOGOUT };

const initialState: LessonRecommandationsState = {};

export function lessonRecommandationsReducer(state = initialState, action: Action): LessonRecommandationsState {
  switch (action.type) {
    case LOGOUT:
      return initialState;
    default:
      return state;
  }
}
