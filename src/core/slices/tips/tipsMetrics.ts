/*
 * Empties the tips metrics slice on LOGOUT, and returns the current state by reference for other
 * actions.
 */
import { LOGOUT } from '#/services/ActionTypes';

export type TipsMetricsState = Readonly<Record<string, never>>;

type Action = { type: typeof LOGOUT };

const initialState: TipsMetricsState = {};

export function tipsMetricsReducer(state = initialState, action: Action): TipsMetricsState {
  switch (action.type) {
    case LOGOUT:
      return initialState;
    default:
      return state;
  }
}
