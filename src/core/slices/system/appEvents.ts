/*
 * Puts the app events slice back to its empty start on LOGOUT; other actions keep the state's
 * reference.
 */
import { LOGOUT } from '#/services/ActionTypes';

export type AppEventsState = Readonly<Record<string, never>>;

type Action = { type: typeof LOGOUT };

const initialState: AppEventsState = {};

export function appEventsReducer(state = initialState, action: Action): AppEventsState {
  switch (action.type) {
    case LOGOUT:
      return initialState;
    default:
      return state;
  }
}
