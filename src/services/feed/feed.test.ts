/*
 * Runs the feed thunks against a development server and checks what the store holds afterwards.
 * `announce` plants actions directly in the server's database, `run` dispatches a thunk and waits
 * until it has finished, and `feed` reads one feed, or the main one when no id is given. The cases
 * cover paging back, gaps between pages, repeated items, malformed actions, polling and a share
 * that is sent again. Expected lengths follow from the page sizes in `actions.ts`, so changing
 * those changes the numbers here.
 */
import { lastValueFrom, type Observable } from 'rxjs';
import {
  canFetchMoreOldFeedActions,
  getFeedTimelineActions,
  getFirstTimelineActionId,
  isLoadingOldFeedActions,
} from '#/models/feed/selectors';
import { getFeedId } from '#/models/feed/timelineAction';
import { selectLessonsSharedTemp } from '#/models/shares/selectors';
import { createLessonToShare, sendLessonShared } from '#/services/shares/actions';
import { deleteTip } from '#/services/tips/editing/actions';
import type { Thunk } from '#/store/types';
import { lessonIdOf } from '#dev-server/seed/content/builders';
import { announce, feedActions } from '#dev-server/seed/feed';
import { GROUP_IDS } from '#dev-server/seed/groups';
import { tipCidOf } from '#dev-server/seed/tips';
import { userIdOf } from '#dev-server/seed/users';
import { signIn, startSignedInApp } from '#test/testApp';
import {
  fetchFeedOldTimelineActions,
  fetchGlobalNewTimelineActions,
  fetchOlderFeedItems,
  fetchTimelineActionsGroupByFeeds,
} from './actions';

async function start() {
  const { store, server } = await startSignedInApp();
  return {
    store,
    server,
    // `lastValueFrom` rejects when the observable fails, and also when it completes without a
    // value.
    run: (thunk: Thunk<Observable<unknown>>) => lastValueFrom(store.dispatch(thunk)),
    feed: (feedId?: string) => getFeedTimelineActions(store.getState(), feedId) ?? [],
  };
}

test('a feed is paged back to its beginning', async () => {
  const { store, server, run, feed } = await start();
  // Two actions are far fewer than the feed has, which leaves older pages to fetch.
  await run(fetchTimelineActionsGroupByFeeds({ limit: 2 }));
  expect(feed()).toHaveLength(2);
  expect(feed(GROUP_IDS.operations)).toEqual([]);

  while (canFetchMoreOldFeedActions(store.getState())) await run(fetchFeedOldTimelineActions({ feedId: 'mainFeed' }));
  const dates = feed().map(({ createdAt }) => createdAt);
  expect(dates).toHaveLength(feedActions(server.db).filter((action) => getFeedId(action) === 'mainFeed').length);
  // Dates sort from old to new as text, and reversing them gives the newest first. The copy
  // matters because `sort` works in place and would reorder `dates` too.
  expect(dates).toEqual([...dates].sort().reverse());
});

test.each([
  ['poll', fetchGlobalNewTimelineActions],
  ['full load', fetchTimelineActionsGroupByFeeds],
])('more news than a page holds leave no gap after a %s', async (_, fetchNews) => {
  const { store, server, run, feed } = await start();
  const pageAll = async () => {
    while (canFetchMoreOldFeedActions(store.getState())) await run(fetchFeedOldTimelineActions({ feedId: 'mainFeed' }));
  };
  await run(fetchTimelineActionsGroupByFeeds());
  // The whole feed is loaded first, so that `before` counts all there was ahead of the news.
  await pageAll();
  const before = feed().length;
  const inSales = feed(GROUP_IDS.sales).length;

  const post = { actionType: 'auto-memorization-suggestion' } as const;
  // Sixty is more than the 25 of a page, so the first page of news cannot reach the actions
  // already stored.
  for (let count = 0; count < 60; count++) announce(server.db, post);
  announce(server.db, { ...post, _userGroupIds: [GROUP_IDS.sales] });
  await run(fetchNews());
  // The main feed has a gap behind its page and starts over with those 25. Sales got a single new
  // action, which joins up with what it had, so its older ones stay.
  expect([feed().length, feed(GROUP_IDS.sales).length]).toEqual([25, inSales + 1]);
  await pageAll();
  // Paging back closes the gap: the other 35 new actions and the old ones are there, none of them
  // twice.
  expect(feed()).toHaveLength(before + 60);
});

test('paging goes on past a page that adds no card', async () => {
  const { server, run, feed } = await start();
  // Thirty alike make one run of repeats. From 2 loaded, the first page leads to 27, still within
  // the run, so a second is fetched. It leads to 52, past the run, and paging stops.
  for (let count = 0; count < 30; count++) announce(server.db, { actionType: 'auto-memorization-suggestion' });
  await run(fetchTimelineActionsGroupByFeeds({ limit: 2 }));
  await run(fetchOlderFeedItems({ feedId: 'mainFeed' }));
  expect(feed()).toHaveLength(52);
});

test('a page that is given up leaves its feed free to ask again', async () => {
  const { store } = await start();
  // Unsubscribing right after subscribing drops the page while it is under way.
  store
    .dispatch(fetchOlderFeedItems({ feedId: 'mainFeed' }))
    .subscribe()
    .unsubscribe();
  expect(isLoadingOldFeedActions(store.getState())).toBe(false);
});

test('what could not be drawn is left out of its action', async () => {
  const { server, run, feed } = await start();
  // Each misfit sits at another depth: a name that is an object, a row that is a string and,
  // below, a badge name that is a list.
  const scoreMap = [{ _userId: 'ann', userName: { first: 'Ann' }, score: 3 }, 'nobody'];
  announce(server.db, { actionType: 'auto-ranking', ranking: { scoreMap }, badge: { name: ['x'] } } as never);
  await run(fetchGlobalNewTimelineActions());
  // Only the misfits go. Ann's row keeps its id and score, the string row disappears and the badge
  // stays as an empty object.
  expect(feed()[0]?.data).toEqual({ ranking: { scoreMap: [{ _userId: 'ann', score: 3 }] }, badge: {} });
});

test('the poll asks for what is newer than any feed, and hears of a deleted tip', async () => {
  const { store, server, run, feed } = await start();
  await run(fetchGlobalNewTimelineActions());
  // Taken between the two polls, because the second has to ask from this id.
  const firstId = getFirstTimelineActionId(store.getState());
  const announced = () => feed(GROUP_IDS.sales).map(({ data }) => data?.tips?.cid);
  expect(announced()).toContain(tipCidOf('discount'));

  await run(deleteTip({ cid: tipCidOf('discount') }));
  await run(fetchGlobalNewTimelineActions());

  // Keeping only the GET requests leaves out the deletion. Query values arrive as text, hence
  // `'100'` and `'25'`.
  const polls = server.trouble.requests
    .filter(({ method }) => method === 'GET')
    .map(({ query }) => ({ ...(query as object) }));
  expect(polls).toEqual([{ limit: '100' }, { firstId, limit: '25' }]);
  expect(announced()).not.toContain(tipCidOf('discount'));
});

test("a share that had to be sent twice is in its recipient's feed once", async () => {
  const { store, server, run, feed } = await start();
  const share = store.dispatch(createLessonToShare(lessonIdOf('welcome'), userIdOf('hugo')));
  const other = store.dispatch(createLessonToShare(lessonIdOf('welcome'), userIdOf('ines')));
  // The server handles the first share but its answer is lost, so the sender sees a failure and
  // has to send it again.
  server.trouble.on('/share/', { drop: 'answer', times: 1 });
  await expect(run(sendLessonShared(share))).rejects.toBeDefined();
  await run(sendLessonShared(share));
  // The share that got through is no longer waiting, and the one for Ines, which was never sent,
  // still is.
  expect(Object.values(selectLessonsSharedTemp(store.getState()))).toEqual([other]);

  signIn(store, server, userIdOf('hugo'));
  await run(fetchGlobalNewTimelineActions());
  // The array has one element, so a second copy of the share would fail the comparison.
  expect(feed().filter(({ data }) => data?.sourceUser)).toMatchObject([
    { data: { sourceUser: { firstname: 'Camille' } } },
  ]);
});
