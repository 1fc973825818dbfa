/*
 * Checks how the timeline reducer merges pages into the feeds, applies withdrawals and restores a
 * saved state. The small builders make posts, withdrawals and the three kinds of page, and most
 * cases start from the shared `stored` state. Ids are single letters there, and a later letter
 * counts as newer, so a feed can be read as a word such as `fec`.
 */
import type { ActionsByFeed, TimelineAction } from '#/models/feed/timelineAction';
import { TimelineActionsActionTypes } from '#/store/ActionTypes';
import { REHYDRATE } from '#/store/rehydrate';
import { resolve } from '#/store/requestActions';
import { type TimelineActionsState, timelineActionsReducer } from './timelineActions';

const { FETCH_ACTIONS_GROUP_BY_FEEDS, FETCH_GLOBAL_FEED_ACTIONS, FETCH_OLD_FEED_ACTIONS } = TimelineActionsActionTypes;

const post = (_id: string, community?: string): TimelineAction => ({
  _id,
  commonId: `about-${_id}`,
  actionType: 'activity-tips-published',
  _userGroupIds: community ? [community] : [],
});
const withdrawal = (_id: string, deletedActionId: string): TimelineAction => ({
  _id,
  actionType: 'remove-timeline-action-by-id',
  data: { deletedActionId },
});

const originalData = { firstId: 'e', limit: 25 };
const grouped = (payload: ActionsByFeed) => ({ type: resolve(FETCH_ACTIONS_GROUP_BY_FEEDS), payload, originalData });
const newer = (...payload: TimelineAction[]) => ({
  type: resolve(FETCH_GLOBAL_FEED_ACTIONS),
  payload,
  originalData,
});
const older = (...payload: TimelineAction[]) => ({
  type: resolve(FETCH_OLD_FEED_ACTIONS),
  payload,
  originalData: { feedId: 'mainFeed' },
});

/**
 * The starting point is `ec` in the main feed and `d` in `sales`.
 */
const stored = timelineActionsReducer(
  undefined,
  grouped({ mainFeed: [post('e'), post('c')], sales: [post('d', 'sales')] }),
);

/**
 * Gives one word per feed, in the order in which the feeds were added: main feed first, then
 * `sales`.
 */
const feeds = ({ actionsByFeed }: TimelineActionsState) =>
  Object.values(actionsByFeed).map((actions) => actions.map(({ _id }) => _id).join(''));

// Each row holds a title, the action, the expected feeds and the expected `commonId`s of what was
// withdrawn. In the last row the main feed ends at `c`, so of the page `d`, `c`, `b` only `b` is
// added.
test.each([
  ['new actions go to their feeds, each once', newer(post('g', 'sales'), post('f'), post('e')), ['fec', 'gd'], []],
  ['a withdrawal reaches a feed that is not in its page', newer(withdrawal('f', 'd')), ['ec', ''], ['about-d']],
  ['a withdrawal counts in the first load too', grouped({ mainFeed: [withdrawal('f', 'e')] }), ['c', 'd'], ['about-e']],
  [
    'an action withdrawn in its own page is never shown',
    newer(withdrawal('g', 'f'), post('f')),
    ['ec', 'd'],
    ['about-f'],
  ],
  ['an overlapping page adds only what is older', older(post('d'), post('c'), post('b')), ['ecb', 'd'], []],
])('%s', (_, action, expectedFeeds, removed) => {
  const state = timelineActionsReducer(stored, action);
  expect(feeds(state)).toEqual(expectedFeeds);
  expect(state.removedActionsCommonIds).toEqual(removed);
});

test('a poll that brings the same page again changes nothing', () => {
  // Builds new objects on each call, so `toBe` can only hold if the reducer compares contents. The
  // second time `c` is already gone and `f` is already stored.
  const page = () => newer(withdrawal('g', 'c'), post('f'));
  const state = timelineActionsReducer(stored, page());
  expect(timelineActionsReducer(state, page())).toBe(state);
});

describe('a restart', () => {
  const posts = (count: number, community?: string) =>
    Array.from({ length: count }, (_, index) => post(String(index), community));
  const lengths = ({ actionsByFeed }: TimelineActionsState) =>
    Object.values(actionsByFeed).map((actions) => actions.length);

  test('keeps the newest actions, and lets older ones be fetched again', () => {
    const exhausted = timelineActionsReducer(stored, older());
    expect(exhausted.canFetchOldActionsByFeed).toEqual({ mainFeed: false });

    // Both feeds are longer than what a restart keeps: 150 is cut to 120 and 50 to 30. The main
    // feed was marked as exhausted, and that mark has to go, because the 30 actions cut off can be
    // fetched again.
    const timelineActions = { ...exhausted, actionsByFeed: { mainFeed: posts(150), sales: posts(50, 'sales') } };
    const state = timelineActionsReducer(undefined, { type: REHYDRATE, payload: { timelineActions } });
    expect(lengths(state)).toEqual([120, 30]);
    expect(state.canFetchOldActionsByFeed).toEqual({});
  });

  // The list is cut to 200 before it is grouped. That leaves all 150 posts of the main feed and
  // the first 50 of the 100 for `sales`.
  test('reads the single list of earlier versions', () => {
    const timelineActions = { actions: [...posts(150), ...posts(100, 'sales')] };
    expect(lengths(timelineActionsReducer(undefined, { type: REHYDRATE, payload: { timelineActions } }))).toEqual([
      150, 50,
    ]);
  });
});
