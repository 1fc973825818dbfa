/*
 * Drives the discussion socket against a development server and reads the outcome from the store.
 * `start` signs a learner in, loads a fresh copy of the socket module and returns the helpers. A
 * test then usually enters a room, waits for the join, lets Nora act over HTTP and checks which
 * answers the learner has. That something did not arrive is only worth checking after `roundTrip`.
 * The open socket and the list of toasts are shared with `afterEach`, which closes the one and
 * empties the other.
 */
import { waitFor } from '@testing-library/react-native';
import type { Discussion } from '#/models/discussions/discussion';
import {
  selectCommentFromTipsId,
  selectCommentsFromDiscussion,
  selectDiscussion,
} from '#/models/discussions/selectors';
import { EMPTY_DRAFT } from '#/models/discussions/text/draft';
import { LOGOUT } from '#/store/ActionTypes';
import type { Thunk } from '#/store/types';
import { seedId } from '#dev-server/kit/ids';
import { issueToken } from '#dev-server/kit/tokens';
import { discussions } from '#dev-server/seed/discussions';
import { tipIdOf } from '#dev-server/seed/tips';
import { DEMO_USER_ID, userIdOf } from '#dev-server/seed/users';
import { signIn, startSignedInApp } from '#test/testApp';
import { changeCommentDraft, createComment } from './localActions';

const _tipsId = tipIdOf('silence');
const discussionId = seedId('discussion:nora');

const eventually = (check: () => void) => waitFor(check, { interval: 20 });

/**
 * Set by `start`, so `afterEach` relies on each test calling it.
 */
let closeSocket: () => void;
const toasts: unknown[] = [];

afterEach(() => {
  closeSocket();
  // The subscriptions made in `start` push to this very array, so it is emptied in place.
  toasts.length = 0;
});

async function start() {
  const { store, server } = await startSignedInApp();
  // The socket lives as long as its module, and each test has another server.
  let socketModule!: typeof import('./socket');
  jest.isolateModules(() => {
    socketModule = require('./socket');
    // Required inside the same isolated registry as the socket module. A toast module imported at
    // the top would be another instance, and its subscribers would hear nothing.
    const { raisedToasts }: typeof import('../toasts/toast') = require('../toasts/toast');
    raisedToasts.subscribe(({ type }) => toasts.push(type));
  });
  const socket = store.dispatch(socketModule.getDiscussionSocket());
  closeSocket = () => socket.close();
  // Puts the push handlers on the socket made just above, which the module keeps and hands out
  // again.
  store.dispatch(socketModule.initDiscussionSocket());

  // Acts as another user with a token of her own, so the signed-in learner can learn of it only
  // through the socket. Without a `body`, `JSON.stringify` gives `undefined` and nothing is sent.
  const asNora = (method: string, route: string, body?: object) =>
    fetch(`${server.url}/api/v1/users/comments${route}`, {
      method,
      headers: {
        authorization: `Bearer ${issueToken(server.db, userIdOf('nora'))}`,
        'content-type': 'application/json',
      },
      body: JSON.stringify(body),
    });

  return {
    store,
    server,
    socket,
    asNora,
    // Returns the function that ends this stay.
    enter: (room = { _tipsId }) => store.dispatch(socketModule.stayInDiscussionRoom(room)),
    joined: (status = 'loading-success') => eventually(() => expect(store.getState().comment.status).toBe(status)),
    // The id doubles as the text, so `answer('pushed')` shows up as `'pushed'` in `answers()`.
    answer: (_id: string) =>
      asNora('POST', `/discussions/${discussionId}/comment`, { _id, type: 'comment', body: _id }),
    answers: () => selectCommentsFromDiscussion(store.getState(), discussionId).map(({ body }) => body),
    /** Whatever was emitted either way before it has arrived by then. */
    roundTrip: () => socket.emitWithAck('sync-discussions', {}),
  };
}

test("a room brings its discussions, then colleagues' answers and removals, until it is left", async () => {
  const { enter, joined, answer, answers, asNora, roundTrip } = await start();
  const leave = enter();
  await joined();
  expect(answers()).toEqual(['And at home!']);

  await answer('pushed');
  await eventually(() => expect(answers()).toEqual(['And at home!', 'pushed']));
  await asNora('DELETE', `/pushed/discussions/${discussionId}/remove`);
  await eventually(() => expect(answers()).toEqual(['And at home!']));

  leave();
  // The first round trip makes sure that the server has handled the leave before Nora answers. The
  // second gives a wrongly pushed answer the time to arrive.
  await roundTrip();
  await answer('unheard');
  await roundTrip();
  expect(answers()).toEqual(['And at home!']);
});

test('a reconnection brings what was missed', async () => {
  const { store, socket, enter, joined, asNora } = await start();
  enter();
  await joined();

  // Half a second's delay keeps the socket away while Nora removes one discussion and posts
  // another. Closing the engine counts as a lost connection, after which the client reconnects by
  // itself; `socket.disconnect()` would stop it from doing so.
  socket.io.reconnectionDelay(500);
  socket.io.engine.close();
  await eventually(() => expect(socket.connected).toBe(false));
  await asNora('DELETE', `/discussions/${discussionId}/remove`);
  await asNora('POST', '/discussions', { _id: 'missed', title: 'Missed', _tipsId });

  // `toMatchObject` also compares the length of an array, so the removed discussion has to be gone
  // as well as the missed one present.
  await eventually(() =>
    expect(selectCommentFromTipsId(store.getState(), _tipsId)).toMatchObject([{ title: 'Missed' }]),
  );
});

test('a discussion whose removal went to another room leaves with the next join', async () => {
  const { store, server, enter, joined } = await start();
  enter();
  await joined();
  // Deleted straight from the database and not through a route, so it is the second join that has
  // to bring the news.
  discussions(server.db).delete(discussionId);
  enter();
  await eventually(() => expect(selectCommentFromTipsId(store.getState(), _tipsId)).toEqual([]));
});

const DRAFT = { ...EMPTY_DRAFT, text: 'Me t', textMarkdown: 'Me t' };

// The first case gives a plain action that leaves a comment marked `toCreate`, the second a thunk
// that keeps a draft under the id of the discussion. `watchingAnswers` looks at both kinds.
test.each<[string, (discussion: Discussion) => unknown]>([
  ['still waits', (discussion) => createComment(DEMO_USER_ID, discussion, 'Me too')],
  ['is half written', ({ _id }) => changeCommentDraft(_id, () => DRAFT)],
])('the author of an answer that %s is told when its discussion is gone', async (_, write) => {
  const { store, enter, joined, asNora, roundTrip } = await start();
  const leave = enter();
  await joined();
  leave();
  await roundTrip();
  store.dispatch(write(selectDiscussion(store.getState(), discussionId)!) as Thunk);
  await asNora('DELETE', `/discussions/${discussionId}/remove`);
  // Out of the room, the learner has not heard of the removal yet. The warning comes with the next
  // join.
  expect(toasts).toEqual([]);

  enter();
  await eventually(() => expect(toasts).toEqual(['warning']));
});

test('an expired token hears nothing more, and joins nothing', async () => {
  const { store, server, enter, joined, answer, answers, roundTrip } = await start();
  enter();
  await joined();
  await roundTrip();
  // Read after a round trip, so that the first join is fully handled. If it is unchanged at the
  // end, the failed join did not move the time from which the next one asks.
  const { since } = store.getState().comment;

  server.expireTokens();
  await answer('unheard');
  enter();
  await joined('loading-error');
  await roundTrip();

  expect(answers()).toEqual(['And at home!']);
  expect(store.getState().comment.since).toBe(since);
});

test('a room that nobody answers for is not waited for, and shows a late answer all the same', async () => {
  const { socket, enter, joined, answers } = await start();
  await eventually(() => expect(socket.connected).toBe(true));
  socket.disconnect();
  // The timers are faked only while the room is entered, so that the ten seconds of patience are
  // set and run out at once. The connection and the polling that follow need real time.
  jest.useFakeTimers();
  enter();
  jest.advanceTimersByTime(10_000);
  jest.useRealTimers();
  await joined('loading-error');

  // The client buffered the join while it was disconnected and sends it now. The session is still
  // the same, so the late answer replaces the error.
  socket.connect();
  await joined();
  expect(answers()).toEqual(['And at home!']);
});

test("the room of another community's tip is closed", async () => {
  const { enter, joined } = await start();
  enter({ _tipsId: tipIdOf('pallets') });
  await joined('loading-error');
});

test('a room that two screens show is left with the last of them', async () => {
  const { enter, joined, answer, answers, roundTrip } = await start();
  // Two stays bring the count to 2. `leaveCard` takes it to 1, so no leave is emitted and answers
  // are still pushed.
  const leaveCard = enter();
  enter();
  await joined();
  leaveCard();
  await roundTrip();

  await answer('pushed');
  await eventually(() => expect(answers()).toContain('pushed'));
});

test("the next learner hears nothing of the last one's room, which is left with the token that joined", async () => {
  const { store, server, socket, enter, joined, answer, answers, roundTrip } = await start();
  // Read before the logout, which takes the token out of the store.
  const { token } = store.getState().userProfile;
  const leave = enter();
  await joined();

  store.dispatch({ type: LOGOUT });
  signIn(store, server, userIdOf('hugo'));
  // No leave has been emitted yet, so this answer can still reach the socket. It must be dropped
  // because the session that joined is over.
  await answer('private');
  await roundTrip();
  expect(answers()).toEqual([]);

  const emitted: unknown[] = [];
  socket.onAnyOutgoing((...event) => emitted.push(event));
  leave();
  enter({ _tipsId: '' })();
  // The leave carries the token that joined, not that of Hugo, who is signed in by now.
  expect(emitted).toEqual([['leave-discussion', { _tipsId, token }]]);
});
