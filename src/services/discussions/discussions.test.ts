/*
 * Runs the discussion thunks against a signed-in app and the development server, and compares what
 * the store shows with what the server holds. Every test calls start for a store of its own, with
 * the lesson's discussions already fetched. Through server.trouble a test delays, drops or
 * replaces answers, to bring about the orders of events that matter. Posts and removals wait in
 * queues in the store, and the tests empty these by hand, with sendItems or a loop over
 * getCommentsToRemove.
 */
import { waitFor } from '@testing-library/react-native';
import { lastValueFrom, type Observable } from 'rxjs';
import * as factories from '#/models/discussions/factories';
import {
  commentsToCreate,
  discussionsToCreate,
  getCommentsToRemove,
  getCommentsToReport,
  getTranslatedValue,
  isDiscussionLoading,
  isWatchingDiscussion,
  selectCommentFromLessonId,
  selectCommentsFromDiscussion,
  selectDiscussion,
} from '#/models/discussions/selectors';
import { getOwnUserVoteCount } from '#/models/discussions/votes';
import { RECEIVE_DISCUSSION_DATA } from '#/store/ActionTypes';
import type { Thunk } from '#/store/types';
import { seedId } from '#dev-server/kit/ids';
import { lessonIdOf } from '#dev-server/seed/content/builders';
import { discussions } from '#dev-server/seed/discussions';
import { DEMO_USER_ID } from '#dev-server/seed/users';
import type { DevServer } from '#dev-server/startDevServer';
import { afterRestart } from '#test/stateAfter';
import { startSignedInApp } from '#test/testApp';
import {
  fetchDiscussionsForLesson,
  removeComment,
  reportComment,
  sendCreateDiscussion,
  sendPostComment,
  toggleWatchOnDiscussion,
  translateComment,
} from './actions';
import { createComment, createDiscussion, createLike, downvote, upvote } from './localActions';

const _lessonId = lessonIdOf('welcome');
const discussionId = seedId('discussion:ines');
/**
 * Removal is tested on this answer and reporting on the next; both belong to the seeded
 * discussion.
 */
const OWN_ANSWER = { discussionId, commentId: seedId('comment:ines:camille') };
const OTHER_ANSWER = { discussionId, commentId: seedId('comment:ines:amara') };

/**
 * Reads the server's data directly, because a post that is merely hidden in the store would look
 * removed from there.
 */
const titlesOnServer = ({ db }: DevServer) => [...discussions(db).values()].map(({ title }) => title);

async function start() {
  const { store, server } = await startSignedInApp();
  // The default is needed: removing a post that still waits returns EMPTY, on which lastValueFrom
  // would otherwise reject.
  const run = (thunk: Thunk<Observable<unknown>>) => lastValueFrom(store.dispatch(thunk), { defaultValue: undefined });
  const fetchAgain = () => run(fetchDiscussionsForLesson(_lessonId));
  // Has to finish before seeded is read from the store below.
  await fetchAgain();
  return {
    store,
    server,
    run,
    fetchAgain,
    seeded: selectDiscussion(store.getState(), discussionId)!,
    // A function, so that it reads the current state at every call; seeded is a snapshot and grows
    // old.
    answerIds: () => selectCommentsFromDiscussion(store.getState(), discussionId).map(({ _id }) => _id),
    // Adds the discussion to the store and leaves the sending to the test.
    startDiscussion: () =>
      store.dispatch(createDiscussion(factories.createDiscussion({ _userId: DEMO_USER_ID, title: 'Hello', _lessonId })))
        .discussion,
    async sendItems() {
      // The list is read once, before the first request, and the items go one after another, so
      // they arrive in the order of writing. A failure ends the loop and leaves the later items
      // unsent.
      for (const item of commentsToCreate(store.getState())) await run(sendPostComment(item._discussionId, item));
    },
  };
}

describe('writing', () => {
  test('what is added while its discussion is under way is sent after it', async () => {
    const { store, server, run, startDiscussion, sendItems } = await start();
    const discussion = startDiscussion();
    const sending = run(sendCreateDiscussion(discussion));
    store.dispatch(createComment(DEMO_USER_ID, discussion, 'One more thing'));
    store.dispatch(createLike({ userId: DEMO_USER_ID, discussion }));
    // Both items exist but are held back: their discussion has no id on the server that a request
    // could name.
    expect(commentsToCreate(store.getState())).toEqual([]);

    await sending;
    await sendItems();

    // The discussion constant still has its local id, which the store must translate into the
    // server's.
    store.dispatch(createComment(DEMO_USER_ID, discussion, 'From a screen that still has the old copy'));
    await sendItems();

    const { _id } = selectDiscussion(store.getState(), discussion._id)!;
    // The line above looked the discussion up by its old id, so that id must go on working after
    // the change.
    expect(_id).not.toBe(discussion._id);
    expect(discussions(server.db).get(_id)?.comments).toMatchObject([
      { body: 'One more thing' },
      { type: 'upvote' },
      { body: 'From a screen that still has the old copy' },
    ]);
    // Anything left in either queue would be sent a second time.
    expect([...discussionsToCreate(store.getState()), ...commentsToCreate(store.getState())]).toEqual([]);
  });

  test('a discussion that comes back under another id takes its waiting items along', async () => {
    const { store, server, run, startDiscussion } = await start();
    const discussion = startDiscussion();
    store.dispatch(createComment(DEMO_USER_ID, discussion, 'Waiting'));
    // The answer brings a foreign id and no comments, so the waiting text can survive only if the
    // store carries it over.
    server.trouble.on('POST', { status: 200, body: { _id: 'theirs', _lessonId, comments: [] } });
    await run(sendCreateDiscussion(discussion));

    // Two entries and not three: the local copy was replaced, not joined by a second one.
    expect(selectCommentFromLessonId(store.getState(), _lessonId).map(({ _id }) => _id)).toEqual([
      discussionId,
      'theirs',
    ]);
    // The item must name the new discussion, or its own request would go to an id the server does
    // not know.
    expect(commentsToCreate(store.getState())).toMatchObject([{ body: 'Waiting', _discussionId: 'theirs' }]);
  });

  test('a discussion that is back before the answer to its creation is the same one, with what a colleague has added', async () => {
    const { store, server, run, startDiscussion, fetchAgain } = await start();
    const discussion = startDiscussion();
    // Delays the answer and not the creation itself, so that a fetch can return the discussion
    // first.
    server.trouble.on('POST', { answerDelayMs: 200 });
    const sending = run(sendCreateDiscussion(discussion));
    await waitFor(() => expect(titlesOnServer(server)).toContain('Hello'));
    await fetchAgain();
    const { _id } = selectDiscussion(store.getState(), discussion._id)!;
    const answer = { _id: 'early', _userId: 'hugo', type: 'comment', body: 'Welcome!' } as const;
    // Arrives while the creation is still unanswered. The late answer must not wipe out this
    // comment.
    store.dispatch({ type: RECEIVE_DISCUSSION_DATA, data: { ...discussion, _id, comments: [answer] } });
    await sending;

    const written = selectCommentFromLessonId(store.getState(), _lessonId).filter(({ title }) => title === 'Hello');
    // For arrays toMatchObject compares the length too, so a duplicate discussion would fail here.
    expect(written).toMatchObject([{ _id, comments: [answer] }]);
    expect(discussionsToCreate(store.getState())).toEqual([]);
  });

  test('a fetch keeps a waiting answer, and does not double one whose confirmation was lost', async () => {
    const { store, server, seeded, answerIds, fetchAgain, sendItems } = await start();
    const lost = store.dispatch(createComment(DEMO_USER_ID, seeded, 'Lost confirmation')).comment;
    const waiting = store.dispatch(createComment(DEMO_USER_ID, seeded, 'Not sent yet')).comment;
    // Applies to one POST: the first comment reaches the server but its answer is lost, sendItems
    // stops there, and the second is never sent.
    server.trouble.on('POST', { drop: 'answer', times: 1 });
    await expect(sendItems()).rejects.toBeDefined();

    await fetchAgain();

    // Four ids: the two seeded answers, then the lost and the waiting one, each present once.
    expect(answerIds()).toEqual([OTHER_ANSWER.commentId, OWN_ANSWER.commentId, lost._id, waiting._id]);
    // The fetch has shown that the first comment arrived, so it no longer counts as unsent.
    expect(commentsToCreate(store.getState())).toEqual([waiting]);
  });

  test('a discussion is known again by a date in another form, and keeps its waiting answer where the server has none', async () => {
    const { store, server, fetchAgain, startDiscussion } = await start();
    const discussion = startDiscussion();
    store.dispatch(createComment(DEMO_USER_ID, discussion, 'Waiting'));
    // The same moment in another notation, so comparing the dates as text could miss the match.
    const clientCreationDate = new Date(discussion.clientCreationDate!).toISOString();
    // With null for its comments, the received discussion offers nothing that could replace the
    // waiting answer.
    const received = { ...discussion, _id: 'theirs', clientCreationDate, toCreate: false, comments: null };
    server.trouble.on('GET', { status: 200, body: [received] });
    await fetchAgain();
    // The second fetch meets a discussion that already has the server's id, and the waiting answer
    // must outlast that as well.
    await fetchAgain();

    expect(discussionsToCreate(store.getState())).toEqual([]);
    expect(commentsToCreate(store.getState())).toMatchObject([{ body: 'Waiting', _discussionId: 'theirs' }]);
  });

  test('votes stay within one step of zero, however fast they are pressed', async () => {
    const { store, seeded } = await start();
    // Starting from 0, the presses give 1, 1 again at the upper limit, 0, -1, and -1 again at the
    // lower limit. The same old snapshot is passed to every vote, so the count has to come from
    // the store.
    const counts = [upvote, upvote, downvote, downvote, downvote].map((vote) => {
      store.dispatch(vote(DEMO_USER_ID, seeded));
      return getOwnUserVoteCount(store.getState(), selectDiscussion(store.getState(), discussionId));
    });
    expect(counts).toEqual([1, 1, 0, -1, -1]);
  });
});

describe('removing and reporting', () => {
  // With 404 and 410 the post is gone, which is what the removal wanted, so nothing stays queued.
  // A 500 proves nothing, and the removal has to wait for another attempt.
  test.each([
    [undefined, []],
    [404, []],
    [410, []],
    [500, [OWN_ANSWER]],
  ])('without the socket, a removal that meets the status %s leaves %j queued', async (status, queued) => {
    const { store, server, run, answerIds } = await start();
    server.trouble.on('DELETE', { status });
    // The row with 500 rejects. That is swallowed here, as the state left behind is what counts.
    await run(removeComment(OWN_ANSWER)).catch(() => {});

    // Holds in every row, even after the 500: hiding does not depend on the server.
    expect(answerIds()).toEqual([OTHER_ANSWER.commentId]);
    // Read from the state after a restart, because a queue that lived in memory alone would lose
    // the removal.
    expect(Object.values(getCommentsToRemove(afterRestart(store.getState())))).toEqual(queued);
  });

  test('a fetch does not bring back what waits to be removed or reported', async () => {
    const { store, answerIds, fetchAgain } = await start();
    // Nobody subscribes to the result, so no DELETE is sent and the server still has the answer
    // when the fetch asks.
    store.dispatch(removeComment(OWN_ANSWER));
    store.dispatch(reportComment(OTHER_ANSWER));
    await fetchAgain();
    expect(answerIds()).toEqual([]);
  });

  test('an earlier answer that arrives late brings back nothing that was removed', async () => {
    const { server, run, answerIds, fetchAgain } = await start();
    server.trouble.on('GET', { answerDelayMs: 100, times: 1 });
    const before = server.trouble.requests.length;
    const fetching = fetchAgain();
    // The removal may start only once the GET has arrived; otherwise the late answer would not be
    // the older of the two.
    await waitFor(() => expect(server.trouble.requests.length).toBeGreaterThan(before));
    await run(removeComment(OWN_ANSWER));
    await fetching;
    expect(answerIds()).toEqual([OTHER_ANSWER.commentId]);
  });

  test('a reported discussion stays away, whatever colleagues add to it', async () => {
    const { store, run, seeded } = await start();
    await run(reportComment({ discussionId }));
    const like = factories.createLike('hugo');
    // Delivers the whole reported discussion again with a new like on top, which must not count as
    // a reason to show it.
    store.dispatch({ type: RECEIVE_DISCUSSION_DATA, data: { ...seeded, comments: [like, ...seeded.comments!] } });
    expect(selectDiscussion(store.getState(), discussionId)).toBeUndefined();
  });

  test('a discussion removed while it is under way does not stay on the server', async () => {
    const { store, server, run, startDiscussion } = await start();
    const discussion = startDiscussion();
    // Holds the creation up, so that the removal meets a post that is still waiting.
    server.trouble.on('POST', { delayMs: 100 });
    // The removal sends no DELETE here. It hides the discussion, stays queued and completes at
    // once.
    await Promise.all([run(sendCreateDiscussion(discussion)), run(removeComment({ discussionId: discussion._id }))]);
    expect(selectDiscussion(store.getState(), discussion._id)).toBeUndefined();

    // The second pass: the discussion has been created by now, so the queued removal can reach it.
    for (const removal of Object.values(getCommentsToRemove(store.getState()))) await run(removeComment(removal));

    expect(titlesOnServer(server)).not.toContain(discussion.title);
    expect(getCommentsToRemove(store.getState())).toEqual({});
  });

  test('a discussion is removed although the answer to its creation was lost', async () => {
    const { store, server, run, startDiscussion, fetchAgain } = await start();
    const discussion = startDiscussion();
    // The server creates the discussion, but the answer with its id never arrives.
    server.trouble.on('POST', { drop: 'answer', times: 1 });
    await expect(run(sendCreateDiscussion(discussion))).rejects.toBeDefined();
    expect(titlesOnServer(server)).toContain(discussion.title);

    // Names the discussion by its local id, the only one the client has been told so far.
    await run(removeComment({ discussionId: discussion._id }));
    await fetchAgain();
    const shown = selectCommentFromLessonId(store.getState(), _lessonId).map(({ title }) => title);
    // The fetch asked a server that still has the discussion, so it is the queued removal that
    // keeps it hidden.
    expect(shown).not.toContain(discussion.title);

    // Works off what is still queued after the fetch; the server's copy must then be gone, and the
    // queue empty.
    for (const removal of Object.values(getCommentsToRemove(store.getState()))) await run(removeComment(removal));
    expect(titlesOnServer(server)).not.toContain(discussion.title);
    expect(getCommentsToRemove(store.getState())).toEqual({});
  });

  test('a report is done even when its answer is empty', async () => {
    const { store, server, run } = await start();
    // A 204 has no body, so success must not depend on finding something in the answer.
    server.trouble.on('/report', { status: 204 });
    await run(reportComment(OTHER_ANSWER));
    expect(getCommentsToReport(store.getState())).toEqual({});
  });
});

test('a translation ends with its answer, a failure or a restart', async () => {
  const { store, server, run, seeded } = await start();
  // Fails one request, which leaves the second translation below to succeed.
  server.trouble.on('/translate', { status: 500, times: 1 });
  const failing = run(translateComment(seeded));
  // No await is needed: subscribing runs defer at once, so the mark is set before run returns.
  expect(isDiscussionLoading(store.getState(), seeded)).toBe(true);
  // After a restart no stream would be left to clear the mark, so it must not be kept.
  expect(isDiscussionLoading(afterRestart(store.getState()), seeded)).toBe(false);
  await expect(failing).rejects.toMatchObject({ status: 500 });
  expect(isDiscussionLoading(store.getState(), seeded)).toBe(false);

  await run(translateComment(seeded));
  expect(getTranslatedValue(store.getState(), discussionId)).toContain(seeded.title);
  expect(isDiscussionLoading(store.getState(), seeded)).toBe(false);
});

test('watching is switched on and off', async () => {
  const { store, run } = await start();
  // The seeded discussion starts unwatched. The second round depends on the first having reached
  // the store, hence the await in the loop.
  for (const expected of [true, false]) {
    await run(toggleWatchOnDiscussion(discussionId));
    expect(isWatchingDiscussion(store.getState(), discussionId)).toBe(expected);
  }
});
