/*
 * Empties the timeline rules slice on LOGOUT, and returns the current state by reference for other
 * actions.
 */
import { LOGOUT } from '#/services/ActionTypes';

export type TimelineRulesState = Readonly<Record<string, never>>;

type Action = { type: typeof LOGOUT };

const initialState: TimelineRulesState = {};

export function timelineRulesReducer(state = initialState, action: Action): TimelineRulesState {
  switch (action.type) {
    case LOGOUT:
      return initialState;
    default:
      return state;
  }
}
