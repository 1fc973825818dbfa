import { waitFor } from '@testing-library/react-native';
import { io } from 'socket.io-client';
import { LEARNER_NAMESPACE, MEMBER_NAMESPACE } from '#/models/sessions/live/namespaces';
import { selectSession } from '#/models/sessions/selectors';
import { initSocket } from '#/services/sockets/socketAddress';
import { issueToken } from '#dev-server/kit/tokens';
import { sessionIdOf, sessions } from '#dev-server/seed/sessions';
import { type Person, userIdOf } from '#dev-server/seed/users';
import { signIn, startApp } from '#test/testApp';
import { launchSignatures } from './presenterActions';
import { learnerSocket, memberSocket, stayInLearnerRoom, stayInPresenterRoom } from './rooms';

const ID = sessionIdOf('range-running');
const stops: (() => void)[] = [];

afterEach(() => {
  for (const stop of stops.splice(0).reverse()) stop();
});

const eventually = (check: () => void) => waitFor(check, { timeout: 15_000 });

async function start(person: Person) {
  const { store, server } = await startApp();
  initSocket(server.url);
  signIn(store, server, userIdOf(person));
  stops.push(() =>
    [store.dispatch(learnerSocket()), store.dispatch(memberSocket())].map((socket) => socket.disconnect()),
  );
  const stored = () => selectSession(store.getState(), ID);
  const changeUnannounced = (title = 'Changed') =>
    sessions(server.db).set(ID, { ...sessions(server.db).get(ID)!, title });
  return { store, server, stored, changeUnannounced };
}

test('a learner who loses the connection stays, and catches up', async () => {
  const { store, stored, changeUnannounced } = await start('hugo');
  const onConnectionChange = jest.fn();
  stops.push(store.dispatch(stayInLearnerRoom(ID, onConnectionChange)));
  await eventually(() => expect(stored()?.resultData?.users).toBe(1));

  const socket = store.dispatch(learnerSocket());
  socket.io.engine.close();
  await eventually(() => expect(socket.connected).toBe(false));
  changeUnannounced();

  await eventually(() => expect(stored()).toMatchObject({ title: 'Changed', resultData: { users: 1 } }));
  expect(onConnectionChange.mock.calls).toEqual([[false], [true], [false], [true]]);
}, 40_000);

test('a learner whom the server turns away at first gets in all the same', async () => {
  const { store, server, stored } = await start('hugo');
  let refusals = 2;
  server.io.of(LEARNER_NAMESPACE).use((_socket, next) => next(refusals-- > 0 ? new Error('Overloaded') : undefined));
  stops.push(store.dispatch(stayInLearnerRoom(ID, jest.fn())));
  await eventually(() => expect(stored()?.resultData?.users).toBe(1));
}, 40_000);

test('a presenter’s status counts once the server has sent it back, also after a reconnection', async () => {
  const { store, server, stored, changeUnannounced } = await start('camille');
  const onConnectionChange = jest.fn();
  stops.push(store.dispatch(stayInPresenterRoom(ID, onConnectionChange)));
  await eventually(() => expect(stored()).toBeDefined());

  changeUnannounced();
  store.dispatch(memberSocket()).io.engine.close();
  await eventually(() => expect(stored()?.title).toBe('Changed'));
  await eventually(() => expect(onConnectionChange.mock.calls.slice(-2)).toEqual([[false], [true]]));

  // As when the server is replaced: no client comes back from that by itself.
  changeUnannounced('Changed again');
  for (const namespace of [LEARNER_NAMESPACE, MEMBER_NAMESPACE]) server.io.of(namespace).disconnectSockets();
  await eventually(() => expect(stored()?.title).toBe('Changed again'));

  store.dispatch(launchSignatures(stored()!));
  expect(stored()?.statusData).toBeUndefined();
  await eventually(() => expect(stored()?.statusData?.clientScreen).toBe('signature'));
}, 40_000);

test('the server takes a status from nobody but the session’s presenters', async () => {
  const { server } = await start('camille');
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
}, 40_000);
