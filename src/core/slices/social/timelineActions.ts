/*
 * Empties the timeline actions slice on LOGOUT; a repeated LOGOUT yields the same object and so no
 * change.
 */
import { LOGOUT } from '#/services/ActionTypes';

export type TimelineActionsState = Readonly<Record<string, never>>;

type Action = { type: typeof LOGOUT };

const initialState: TimelineActionsState = {};

export function timelineActionsReducer(state = initialState, action: Action): TimelineActionsState {
  switch (action.type) {
    case LOGOUT:
      return initialState;
    default:
      return state;
  }
}
