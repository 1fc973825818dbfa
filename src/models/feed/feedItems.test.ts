/*
 * Checks which cards a list of actions becomes, and when the learner's own tip joins a feed as a
 * virtual action. The first table writes actions as short codes and compares the ids of the cards
 * that are left. The second part builds a small state around one tip, varies the tip, the feed or
 * the stored actions, and reads the virtual cards back through getTimelineFeedData. Ages count
 * back from a fixed `now`, so the limits don't depend on the clock.
 */
import type { Tip } from '#/models/tips/tip';
import type { RootState } from '#/store/types';
import { getFeedDataArray, getTimelineFeedData } from './feedItems';
import { MAIN_FEED_ID, type TimelineAction } from './timelineAction';

const TYPES = { r: 'auto-ranking', m: 'auto-memorization-suggestion', l: 'activity-capsule-published' } as const;

// A letter for the type, a digit for what is announced.
test.each([
  ['l1 l2 l1', 'l1 l2'],
  ['r1 r2 r3', 'r1'],
  ['r1 m2 m3', 'r1 m2'],
  ['r1 l2 r1', 'r1 l2 r1'],
  ['l1 r2 l1 r3', 'l1 r2'],
])('the actions %s give the cards %s', (actions, cards) => {
  // In 'l1 r2 l1 r3' the second l1 is skipped as already announced, so r3 directly follows the
  // card r2 and joins its run.
  const list = actions
    .split(' ')
    .map((_id): TimelineAction => ({ _id, actionType: TYPES[_id[0] as keyof typeof TYPES], commonId: _id[1] }));
  expect(getFeedDataArray(list).map(({ data }) => data._id)).toEqual(cards.split(' '));
});

describe("the learner's own tip", () => {
  const now = Date.parse('2026-03-02T12:00:00Z');
  const ago = (minutes: number) => new Date(now - minutes * 60_000).toISOString();
  const announcement = { _id: 'a', actionType: 'activity-tips-published', data: { tips: { cid: 'own' } } };

  function virtualTypes(
    changes: Partial<Tip>,
    { feedId = MAIN_FEED_ID, stored = [] as object[], removed = [''] } = {},
  ) {
    // `changes` comes last, so an `updatedAt` of undefined replaces the default and leaves the tip
    // without a date.
    const own = { cid: 'own', _id: 'id', tipsType: 'information', status: 'completed', updatedAt: ago(30), ...changes };
    const state = {
      memberTips: { tips: { own }, tempTips: {}, tipsToDelete: {} },
      timelineActions: { actionsByFeed: { [feedId]: stored }, removedActionsCommonIds: removed },
    } as unknown as RootState;
    return getTimelineFeedData(state, feedId, now).flatMap(({ virtual, type }) => (virtual ? [type] : []));
  }

  test.each<[string, Partial<Tip>, object?]>([
    ['for an hour', { updatedAt: ago(59) }],
    ['for a day while it waits for validation', { validationStatus: 'pending', updatedAt: ago(23 * 60) }],
    ['in its community', { _accessingUserGroupIds: ['sales'] }, { feedId: 'sales' }],
  ])('shows %s', (...[, changes, feed]) => {
    expect(virtualTypes(changes, feed)).toEqual(['activity-tips-news-published']);
  });

  // The limit itself is excluded: a tip of exactly 60 minutes is already too old.
  test.each<[string, Partial<Tip>, object?]>([
    ['after an hour', { updatedAt: ago(60) }],
    ['after a day of waiting', { validationStatus: 'pending', updatedAt: ago(25 * 60) }],
    ['when refused', { validationStatus: 'refused' }],
    ['without a date', { updatedAt: undefined }],
    ["outside its community's feed", { _accessingUserGroupIds: ['sales'] }],
    ['once it is announced', {}, { stored: [announcement] }],
    ['once it is withdrawn', {}, { removed: ['id'] }],
  ])("doesn't show %s", (...[, changes, feed]) => {
    expect(virtualTypes(changes, feed)).toEqual([]);
  });
});
