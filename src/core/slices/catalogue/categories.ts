/*
 * Empties the categories slice on LOGOUT, and returns the current state by reference for other
 * actions.
 */
import { LOGOUT } from '#/services/ActionTypes';

export type CategoriesState = Readonly<Record<string, never>>;

type Action = { type: typeof LOGOUT };

const initialState: CategoriesState = {};

export function categoriesReducer(state = initialState, action: Action): CategoriesState {
  switch (action.type) {
    case LOGOUT:
      return initialState;
    default:
      return state;
  }
}
