/*
 * Holds the learner's moods as the server has them, beside at most one waiting mood action for
 * each tip. Adding an action leaves the server's moods alone until its send succeeds; then the
 * moods that follow from the action are stored and the action is dropped. The uid ties an answer
 * to its action, so an answer to a replaced action changes nothing.
 */
import { omitKeys } from '#/models/helpers/collections';
import { getMoodsAfter, type TipsMoodAction, type UserMoods } from '#/models/tips/moods/moods';
import type { TipMetrics } from '#/models/tips/tip';
import type { ById } from '#/models/types';
import {
  ADD_USER_TIPS_METRIC_ACTION,
  CHANGE_OWNER_MEMBER_ID,
  FETCH_TIP_METRICS_FROM_ACTION,
  FETCH_USER_TIPS_METRICS,
  LOGOUT,
} from '#/store/ActionTypes';
import type { LogoutAction } from '#/store/logoutAction';
import { REHYDRATE, type RehydrateAction } from '#/store/rehydrate';
import { type RequestActions, reject, resolve, type SuccessAction } from '#/store/requestActions';
import { type AskedWith, withLaterChanges } from '../records';

/** The learner's own moods, by the `_id` of their tip. */
export type TipsMetricsState = {
  /** As the server has them. */
  readonly metrics: ById<UserMoods>;
  /** The changes that wait to be sent. */
  readonly actions: ById<TipsMoodAction>;
  readonly loading: boolean;
};

type Action =
  | RequestActions<typeof FETCH_USER_TIPS_METRICS, ById<UserMoods>, AskedWith<UserMoods>>
  | { type: typeof ADD_USER_TIPS_METRIC_ACTION; action: TipsMoodAction }
  | SuccessAction<typeof FETCH_TIP_METRICS_FROM_ACTION, TipMetrics, TipsMoodAction>
  | RehydrateAction<'tipsMetrics', TipsMetricsState>
  | { type: typeof CHANGE_OWNER_MEMBER_ID }
  | LogoutAction;

const initialState: TipsMetricsState = { metrics: {}, actions: {}, loading: false };

export function tipsMetricsReducer(state = initialState, action: Action): TipsMetricsState {
  switch (action.type) {
    case FETCH_USER_TIPS_METRICS:
      return { ...state, loading: true };
    // The moods held now and the data recorded with the request go in too, so that a slow answer
    // does not simply overwrite what changed after it was asked.
    case resolve(FETCH_USER_TIPS_METRICS):
      return {
        ...state,
        metrics: withLaterChanges(action.payload, state.metrics, action.originalData),
        loading: false,
      };
    case reject(FETCH_USER_TIPS_METRICS):
      return { ...state, loading: false };

    case ADD_USER_TIPS_METRIC_ACTION:
      // A second action on the same tip replaces the first, which is then no longer waiting.
      return { ...state, actions: { ...state.actions, [action.action.tipsId]: action.action } };
    case resolve(FETCH_TIP_METRICS_FROM_ACTION): {
      const sent = action.originalData;
      // Compared by uid and not by reference, so it also matches an action restored from storage.
      // If a newer action waits, or none does, the state stays as it is.
      if (state.actions[sent.tipsId]?.uid !== sent.uid) return state;
      return {
        ...state,
        metrics: { ...state.metrics, [sent.tipsId]: getMoodsAfter(sent) },
        actions: omitKeys(state.actions, [sent.tipsId]),
      };
    }

    case REHYDRATE:
      // A restored slice replaces the current one, with the initial values for whatever it lacks.
      return action.payload.tipsMetrics ? { ...initialState, ...action.payload.tipsMetrics } : state;
    case CHANGE_OWNER_MEMBER_ID:
    case LOGOUT:
      return initialState;
    default:
      return state;
  }
}
