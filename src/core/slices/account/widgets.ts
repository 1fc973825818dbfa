/*
 * Puts the widgets slice back to its empty start on LOGOUT, and ignores other actions.
 */
import { LOGOUT } from '#/services/ActionTypes';

export type WidgetsState = Readonly<Record<string, never>>;

type Action = { type: typeof LOGOUT };

const initialState: WidgetsState = {};

export function widgetsReducer(state = initialState, action: Action): WidgetsState {
  switch (action.type) {
    case LOGOUT:
      return initialState;
    default:
      return state;
  }
}
