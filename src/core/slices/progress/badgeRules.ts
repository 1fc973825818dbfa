/*
 * Puts the badge rules slice back to its empty start on LOGOUT, and ignores other actions.
 */
import { LOGOUT } from '#/services/ActionTypes';

export type BadgeRulesState = Readonly<Record<string, never>>;

type Action = { type: typeof LOGOUT };

const initialState: BadgeRulesState = {};

export function badgeRulesReducer(state = initialState, action: Action): BadgeRulesState {
  switch (action.type) {
    case LOGOUT:
      return initialState;
    default:
      return state;
  }
}
