/*
 * Empties the battles slice on LOGOUT; other actions get the same object back, without a copy.
 */
import { LOGOUT } from '#/services/ActionTypes';

export type BattlesState = Readonly<Record<string, never>>;

type Action = { type: typeof LOGOUT };

const initialState: BattlesState = {};

export function battlesReducer(state = initialState, action: Action): BattlesState {
  switch (action.type) {
    case LOGOUT:
      return initialState;
    default:
      return state;
  }
}
