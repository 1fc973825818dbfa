/*
 * Makes up the past of the feeds as pairs of an age in days and an action, which `feedActions`
 * dates and sorts. The pairs may therefore stand in any order here. Lessons, rankings and drills
 * are spread over about 47 days by simple arithmetic, and the demo user's badges follow at
 * intervals of 13 days. Shares and badges name the demo user as recipient, so nobody else sees
 * them.
 */
import { ITimelineActionTypes as Types } from '#/models/feed/timelineAction';
import type { Id } from '#/models/types';
import type { Database } from '../kit/database';
import { seedId } from '../kit/ids';
import { badgeRules, badgesOf } from './badges';
import { lessonIdOf } from './content/builders';
import type { NewAction } from './feed';
import { GROUP_IDS } from './groups';
import { tipCidOf } from './tips';
import { DEMO_USER_ID, userIdOf, users } from './users';

export type PastAction = readonly [daysAgo: number, action: NewAction];

/**
 * Week 0 is the latest ranking. A seeded conversation hangs on it through this same id.
 */
export const rankingIdOf = (weeksAgo: number) => seedId(`feed-ranking:${weeksAgo}`);

/** The last months of the feeds, apart from the tips: more than a page. */
export const seedFeedHistory = (db: Database): PastAction[] => [
  ...LESSONS.map((key, index): PastAction => [3 + index * 4, published(key)]),
  [2.2, { ...published('discounts'), _userGroupIds: [GROUP_IDS.sales] }],
  [5.3, { ...published('writing'), _userGroupIds: [GROUP_IDS.customerCare] }],
  [1.6, { ...sharedBy('hugo'), actionType: Types.ACTIVITY_SHARE_CAPSULE, lessonId: lessonIdOf('light') }],
  [6.4, { ...sharedBy('priya'), actionType: Types.ACTIVITY_SHARE_TIPS, tipCid: tipCidOf('silence') }],
  ...[0, 1, 2, 3, 4, 5, 6].flatMap((week): PastAction[] => [
    [1.3 + week * 7, ranking(db, week)],
    [4.7 + week * 7, { actionType: Types.AUTO_MEMORIZATION_SUGGESTION, commonId: seedId(`feed-drill:${week}`) }],
  ]),
  ...badgesOf(db, DEMO_USER_ID).map(({ _id, _badgeId = '' }, index): PastAction => {
    // The name stays undefined if no rule has the badge's id.
    const badge = { _badgeId, name: badgeRules(db).get(_badgeId)?.name };
    return [
      2.5 + index * 13,
      { actionType: Types.ACTIVITY_NEW_BADGE, commonId: _id, badge, recipientId: DEMO_USER_ID },
    ];
  }),
];

/**
 * The place sets the age, at 3 days plus 4 for each step: the first is 3 days old, the second 7
 * and the tenth 39.
 */
const LESSONS = [
  'complaints',
  'listening',
  'welcome',
  'phishing',
  'helpDesk',
  'light',
  'passwords',
  'lifting',
  'fire',
  'workshop',
];

function published(key: string): NewAction {
  // The lesson's id is also the `commonId`, which lets a conversation attach to the announcement
  // by lesson key alone.
  const lessonId = lessonIdOf(key);
  return { actionType: Types.ACTIVITY_CAPSULE_PUBLISHED, commonId: lessonId, lessonId };
}

/**
 * The id depends on the person only, so a second share by the same person would need a seed of its
 * own.
 */
const sharedBy = (person: 'hugo' | 'priya'): { commonId: Id; sourceUserId: Id; recipientId: Id } => ({
  commonId: seedId(`feed-share:${person}`),
  sourceUserId: userIdOf(person),
  recipientId: DEMO_USER_ID,
});

/** Everybody had fewer points then, some more so than others. */
function ranking(db: Database, weeksAgo: number): NewAction {
  // Users at odd places lose 11% a week and the others 5%, so the ranks change over time. From
  // 1000 points, six weeks back gives 340 or 700. At ten weeks the first factor would turn
  // negative; the seed stops at six.
  const scoreMap = [...users(db).values()]
    .map(({ _id, userName, points = 0 }, index) => ({
      _userId: _id,
      userName,
      score: Math.round(points * (1 - weeksAgo * (index % 2 ? 0.11 : 0.05))),
    }))
    .sort((a, b) => b.score - a.score)
    .slice(0, 5);
  return { actionType: Types.AUTO_RANKING, commonId: rankingIdOf(weeksAgo), ranking: { scoreMap } };
}
