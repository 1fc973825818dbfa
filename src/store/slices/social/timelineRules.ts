/*
 * Keeps the timeline rules by id, along with the progress of their fetch. A request only raises
 * the loading flag, so the previous rules remain usable until new ones arrive. Success and failure
 * both lower it and set `hasFetchRules`. Saved rules come back after a restart, but the two flags
 * start over.
 */
import type { TimelineRule } from '#/models/feed/timelineAction';
import { indexBy } from '#/models/helpers/collections';
import type { ById } from '#/models/types';
import { CHANGE_OWNER_MEMBER_ID, FETCH_TIMELINE_RULES, LOGOUT } from '#/store/ActionTypes';
import type { LogoutAction } from '#/store/logoutAction';
import { REHYDRATE, type RehydrateAction } from '#/store/rehydrate';
import { type RequestActions, reject, resolve } from '#/store/requestActions';

export type TimelineRulesState = {
  readonly rules: ById<TimelineRule>;
  readonly rulesLoading: boolean;
  /** A fetch has ended, either way, since the app started. */
  readonly hasFetchRules: boolean;
};

type Action =
  | RequestActions<typeof FETCH_TIMELINE_RULES, readonly TimelineRule[]>
  | RehydrateAction<'timelineRules', TimelineRulesState>
  | { type: typeof CHANGE_OWNER_MEMBER_ID }
  | LogoutAction;

const initialState: TimelineRulesState = { rules: {}, rulesLoading: false, hasFetchRules: false };

export function timelineRulesReducer(state = initialState, action: Action): TimelineRulesState {
  switch (action.type) {
    case FETCH_TIMELINE_RULES:
      return { ...state, rulesLoading: true };
    case resolve(FETCH_TIMELINE_RULES):
      // The answer replaces the whole map, so a rule that is missing from it disappears.
      return { rules: indexBy(action.payload, '_id'), rulesLoading: false, hasFetchRules: true };
    case reject(FETCH_TIMELINE_RULES):
      // The old rules stay, and the attempt still counts as ended.
      return { ...state, rulesLoading: false, hasFetchRules: true };

    case REHYDRATE:
      if (!action.payload.timelineRules) return state;
      // The flags come after the saved values, which would otherwise overwrite them with those of
      // the previous run.
      return { ...initialState, ...action.payload.timelineRules, rulesLoading: false, hasFetchRules: false };
    case CHANGE_OWNER_MEMBER_ID:
    case LOGOUT:
      return initialState;
    default:
      return state;
  }
}
