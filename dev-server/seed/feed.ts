/*
 * Keeps the feed as one list for all users, newest first, and decides who sees which action. The
 * list starts with the published tips and the seeded history; after that, `announce` puts new
 * actions at its head. Both ways go through `dated`, whose ids begin with the time, so sorting by
 * id is sorting by age. Withdrawing a tip takes its actions out and announces their removal, so
 * that feeds already fetched can follow.
 */
import {
  getFeedId,
  getTipActionType,
  ITimelineActionTypes,
  MAIN_FEED_ID,
  type TimelineAction,
  type TimelineRule,
} from '#/models/feed/timelineAction';
import type { Id } from '#/models/types';
import { type Database, table } from '../kit/database';
import { seedId } from '../kit/ids';
import { daysAgo, now } from '../kit/time';
import { seedFeedHistory } from './feedHistory';
import { groupsOf } from './groups';
import { isPublished, type StoredTip, tips } from './tips';

/** It names its records, which are embedded when it is sent out. */
export type StoredAction = Omit<TimelineAction, 'data'> &
  Pick<NonNullable<TimelineAction['data']>, 'badge' | 'ranking'> & {
    readonly createdAt: string;
    readonly tipCid?: string;
    readonly lessonId?: Id;
    readonly sourceUserId?: Id;
    readonly deletedActionId?: Id;
    /** Nobody else sees the action. */
    readonly recipientId?: Id;
  };

/**
 * Callers leave out the id and the time, which `dated` fills in.
 */
export type NewAction = Omit<StoredAction, '_id' | 'createdAt'>;

/** Newest first. */
export const feedActions = table((db): StoredAction[] => {
  const ofTips = [...tips(db).values()]
    .filter(isPublished)
    .map((tip) => dated(toAnnouncement(tip), tip.createdAt ?? now()));
  const others = seedFeedHistory(db).map(([days, action]) => dated(action, daysAgo(days)));
  return [...ofTips, ...others].sort((a, b) => b._id.localeCompare(a._id));
});

export const timelineRules = table((): TimelineRule[] =>
  [ITimelineActionTypes.ACTIVITY_CAPSULE_PUBLISHED, ITimelineActionTypes.ACTIVITY_TIPS_NEWS_PUBLISHED].map(
    (actionType) => ({
      _id: seedId(`timeline-rule:${actionType}`),
      actionType,
      enabled: true,
    }),
  ),
);

/** Those of the user's feeds that are not somebody else's alone. */
export function isActionFor(db: Database, userId: Id) {
  // The groups are read once, when the filter is made. Make a new filter after a user joins or
  // leaves a group.
  const feedIds = [MAIN_FEED_ID, ...groupsOf(db, userId).map(({ _id }) => _id)];
  // An action without a recipient falls back to the user who asks, so it passes for everybody in
  // its feed.
  return (action: StoredAction) => feedIds.includes(getFeedId(action)) && (action.recipientId ?? userId) === userId;
}

/**
 * Adding at the front keeps the order without sorting again.
 */
export const announce = (db: Database, action: NewAction) => void feedActions(db).unshift(dated(action, now()));

/** Unless it is announced already. */
export function announceTip(db: Database, tip: StoredTip) {
  // A withdrawn tip has left the list, and its removal notice has no `commonId`, so the tip can be
  // announced again.
  if (!feedActions(db).some(({ commonId }) => commonId === tip._id)) announce(db, toAnnouncement(tip));
}

export function withdrawTip(db: Database, tip: StoredTip) {
  const actions = feedActions(db);
  // Matching on `tipCid` finds shares of the tip as well as its announcement. `filter` returns a
  // new array, so the loop is not disturbed when the list itself changes below.
  for (const action of actions.filter(({ tipCid }) => tipCid === tip.cid)) {
    const { _id, _userGroupIds, recipientId } = action;
    actions.splice(actions.indexOf(action), 1);
    // The notice keeps the groups and the recipient of the lost action, so it reaches the same
    // people.
    announce(db, {
      actionType: ITimelineActionTypes.REMOVE_TIMELINE_ACTION_BY_ID,
      deletedActionId: _id,
      _userGroupIds,
      recipientId,
    });
  }
}

const toAnnouncement = (tip: StoredTip): NewAction => ({
  actionType: getTipActionType(tip),
  commonId: tip._id,
  tipCid: tip.cid,
  _userGroupIds: tip._accessingUserGroupIds,
});

/** The id begins with the time, so that ids sort like their actions. */
function dated(action: NewAction, createdAt: string): StoredAction {
  // Twelve hex digits with leading zeros give every time the same width, without which text order
  // would not be time order: 1700000000000 becomes `018bcfe56800`.
  const time = Date.parse(createdAt).toString(16).padStart(12, '0');
  // The second half depends on the content, which tells apart different actions of the same
  // millisecond.
  return { ...action, _id: time + seedId(JSON.stringify(action)).slice(0, 12), createdAt };
}
