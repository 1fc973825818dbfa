import { lastValueFrom, type Observable } from 'rxjs';
import { getFeedTimelineActions } from '#/models/feed/selectors';
import { selectLessonsSharedTemp } from '#/models/shares/selectors';
import { createLessonToShare, sendLessonShared } from '#/services/shares/actions';
import { deleteTip } from '#/services/tips/editing/actions';
import type { Thunk } from '#/store/types';
import { lessonIdOf } from '#dev-server/seed/content/builders';
import { GROUP_IDS } from '#dev-server/seed/groups';
import { tipCidOf } from '#dev-server/seed/tips';
import { userIdOf } from '#dev-server/seed/users';
import { signIn, startSignedInApp } from '#test/testApp';
import {
  fetchFeedOldTimelineActions,
  fetchGlobalNewTimelineActions,
  fetchTimelineActionsGroupByFeeds,
} from './actions';

async function start() {
  const { store, server } = await startSignedInApp();
  return {
    store,
    server,
    run: (thunk: Thunk<Observable<unknown>>) => lastValueFrom(store.dispatch(thunk)),
    feed: (feedId?: string) => getFeedTimelineActions(store.getState(), feedId) ?? [],
  };
}

test('a feed is paged back to its beginning', async () => {
  const { store, run, feed } = await start();
  await run(fetchTimelineActionsGroupByFeeds({ limit: 2 }));
  expect(feed()).toHaveLength(2);
  expect(feed(GROUP_IDS.operations)).toEqual([]);

  for (const mayHaveMore of [true, false]) {
    await run(fetchFeedOldTimelineActions({ feedId: 'mainFeed' }));
    expect(store.getState().timelineActions.canFetchOldActionsByFeed.mainFeed).toBe(mayHaveMore);
  }
  const dates = feed().map(({ createdAt }) => createdAt);
  expect(dates).toHaveLength(6);
  expect(dates).toEqual([...dates].sort().reverse());
});

test('the poll asks for what is newer than any feed, and hears of a deleted tip', async () => {
  const { server, run, feed } = await start();
  await run(fetchGlobalNewTimelineActions());
  expect(feed(GROUP_IDS.sales)).toMatchObject([{ data: { tips: { cid: tipCidOf('discount') } } }]);

  await run(deleteTip({ cid: tipCidOf('discount') }));
  await run(fetchGlobalNewTimelineActions());

  const polls = server.trouble.requests
    .filter(({ method }) => method === 'GET')
    .map(({ query }) => ({ ...(query as object) }));
  expect(polls).toEqual([{ limit: '100' }, { firstId: feed()[0]!._id, limit: '25' }]);
  expect(feed(GROUP_IDS.sales)).toEqual([]);
});

test("a share that had to be sent twice is in its recipient's feed once", async () => {
  const { store, server, run, feed } = await start();
  const share = store.dispatch(createLessonToShare(lessonIdOf('welcome'), userIdOf('hugo')));
  const other = store.dispatch(createLessonToShare(lessonIdOf('welcome'), userIdOf('ines')));
  server.trouble.on('/share/', { drop: 'answer', times: 1 });
  await expect(run(sendLessonShared(share))).rejects.toBeDefined();
  await run(sendLessonShared(share));
  expect(Object.values(selectLessonsSharedTemp(store.getState()))).toEqual([other]);

  signIn(store, server, userIdOf('hugo'));
  await run(fetchGlobalNewTimelineActions());
  expect(feed().filter(({ data }) => data?.sourceUser)).toMatchObject([
    { data: { sourceUser: { firstname: 'Camille' } } },
  ]);
});
