/*
 * Tells whether the learner has seen the newest action of a feed, by comparing its id with the
 * last one seen there.
 */
import { isEmpty } from '#/models/helpers/collections';
import type { Id } from '#/models/types';
import { getFluxUserGroups } from '#/models/user/communities';
import type { RootState } from '#/store/types';
import { getActionsByFeed, getFeedFirstTimelineActionId, getLastActionSeenByFeed } from './selectors';
import { isIdMoreRecentThanTheOther, MAIN_FEED_ID } from './timelineAction';

/**
 * Without an action there is nothing to miss, so the answer is true. With an action but no last
 * seen id, it is false.
 */
export const hasSawAction = (lastSeenId: Id | undefined, actionId: Id | undefined) =>
  !isIdMoreRecentThanTheOther(actionId, lastSeenId);

export const hasSawLastFeedActions = (state: RootState, feedId: string) =>
  hasSawAction(getLastActionSeenByFeed(state)[feedId], getFeedFirstTimelineActionId(state, feedId));

/** The feeds of groups that are no longer the learner's communities do not count. */
export function hasSawAllLastActions(state: RootState) {
  const feeds = getActionsByFeed(state);
  const lastSeen = state.timelineActions.lastActionSeenByFeed;
  // This check comes first: with nothing loaded, a learner who never saw anything has still missed
  // nothing.
  if (isEmpty(feeds)) return true;
  if (isEmpty(lastSeen)) return false;
  const feedIds = [MAIN_FEED_ID, ...getFluxUserGroups(state).map(({ _id }) => _id)];
  return feedIds.every((id) => hasSawAction(lastSeen[id], feeds[id]?.[0]?._id));
}
