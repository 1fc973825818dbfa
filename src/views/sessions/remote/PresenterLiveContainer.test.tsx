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
import { signIn, startApp } from '#test/testApp';
import { PresenterLiveContainer } from './PresenterLiveContainer';

afterEach(() => {
  for (const getSocket of [memberSocket, learnerSocket, getDiscussionSocket])
    getStore().dispatch(getSocket()).disconnect();
});

test('the remote is called disconnected while it is, also at first', async () => {
  const { store, server } = await startApp();
  initSocket(server.url);
  signIn(store, server, userIdOf('camille'));
  const liveSession = sessions(server.db).get(sessionIdOf('range-running'))!;
  const lesson = lessons(server.db).get(liveSession._lessonId!)!;
  const Remote = () => <PresenterLiveContainer {...{ liveSession, lesson }} design={useDesign()} isLarge />;
  const isShown = () => ({
    next: Boolean(screen.queryByRole('button', { name: 'Next' })),
    notice: Boolean(screen.queryByText('Remote disconnected')),
  });

  renderWithStore(<Remote />);
  expect(isShown()).toEqual({ next: false, notice: true });
  await waitFor(() => expect(isShown()).toEqual({ next: true, notice: false }));
  act(() => void store.dispatch(memberSocket()).disconnect());
  await waitFor(() => expect(isShown()).toEqual({ next: false, notice: true }));
});
