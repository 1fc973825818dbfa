/*
 * Empties the score slice on LOGOUT, and returns the state it was given for other actions.
 */
import { LOGOUT } from '#/services/ActionTypes';

export type ScoreState = Readonly<Record<string, never>>;

type Action = { type: typeof LOGOUT };

const initialState: ScoreState = {};

export function scoreReducer(state = initialState, action: Action): ScoreState {
  switch (action.type) {
    case LOGOUT:
      return initialState;
    default:
      return state;
  }
}
