import { io, type ManagerOptions, type Socket } from 'socket.io-client';
import { LEARNER_NAMESPACE, MEMBER_NAMESPACE } from '#/models/sessions/live/namespaces';
import type { Maybe } from '#/models/types';
import { getSocketAddress } from './socketAddress';

export const SOCKET_OPTIONS: Partial<ManagerOptions> = {
  reconnection: true,
  reconnectionDelay: 100,
  reconnectionDelayMax: 1000,
  reconnectionAttempts: Number.POSITIVE_INFINITY,
  timeout: 30_000,
  transports: ['polling', 'websocket'],
  withCredentials: true,
};

const memberLearningSession = lazySocket(MEMBER_NAMESPACE);
const learningSession = lazySocket(LEARNER_NAMESPACE);
const lessonEdition = lazySocket('/v1/member/lesson-edition');

export const getMemberLearningSessionSocket = memberLearningSession.getSocket;
export const getMemberSocketStatus = memberLearningSession.getStatus;
export const getLearningSessionSocket = learningSession.getSocket;
export const getLessonEditionSocket = lessonEdition.getSocket;
export const getLessonEditionSocketStatus = lessonEdition.getStatus;

/** At once, instead of waiting for an attempt that hangs. */
export function connectAnew(socket: Socket) {
  socket.io._close();
  socket.connect();
}

/** After that long an answer counts as lost. */
export const ANSWER_LIMIT_MS = 5000;

/** Where a new connection brings no answer either, another one would not help. */
const LEAST_TIME_BETWEEN_MS = 60_000;
const renewals = new WeakMap<Socket, number>();

/** For after an event that is answered by an "updated". A dead connection would else be kept for most of a minute. */
export function connectAnewUnlessAnswered(socket: Socket) {
  if (!socket.connected || Date.now() - (renewals.get(socket) ?? 0) < LEAST_TIME_BETWEEN_MS) return;
  const timer = setTimeout(() => {
    stop();
    renewals.set(socket, Date.now());
    connectAnew(socket);
  }, ANSWER_LIMIT_MS);
  const stop = () => {
    clearTimeout(timer);
    socket.off('updated', stop).off('disconnect', stop);
  };
  socket.on('updated', stop).on('disconnect', stop);
}

/**
 * A client that connects when it is first asked for, and lives as long as the app. The server knows it by the token of
 * its handshake, so another token gets another client, and nothing that the old one still held is sent.
 */
function lazySocket(namespace: string) {
  let client: { socket: Socket; token: Maybe<string> } | undefined;
  let status: 'connected' | 'disconnected' | undefined;
  // The library means to do this itself, but skips every second connection of a page. A device has no such event.
  globalThis.addEventListener?.('offline', () => {
    const engine = client?.socket.io.engine;
    // Closed while it opens, it would neither open nor fail, and keep the next attempt waiting.
    if (engine?.readyState === 'open') engine.close();
  });
  return {
    getStatus: () => status,
    getSocket(token?: Maybe<string>) {
      if (client && client.token === token) return client.socket;
      client?.socket.disconnect();
      const socket = io(getSocketAddress(namespace), { ...SOCKET_OPTIONS, auth: { token } })
        .on('connect', () => {
          status = 'connected';
        })
        .on('disconnect', () => {
          status = 'disconnected';
        });
      client = { socket, token };
      return socket;
    },
  };
}
