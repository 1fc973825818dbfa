import { indexBy, omitKeys } from '#/models/helpers/collections';
import type { TipsActive } from '#/models/tips/viewings/tipsActive';
import type { ById, Id } from '#/models/types';
import {
  CHANGE_OWNER_MEMBER_ID,
  CREATE_OR_UPDATE_TIPS_ACTIVE,
  FETCH_TIPS_ACTIVE,
  LOGOUT,
  SEND_CREATE_TIPS_ACTIVE,
} from '#/store/ActionTypes';
import type { LogoutAction } from '#/store/logoutAction';
import { REHYDRATE, type RehydrateAction } from '#/store/rehydrate';
import { type RequestActions, reject, resolve, type SuccessAction } from '#/store/requestActions';
import { type AskedWith, withLaterChanges } from '../records';

/** The learner's viewings, by the `_id` of their tip. */
export type TipsActiveState = {
  /** Changed on the device, and waiting to be sent. */
  readonly tipsActive: ById<TipsActive>;
  /** As the server last gave them. */
  readonly tipsActivePersisted: ById<TipsActive>;
  readonly tipsLoading: boolean;
};

type Action =
  | RequestActions<typeof FETCH_TIPS_ACTIVE, readonly TipsActive[], AskedWith<TipsActive>>
  | { type: typeof CREATE_OR_UPDATE_TIPS_ACTIVE; tipsActive: TipsActive; tipsId: Id }
  | SuccessAction<typeof SEND_CREATE_TIPS_ACTIVE, TipsActive, TipsActive>
  | RehydrateAction<'tipsActive', TipsActiveState>
  | { type: typeof CHANGE_OWNER_MEMBER_ID }
  | LogoutAction;

const initialState: TipsActiveState = { tipsActive: {}, tipsActivePersisted: {}, tipsLoading: false };

export function tipsActiveReducer(state = initialState, action: Action): TipsActiveState {
  switch (action.type) {
    case FETCH_TIPS_ACTIVE:
      return { ...state, tipsLoading: true };
    case resolve(FETCH_TIPS_ACTIVE): {
      const stored = state.tipsActivePersisted;
      const fetched = withLaterChanges(indexBy(action.payload, '_tipsId'), stored, action.originalData);
      return { ...state, tipsActivePersisted: { ...stored, ...fetched }, tipsLoading: false };
    }
    case reject(FETCH_TIPS_ACTIVE):
      return { ...state, tipsLoading: false };

    case CREATE_OR_UPDATE_TIPS_ACTIVE:
      return { ...state, tipsActive: { ...state.tipsActive, [action.tipsId]: action.tipsActive } };
    case resolve(SEND_CREATE_TIPS_ACTIVE): {
      const tipId = action.payload._tipsId;
      const isUnchanged = state.tipsActive[tipId] === action.originalData;
      return {
        ...state,
        tipsActive: isUnchanged ? omitKeys(state.tipsActive, [tipId]) : state.tipsActive,
        tipsActivePersisted: { ...state.tipsActivePersisted, [tipId]: action.payload },
      };
    }

    case REHYDRATE:
      return action.payload.tipsActive ? { ...initialState, ...action.payload.tipsActive } : state;
    case CHANGE_OWNER_MEMBER_ID:
    case LOGOUT:
      return initialState;
    default:
      return state;
  }
}
