import type { ActionsByFeed, TimelineAction, TimelineRule } from '#/models/feed/timelineAction';
import { hasId, listOf, recordOf } from '#/models/helpers/shapes';
import type { Id } from '#/models/types';
import { apiRequest } from '#/services/request/apiRequest';
import { path } from '#/services/request/path';

/** `firstId` asks for what is newer than that action, `lastId` for what is older. */
type Page = { firstId?: Id; lastId?: Id; limit?: number };

export const fetchTimelineRulesUrl = () =>
  apiRequest<TimelineRule[]>({ scope: 'user', path: path`/timeline-rules`, accepts: listOf(hasId) });

export const fetchGlobalTimelineActionsUrl = (query: Page) =>
  apiRequest<TimelineAction[]>({ scope: 'user', path: path`/timeline-actions`, query, accepts: listOf(hasId) });

export const fetchTimelineActionsGroupByFeedsUrl = (query: Page) =>
  apiRequest<ActionsByFeed>({
    scope: 'user',
    path: path`/timeline-actions/group-by-feeds`,
    query,
    accepts: recordOf(listOf(hasId)),
  });

export const fetchFeedTimelineActionsUrl = (feedId: string, query: Page) =>
  apiRequest<TimelineAction[]>({
    scope: 'user',
    path: path`/timeline-actions/${feedId}`,
    query,
    accepts: listOf(hasId),
  });
