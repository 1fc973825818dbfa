import { indexBy, omitKeys } from '#/models/helpers/collections';
import type { TipsMoodAction } from '#/models/tips/moods/moods';
import type { ChosenAnswer, Tip, TipMetrics, TipsByCid } from '#/models/tips/tip';
import {
  CHANGE_OWNER_MEMBER_ID,
  CREATE_OR_UPDATE_TIP,
  DELETE_TIP,
  FETCH_TIP,
  FETCH_TIP_METRICS,
  FETCH_TIP_METRICS_FROM_ACTION,
  FETCH_TIPS,
  LOGOUT,
  SET_GOOD_ANSWER_TIP,
  TRANSLATE_TIP,
} from '#/store/ActionTypes';
import type { LogoutAction } from '#/store/logoutAction';
import { REHYDRATE, type RehydrateAction } from '#/store/rehydrate';
import { type RequestActions, reject, resolve, type SuccessAction } from '#/store/requestActions';
import { patchTip } from './patchTip';

export type TipsState = {
  /** What the learner may see. */
  readonly tips: TipsByCid;
  readonly tipsLoading: boolean;
  /** A fetch has ended, either way, since the app started. */
  readonly hasFetchTips: boolean;
  /** The last fetch failed. */
  readonly hasFailed: boolean;
};

type Action =
  | RequestActions<typeof FETCH_TIPS, readonly Tip[]>
  | SuccessAction<typeof FETCH_TIP | typeof CREATE_OR_UPDATE_TIP | typeof TRANSLATE_TIP, Tip, unknown>
  | SuccessAction<typeof DELETE_TIP, unknown, Tip>
  | SuccessAction<typeof FETCH_TIP_METRICS_FROM_ACTION, TipMetrics, TipsMoodAction>
  | SuccessAction<typeof FETCH_TIP_METRICS, TipMetrics, { tipCid: string }>
  | SuccessAction<typeof SET_GOOD_ANSWER_TIP, unknown, ChosenAnswer>
  | RehydrateAction<'tips', TipsState>
  | { type: typeof CHANGE_OWNER_MEMBER_ID }
  | LogoutAction;

const initialState: TipsState = { tips: {}, tipsLoading: false, hasFetchTips: false, hasFailed: false };

export function tipsReducer(state = initialState, action: Action): TipsState {
  switch (action.type) {
    case FETCH_TIPS:
      return { ...state, tipsLoading: true };
    case resolve(FETCH_TIPS):
      return { tips: indexBy(action.payload, 'cid'), tipsLoading: false, hasFetchTips: true, hasFailed: false };
    case reject(FETCH_TIPS):
      return { ...state, tipsLoading: false, hasFetchTips: true, hasFailed: true };

    case resolve(FETCH_TIP):
    case resolve(CREATE_OR_UPDATE_TIP):
    case resolve(TRANSLATE_TIP):
      return { ...state, tips: { ...state.tips, [action.payload.cid]: action.payload } };

    case resolve(DELETE_TIP): {
      const tips = omitKeys(state.tips, [action.originalData.cid]);
      return tips === state.tips ? state : { ...state, tips };
    }

    case resolve(FETCH_TIP_METRICS_FROM_ACTION):
      return patchTip(state, action.originalData.tipsCid, { metrics: action.payload });
    case resolve(FETCH_TIP_METRICS):
      return patchTip(state, action.originalData.tipCid, { metrics: action.payload });
    case resolve(SET_GOOD_ANSWER_TIP):
      return patchTip(state, action.originalData.tipsCid, { _selectedDiscussionId: action.originalData.discussionId });

    case REHYDRATE:
      if (!action.payload.tips) return state;
      return { ...initialState, ...action.payload.tips, tipsLoading: false, hasFetchTips: false, hasFailed: false };
    case CHANGE_OWNER_MEMBER_ID:
    case LOGOUT:
      return initialState;
    default:
      return state;
  }
}
