/*
 * Runs the learner and presenter rooms against a development server over real sockets, and
 * disturbs the connection in various ways. start signs a person in and returns the means to change
 * the session on the server without telling the clients. A test that then sees the new title in
 * the store knows that the client asked for the session again by itself. What a test opens goes
 * into stops, which is emptied after each test.
 */
import { waitFor } from '@testing-library/react-native';
import { io } from 'socket.io-client';
import { LEARNER_NAMESPACE, MEMBER_NAMESPACE } from '#/models/sessions/live/namespaces';
import { showing } from '#/models/sessions/live/transitions';
import { selectSession } from '#/models/sessions/selectors';
import { initSocket } from '#/services/sockets/socketAddress';
import { connectAnew } from '#/services/sockets/sockets';
import { issueToken } from '#dev-server/kit/tokens';
import { sessionIdOf, sessions } from '#dev-server/seed/sessions';
import { type Person, userIdOf } from '#dev-server/seed/users';
import { signIn, startApp } from '#test/testApp';
import { launchSignatures } from './presenterActions';
import { askForSession, learnerSocket, memberSocket, stayInLearnerRoom, stayInPresenterRoom } from './rooms';

const ID = sessionIdOf('range-running');
/**
 * Filled by start and by the tests with whatever undoes what they opened.
 */
const stops: (() => void)[] = [];

afterEach(() => {
  // splice(0) empties the list for the next test. The reversed order leaves the rooms first and
  // disconnects the sockets last, because start registers the disconnection before a test joins
  // anything.
  for (const stop of stops.splice(0).reverse()) stop();
});

/**
 * initSocket has to come before the sockets are first asked for, as it sets the address they
 * connect to.
 */
async function start(person: Person) {
  const { store, server } = await startApp();
  initSocket(server.url);
  signIn(store, server, userIdOf(person));
  stops.push(() =>
    [store.dispatch(learnerSocket()), store.dispatch(memberSocket())].map((socket) => socket.disconnect()),
  );
  const stored = () => selectSession(store.getState(), ID);
  // Writes straight to the server's data, so no "updated" goes out; only a client that fetches the
  // session can learn the title.
  const changeUnannounced = (title = 'Changed') =>
    sessions(server.db).set(ID, { ...sessions(server.db).get(ID)!, title });
  return { store, server, stored, changeUnannounced };
}

test('a learner who loses the connection stays, and catches up', async () => {
  const { store, stored, changeUnannounced } = await start('hugo');
  const onConnectionChange = jest.fn();
  stops.push(store.dispatch(stayInLearnerRoom(ID, onConnectionChange)));
  await waitFor(() => expect(stored()?.resultData?.users).toBe(1));

  const socket = store.dispatch(learnerSocket());
  // Closes the transport beneath the socket. Calling socket.disconnect() would count as intended,
  // and the client would not reconnect by itself.
  socket.io.engine.close();
  await waitFor(() => expect(socket.connected).toBe(false));
  changeUnannounced();

  // The title shows that the session was fetched after the loss, and users: 1 that the learner is
  // still counted, and only once.
  await waitFor(() => expect(stored()).toMatchObject({ title: 'Changed', resultData: { users: 1 } }));
  // The first false is the state reported on entering, before the connection is up. Then come the
  // connection, the loss and the reconnection.
  expect(onConnectionChange.mock.calls).toEqual([[false], [true], [false], [true]]);
});

// Each row ends with the act that should expose the dead connection. The learner's ignores the
// session that it is given, while the presenter's builds a status from it.
test.each([
  ['learner who comes back to the app', 'hugo', LEARNER_NAMESPACE, stayInLearnerRoom, () => askForSession(ID)],
  ['presenter who takes a step', 'camille', MEMBER_NAMESPACE, stayInPresenterRoom, launchSignatures],
] as const)('a %s gives up a connection that brings no answer', async (_role, person, namespace, stay, act) => {
  const { store, server, stored, changeUnannounced } = await start(person);
  stops.push(store.dispatch(stay(ID, jest.fn())));
  await waitFor(() => expect(stored()).toBeDefined());

  // Swallows what the server writes on the connections that exist now. They still look open to the
  // client, and only a new connection can bring an answer.
  for (const { conn } of server.io.of(namespace).sockets.values()) conn.write = () => conn;
  changeUnannounced();
  store.dispatch(act(stored()!));
  // The title can only arrive over a second connection, so it proves that the silent one was given
  // up.
  await waitFor(() => expect(stored()?.title).toBe('Changed'));
});

test.each([
  ['learner', 'hugo', LEARNER_NAMESPACE, stayInLearnerRoom],
  ['presenter', 'camille', MEMBER_NAMESPACE, stayInPresenterRoom],
] as const)(
  'a %s whom the server turns away at first gets in all the same',
  async (_role, person, namespace, stay) => {
    const { store, server } = await start(person);
    let refusals = 2;
    // With refusals at 2, the first two attempts see 2 and 1 and are refused; the third sees 0 and
    // gets in. A client does not retry after such a refusal by itself, so the room's own
    // connect_error handler has to, waiting 2000 ms each time.
    server.io.of(namespace).use((_socket, next) => next(refusals-- > 0 ? new Error('Overloaded') : undefined));
    stops.push(store.dispatch(stay(ID, jest.fn())));
    // Looks at the server's rooms, since being connected does not yet mean having joined.
    await waitFor(() => expect(server.io.of(namespace).adapter.rooms.has(ID)).toBe(true));
  },
  40_000,
);

test('a presenter’s status counts once the server has sent it back, also after a reconnection', async () => {
  const { store, server, stored, changeUnannounced } = await start('camille');
  // Keeps, for connected and for disconnected, the title in the store at the latest report; a
  // later report overwrites the earlier one.
  const titles = new Map<boolean, string | undefined>();
  stops.push(store.dispatch(stayInPresenterRoom(ID, (isConnected) => titles.set(isConnected, stored()?.title))));
  await waitFor(() => expect(stored()).toBeDefined());

  changeUnannounced();
  store.dispatch(memberSocket()).io.engine.close();
  // The connection may count only once the fetched session is stored, so the new title must
  // already be there when true is reported.
  await waitFor(() => expect(titles.get(true)).toBe('Changed'));
  // The loss was reported at once, while the store still held the old title.
  expect(titles.get(false)).not.toBe('Changed');

  // As when the server is replaced: no client comes back from that by itself.
  changeUnannounced('Changed again');
  // The member socket wakes after its delay and enters again; the fetch in that step then wakes
  // the learner socket, which carries the answer.
  for (const namespace of [LEARNER_NAMESPACE, MEMBER_NAMESPACE]) server.io.of(namespace).disconnectSockets();
  await waitFor(() => expect(stored()?.title).toBe('Changed again'));

  // As after a learner's "Retry": one connection carries both rooms.
  changeUnannounced('Changed for good');
  connectAnew(store.dispatch(learnerSocket()));
  await waitFor(() => expect(stored()?.title).toBe('Changed for good'));
  // The title alone could come through the learner socket, so the presenter's own room is checked
  // as well.
  await waitFor(() => expect(server.io.of(MEMBER_NAMESPACE).adapter.rooms.has(ID)).toBe(true));

  store.dispatch(launchSignatures(stored()!));
  // Sending leaves the store as it was; the status appears there only when the server's "updated"
  // arrives.
  expect(stored()?.statusData).toBeUndefined();
  await waitFor(() => expect(stored()?.statusData?.clientScreen).toBe('signature'));
});

test('a presenter with a slow connection has the session before it counts', async () => {
  const { store, server, stored } = await start('camille');
  for (const namespace of [LEARNER_NAMESPACE, MEMBER_NAMESPACE])
    server.io.of(namespace).on('connection', (socket) => socket.use((_event, next) => setTimeout(next, 3000)));
  const session = await new Promise((resolve) => {
    // A promise keeps its first resolution, so session is what the store held when the connection
    // first counted.
    stops.push(store.dispatch(stayInPresenterRoom(ID, (isConnected) => isConnected && resolve(stored()))));
  });
  expect(session).toBeDefined();
});

test('a status that a dead connection did not take is not sent with the next one', async () => {
  const { store, server, stored } = await start('camille');
  stops.push(store.dispatch(stayInPresenterRoom(ID, jest.fn())));
  await waitFor(() => expect(stored()).toBeDefined());
  const old = stored()!;
  // The server moves on to the ranking without announcing it, which leaves the client with the
  // older session.
  sessions(server.db).set(ID, { ...old, statusData: showing('ranking') });

  // As after a sleep: the client finds out with the first thing that it has to send.
  jest.spyOn(Date, 'now').mockReturnValueOnce(Date.now() + 3_600_000);
  // Built from the old session, this status would replace the ranking if it were still in the
  // buffer when the next connection opens.
  store.dispatch(launchSignatures(old));
  await waitFor(() => expect(stored()?.statusData?.presenterScreen).toBe('ranking'));
  // The store could show the ranking for a moment before a late status arrived, so the server's
  // own record is checked too.
  expect(sessions(server.db).get(ID)?.statusData?.presenterScreen).toBe('ranking');
});

test('the server takes a status from nobody but the session’s presenters', async () => {
  const { server } = await start('camille');
  // forceNew gives this socket a connection apart from the app's, so that its token stands for the
  // other person.
  const socket = io(server.url + MEMBER_NAMESPACE, {
    forceNew: true,
    auth: { token: issueToken(server.db, userIdOf('nora')) },
  });
  stops.push(() => socket.disconnect());

  // She presents the second, whose answer shows that the first has been dealt with.
  socket.emit('statusUpdate', { room: ID, statusData: { presenterScreen: 'finished' } });
  await new Promise((resolve) =>
    socket.emit('join-lesson-session', sessionIdOf('aid-running')).once('updated', resolve),
  );

  expect(sessions(server.db).get(ID)?.statusData).toBeUndefined();
});
