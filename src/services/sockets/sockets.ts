import { io, type ManagerOptions, type Socket } from 'socket.io-client';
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

const memberLearningSession = lazySocket('/v1/member/learning-session');
const learningSession = lazySocket('/v1/learner/learning-session');
const lessonEdition = lazySocket('/v1/member/lesson-edition');

export const getMemberLearningSessionSocket = memberLearningSession.getSocket;
export const getMemberSocketStatus = memberLearningSession.getStatus;
export const getLearningSessionSocket = learningSession.getSocket;
export const getLessonEditionSocket = lessonEdition.getSocket;
export const getLessonEditionSocketStatus = lessonEdition.getStatus;

/** A client that connects when it is first asked for, and lives as long as the app. */
function lazySocket(namespace: string) {
  let socket: Socket | undefined;
  let status: 'connected' | 'disconnected' | undefined;
  return {
    getStatus: () => status,
    getSocket() {
      socket ??= io(getSocketAddress(namespace), SOCKET_OPTIONS)
        .on('connect', () => {
          status = 'connected';
        })
        .on('disconnect', () => {
          status = 'disconnected';
        });
      return socket;
    },
  };
}
