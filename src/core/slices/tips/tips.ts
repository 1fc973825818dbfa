/*
 * Puts the tips slice back to its empty start on LOGOUT, and ignores other actions.
 */
import { LOGOUT } from '#/services/ActionTypes';

export type TipsState = Readonly<Record<string, never>>;

type Action = { type: typeof LOGOUT };

const initialState: TipsState = {};

export function tipsReducer(state = initialState, action: Action): TipsState {
  switch (action.type) {
    case LOGOUT:
      return initialState;
    default:
      return state;
  }
}
