import { waitFor } from '@testing-library/react-native';
import { issueToken } from '#dev-server/kit/tokens';
import { DEMO_USER_ID } from '#dev-server/seed/users';
import { startApp } from '#test/testApp';

test('a connection that is opening when the browser says "offline" still comes about', async () => {
  const { server } = await startApp();
  const listeners: (() => void)[] = [];
  Object.assign(globalThis, { addEventListener: (_type: string, listener: () => void) => listeners.push(listener) });
  const { initSocket } = require('./socketAddress') as typeof import('./socketAddress');
  const { getLearningSessionSocket } = require('./sockets') as typeof import('./sockets');
  initSocket(server.url);

  const socket = getLearningSessionSocket(issueToken(server.db, DEMO_USER_ID));
  for (const listener of listeners) listener();
  await waitFor(() => expect(socket.connected).toBe(true));
  socket.disconnect();
});
