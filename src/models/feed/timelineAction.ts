import type { WonBadge } from '#/models/badges/badgeRule';
import type { PublicUser } from '#/models/discussions/discussion';
import type { Lesson } from '#/models/lessons/lesson';
import type { Rankings } from '#/models/ranking/score';
import type { Tip } from '#/models/tips/tip';
import { TIPS_TYPE } from '#/models/tips/tipsEnums';
import type { Id, IsoDate } from '#/models/types';

/** The feed of everybody. A community's feed has the id of its group. */
export const MAIN_FEED_ID = 'mainFeed';

export const ITimelineActionTypes = {
  ACTIVITY_CAPSULE_PUBLISHED: 'activity-capsule-published',
  ACTIVITY_TIPS_PUBLISHED: 'activity-tips-published',
  ACTIVITY_TIPS_NEWS_PUBLISHED: 'activity-tips-news-published',
  ACTIVITY_TIPS_QUESTION_PUBLISHED: 'activity-tips-question-published',
  AUTO_RANKING: 'auto-ranking',
  AUTO_MEMORIZATION_SUGGESTION: 'auto-memorization-suggestion',
  /** Withdraws the earlier action that `data.deletedActionId` names. */
  REMOVE_TIMELINE_ACTION_BY_ID: 'remove-timeline-action-by-id',
  ACTIVITY_NEW_BADGE: 'activity-new-badge',
  ACTIVITY_SHARE_CAPSULE: 'activity-share-capsule',
  ACTIVITY_SHARE_TIPS: 'activity-share-tips',
} as const;

/** Something that the server announces in a feed. */
export type TimelineAction = {
  /** Later actions have greater ids. */
  readonly _id: Id;
  /** What is announced. Several actions may share it, and their discussions hang on it. */
  readonly commonId?: string;
  readonly actionType: (typeof ITimelineActionTypes)[keyof typeof ITimelineActionTypes];
  readonly createdAt?: IsoDate;
  readonly _userGroupIds?: readonly Id[];
  readonly data?: {
    readonly tips?: Tip;
    readonly lesson?: Lesson;
    readonly badge?: Pick<WonBadge, '_badgeId' | 'name'>;
    readonly ranking?: { readonly scoreMap?: Rankings };
    readonly sourceUser?: PublicUser;
    readonly deletedActionId?: Id;
  };
  /** Made on the device, for a tip that the server has not announced yet. Never stored. */
  readonly virtual?: boolean;
  /** Of a virtual action: its tip is for everybody. */
  readonly public?: boolean;
};

/** Each list is newest first. */
export type ActionsByFeed = Readonly<Record<string, readonly TimelineAction[]>>;

/** The app keeps the organisation's rules, but it is the server that applies them. */
export type TimelineRule = { readonly _id: Id; readonly [field: string]: unknown };

export const getFeedId = (action: TimelineAction) => action._userGroupIds?.[0] ?? MAIN_FEED_ID;

/** How a tip's publication is announced. */
export function getTipActionType({ tipsType }: Tip) {
  if (tipsType === TIPS_TYPE.QUESTION) return ITimelineActionTypes.ACTIVITY_TIPS_QUESTION_PUBLISHED;
  if (tipsType === TIPS_TYPE.INFORMATION) return ITimelineActionTypes.ACTIVITY_TIPS_NEWS_PUBLISHED;
  return ITimelineActionTypes.ACTIVITY_TIPS_PUBLISHED;
}

/** What was asked of a feed: what is newer than `firstId`, and no more than `limit` actions. */
export type NewsRequest = { readonly firstId?: Id; readonly limit: number };

/** The newest come first. Behind a full page, there may be others between it and what was known. */
export const leavesGap = (page: readonly TimelineAction[] | undefined, { firstId, limit }: NewsRequest) =>
  Boolean(firstId && page && page.length >= limit);

export const isWithdrawal = (action: TimelineAction) =>
  action.actionType === ITimelineActionTypes.REMOVE_TIMELINE_ACTION_BY_ID;

export const isIdMoreRecentThanTheOther = (id: Id | undefined, other: Id | undefined) =>
  id ? !other || id > other : false;

export function groupByFeed<Action extends TimelineAction>(actions: readonly Action[]) {
  const feeds: Record<string, Action[]> = {};
  for (const action of actions) {
    const feedId = getFeedId(action);
    feeds[feedId] ??= [];
    feeds[feedId].push(action);
  }
  return feeds;
}
