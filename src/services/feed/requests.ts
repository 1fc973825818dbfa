/*
 * Builds the requests for the timeline rules and for timeline actions, which come as one list,
 * grouped by feed or for a single feed. The three requests for actions take the same `Page` query
 * and check each action with `isTimelineAction`, so an action has the same shape however it was
 * loaded. The thunks in `actions.ts` choose the ids and limits.
 */
import type { ActionsByFeed, TimelineAction, TimelineRule } from '#/models/feed/timelineAction';
import { dispensable, isDate, isIds } from '#/models/helpers/fieldShapes';
import { hasId, isText, listOf, orLeftOut, recordOf, recordWith } from '#/models/helpers/shapes';
import { isLesson } from '#/models/lessons/lessonShapes';
import { isScoreboardRow } from '#/models/ranking/isScoreboardRow';
import type { Id } from '#/models/types';
import { IDENTITY_FIELDS } from '#/models/user/userShapes';
import { apiRequest } from '#/services/request/apiRequest';
import { path } from '#/services/request/path';
import { isTip } from '#/services/tips/requests';

/** `firstId` asks for what is newer than that action, `lastId` for what is older. */
type Page = { firstId?: Id; lastId?: Id; limit?: number };

/** An action keeps its place without what it announces: paging goes on from its id, and it draws no card. */
const isTimelineAction = recordWith({
  _id: isText,
  ...dispensable(isText, ['commonId', 'actionType']),
  createdAt: orLeftOut(isDate),
  _userGroupIds: orLeftOut(isIds),
  data: orLeftOut(
    recordWith({
      tips: orLeftOut(isTip),
      lesson: orLeftOut(isLesson),
      badge: orLeftOut(recordWith(dispensable(isText, ['_badgeId', 'name']))),
      ranking: orLeftOut(recordWith({ scoreMap: orLeftOut(listOf(isScoreboardRow)) })),
      sourceUser: orLeftOut(recordWith(IDENTITY_FIELDS)),
      deletedActionId: orLeftOut(isText),
    }),
  ),
});

/**
 * Rules are checked for their id alone. Their other fields rest on the declared type.
 */
export const fetchTimelineRulesUrl = () =>
  apiRequest<TimelineRule[]>({ scope: 'user', path: path`/timeline-rules`, accepts: listOf(hasId) });

/**
 * One list across the feeds. It does not tell where a gap lies, so the caller checks the page for
 * one.
 */
export const fetchGlobalTimelineActionsUrl = (query: Page) =>
  apiRequest<TimelineAction[]>({
    scope: 'user',
    path: path`/timeline-actions`,
    query,
    accepts: listOf(isTimelineAction),
  });

/**
 * The answer is a record with one list for each feed, and each list is checked like the flat one.
 */
export const fetchTimelineActionsGroupByFeedsUrl = (query: Page) =>
  apiRequest<ActionsByFeed>({
    scope: 'user',
    path: path`/timeline-actions/group-by-feeds`,
    query,
    accepts: recordOf(listOf(isTimelineAction)),
  });

/**
 * The feed is part of the path, and the query only says where in it to read.
 */
export const fetchFeedTimelineActionsUrl = (feedId: string, query: Page) =>
  apiRequest<TimelineAction[]>({
    scope: 'user',
    path: path`/timeline-actions/${feedId}`,
    query,
    accepts: listOf(isTimelineAction),
  });
