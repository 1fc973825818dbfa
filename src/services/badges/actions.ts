/*
 * Loads the badge rules and records which won badges the learner has seen. Seeing a badge takes
 * two steps: `markBadgeAsRead` notes it on the device, and `sendMarkBadgeAsRead` tells the server
 * later.
 */
import type { BadgeRule, WonBadge } from '#/models/badges/badgeRule';
import type { Id } from '#/models/types';
import { FETCH_BADGE_RULES, MARK_BADGE_AS_READ, SEND_MARK_BADGE_AS_READ } from '#/store/ActionTypes';
import type { RequestThunk } from '#/store/types';
import { countGoneAsSent } from '../request/countGoneAsSent';
import { fsaRequest } from '../request/fsaRequest';
import { fetchBadgeRulesRequest, markAsReadRequest } from './requests';

export const fetchBadgesRules = (): RequestThunk<readonly BadgeRule[]> => (dispatch, getState) =>
  fsaRequest(dispatch, getState, fetchBadgeRulesRequest(), FETCH_BADGE_RULES);

/** Takes the id of the won badge, not of its rule. The synchronisation tells the server. */
export const markBadgeAsRead = (badgeId: Id) => ({ type: MARK_BADGE_AS_READ, badgeId }) as const;

/**
 * The request and `countGoneAsSent` get the same type and the same `badgeId`, so that either
 * outcome names the badge that is waiting. Change them together.
 */
export const sendMarkBadgeAsRead =
  (badgeId: Id): RequestThunk<WonBadge> =>
  (dispatch, getState) =>
    fsaRequest(dispatch, getState, markAsReadRequest(badgeId), SEND_MARK_BADGE_AS_READ, { badgeId }).pipe(
      countGoneAsSent(dispatch, SEND_MARK_BADGE_AS_READ, { badgeId }),
    );
