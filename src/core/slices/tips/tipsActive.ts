/*
 * Empties the active tips slice on LOGOUT; other actions get the same object back, without a copy.
 */
import { LOGOUT } from '#/services/ActionTypes';

export type TipsActiveState = Readonly<Record<string, never>>;

type Action = { type: typeof LOGOUT };

const initialState: TipsActiveState = {};

export function tipsActiveReducer(state = initialState, action: Action): TipsActiveState {
  switch (action.type) {
    case LOGOUT:
      return initialState;
    default:
      return state;
  }
}
