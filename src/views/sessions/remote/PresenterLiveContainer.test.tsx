import { act, screen, waitFor } from '@testing-library/react-native';
import { getDiscussionSocket } from '#/services/discussions/socket';
import { learnerSocket, memberSocket } from '#/services/lesson-sessions/rooms';
import { initSocket } from '#/services/sockets/socketAddress';
import { getStore } from '#/store/store';
import { useDesign } from '#/views/components/theme/useDesign';
import { lessons } from '#dev-server/seed/lessons';
import { sessionIdOf, sessions } from '#dev-server/seed/sessions';
import { userIdOf } from '#dev-server/seed/users';
import { renderWithStore } from '#test/renderWithStore';
import { said } from '#test/said';
import { signIn, startApp } from '#test/testApp';
import { PresenterLiveContainer } from './PresenterLiveContainer';

afterEach(() => {
  for (const getSocket of [memberSocket, learnerSocket, getDiscussionSocket])
    getStore().dispatch(getSocket()).disconnect();
});

test('a presenter hears of a lost remote, and not before it was there', async () => {
  const { store, server } = await startApp();
  initSocket(server.url);
  signIn(store, server, userIdOf('camille'));
  const liveSession = sessions(server.db).get(sessionIdOf('range-running'))!;
  const lesson = lessons(server.db).get(liveSession._lessonId!)!;
  const Remote = () => <PresenterLiveContainer {...{ liveSession, lesson }} design={useDesign()} isLarge />;

  renderWithStore(<Remote />);
  expect(screen.queryByRole('button', { name: 'Next' })).toBeNull();
  expect(screen.queryByText('Remote disconnected')).toBeNull();
  await waitFor(() => expect(screen.getByRole('button', { name: 'Next' })).toBeOnTheScreen());
  expect(said()).not.toContain('Remote disconnected');

  act(() => void store.dispatch(memberSocket()).disconnect());
  await waitFor(() => expect(said()).toEqual(['Remote disconnected']));
});
