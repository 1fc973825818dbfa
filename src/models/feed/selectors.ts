/*
 * Reads the `timelineActions` part of the state. Lists are newest first, so the two ends of a
 * feed's list give its newest and oldest ids without a search. Most selectors fall back to the
 * main feed when no feed id is given.
 */
import { createSelector } from '#/models/helpers/createSelector';
import type { Id } from '#/models/types';
import type { RootState } from '#/store/types';
import { isIdMoreRecentThanTheOther, MAIN_FEED_ID } from './timelineAction';

export const getActionsByFeed = (state: RootState) => state.timelineActions.actionsByFeed;

/**
 * Gives undefined for a feed that has no list yet, which the callers here handle with `?.`.
 */
export const getFeedTimelineActions = (state: RootState, feedId?: string) =>
  getActionsByFeed(state)[feedId || MAIN_FEED_ID];

/** The newest action of any feed. */
export const getFirstTimelineActionId = (state: RootState) =>
  Object.values(getActionsByFeed(state)).reduce<Id | undefined>(
    (newest, [first]) => (isIdMoreRecentThanTheOther(first?._id, newest) ? first?._id : newest),
    undefined,
  );

/** The newest action of one feed. */
export const getFeedFirstTimelineActionId = (state: RootState, feedId?: string) =>
  getFeedTimelineActions(state, feedId)?.[0]?._id;

/** The oldest action that has been loaded. */
export const getFeedLastTimelineActionId = (state: RootState, feedId?: string) =>
  getFeedTimelineActions(state, feedId)?.at(-1)?._id;

export const getLastActionSeenByFeed = (state: RootState) => state.timelineActions.lastActionSeenByFeed;

/**
 * Goes by the tip's `cid`, not by the action type, so an action of another type that carries a tip
 * counts as well.
 */
export const getTipsTimelineActions = createSelector(
  [getFeedTimelineActions],
  (actions) => actions?.filter(({ data }) => data?.tips?.cid) ?? [],
);

export const getRemovedActionsCommonIdSet = createSelector(
  [(state: RootState) => state.timelineActions.removedActionsCommonIds],
  (commonIds): ReadonlySet<string> => new Set(commonIds),
);

export const isLoadingOldFeedActions = (state: RootState, feedId = MAIN_FEED_ID) =>
  Boolean(state.timelineActions.oldActionsLoadingByFeed[feedId]);

/**
 * Only an explicit `false` ends the paging: a feed without an entry may still be asked for more.
 */
export const canFetchMoreOldFeedActions = (state: RootState, feedId = MAIN_FEED_ID) =>
  state.timelineActions.canFetchOldActionsByFeed[feedId] !== false;
