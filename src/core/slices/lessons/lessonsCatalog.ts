/*
 * Empties the lessons catalog slice on LOGOUT; a repeated LOGOUT yields the same object and so no
 * change.
 */
import { LOGOUT } from '#/services/ActionTypes';

export type LessonsCatalogState = Readonly<Record<string, never>>;

type Action = { type: typeof LOGOUT };

const initialState: LessonsCatalogState = {};

export function lessonsCatalogReducer(state = initialState, action: Action): LessonsCatalogState {
  switch (action.type) {
    case LOGOUT:
      return initialState;
    default:
      return state;
  }
}
