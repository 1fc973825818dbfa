import type { BadgeRule, WonBadge } from '#/models/badges/badgeRule';
import { indexBy, omitKeys } from '#/models/helpers/collections';
import { mergeDeep } from '#/models/helpers/mergeDeep';
import type { ById, Id, IsoDate, LoadingStatus } from '#/models/types';
import {
  CHANGE_OWNER_MEMBER_ID,
  FETCH_BADGE_RULES,
  LOGOUT,
  MARK_BADGE_AS_READ,
  SEND_MARK_BADGE_AS_READ,
} from '#/store/ActionTypes';
import type { LogoutAction } from '#/store/logoutAction';
import { REHYDRATE, type RehydrateAction } from '#/store/rehydrate';
import { type RequestActions, reject, resolve } from '#/store/requestActions';
import { restoreStatus } from '../records';
import { latestDate } from './latestDate';

export type BadgeRulesState = {
  readonly badgeRules: ById<BadgeRule>;
  /** The ids of won badges that the learner has seen, until the server knows it. */
  readonly badgesToMarkAsRead: ById<Id>;
  readonly status: LoadingStatus;
  readonly since: IsoDate | null;
};

type Action =
  | RequestActions<typeof FETCH_BADGE_RULES, readonly BadgeRule[]>
  | RequestActions<typeof SEND_MARK_BADGE_AS_READ, WonBadge, { badgeId: Id }>
  | { type: typeof MARK_BADGE_AS_READ; badgeId: Id }
  | { type: typeof CHANGE_OWNER_MEMBER_ID }
  | RehydrateAction<'badgeRules', BadgeRulesState>
  | LogoutAction;

const initialState: BadgeRulesState = { badgeRules: {}, badgesToMarkAsRead: {}, status: null, since: null };

export function badgeRulesReducer(state = initialState, action: Action): BadgeRulesState {
  switch (action.type) {
    case FETCH_BADGE_RULES:
      return { ...state, status: 'loading' };
    case resolve(FETCH_BADGE_RULES):
      return {
        ...state,
        badgeRules: mergeDeep(state.badgeRules, indexBy(action.payload, '_id')),
        since: latestDate(state.since, action.payload),
        status: 'loading-success',
      };
    case reject(FETCH_BADGE_RULES):
      return { ...state, status: 'loading-error' };

    case MARK_BADGE_AS_READ:
      if (state.badgesToMarkAsRead[action.badgeId]) return state;
      return { ...state, badgesToMarkAsRead: { ...state.badgesToMarkAsRead, [action.badgeId]: action.badgeId } };
    case resolve(SEND_MARK_BADGE_AS_READ):
      return { ...state, badgesToMarkAsRead: omitKeys(state.badgesToMarkAsRead, [action.originalData.badgeId]) };

    case REHYDRATE: {
      const stored = action.payload.badgeRules;
      return stored ? { ...state, ...stored, status: restoreStatus(stored.status) } : state;
    }
    case LOGOUT:
    case CHANGE_OWNER_MEMBER_ID:
      return initialState;
    default:
      return state;
  }
}
