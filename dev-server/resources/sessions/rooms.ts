import type { Namespace, Socket } from 'socket.io';
import { isRecord } from '#/models/helpers/shapes';
import type { LessonSession } from '#/models/sessions/lessonSession';
import type { ILiveStatusData } from '#/models/sessions/live/liveStatus';
import { LEARNER_NAMESPACE, MEMBER_NAMESPACE } from '#/models/sessions/live/namespaces';
import { isCurrentUserPresenterOnSession, isRefusedEntry } from '#/models/sessions/participation';
import type { Id, Maybe } from '#/models/types';
import type { Platform } from '../../kit/platform';
import { findUserByToken } from '../../kit/tokens';
import { lessons } from '../../seed/lessons';
import { sessions } from '../../seed/sessions';
import { mayOpen } from '../catalogue/lessonAccess';
import { computeProgress, computeResults } from './results';

export type SessionRooms = ReturnType<typeof mountSessionRooms>;

/** Each update carries the whole session to the whole room: a room that answers all at once must not get one each. */
const GATHER_CHANGES_MS = 400;

export function mountSessionRooms({ io, db }: Platform) {
  const learners = withTokenCheck(io.of(LEARNER_NAMESPACE));
  const members = withTokenCheck(io.of(MEMBER_NAMESPACE));
  const gathering = new Map<Id, ReturnType<typeof setTimeout>>();

  learners.on('connection', (socket) => {
    socket.on('join-lesson-session', (seat?: { roomId?: Id }) => {
      const session = findFollowed(socket, seat?.roomId);
      if (!session) return;
      if (!isRefusedEntry(session, userIdOf(socket))) socket.join(session._id);
      socket.emit('updated', session);
      noteChange(session._id);
    });
    socket.on('fetch-lesson-session', (request?: { sessionId?: Id }) => {
      const session = findFollowed(socket, request?.sessionId);
      if (session) socket.emit('updated', session);
    });
    socket.on('leave-lesson-session', (seat?: { roomId?: Id }) => {
      socket.leave(seat?.roomId ?? '');
      noteChange(seat?.roomId);
    });
    socket.on('disconnecting', () => {
      for (const room of socket.rooms) noteChange(room);
    });
  });

  members.on('connection', (socket) => {
    socket.on('join-lesson-session', (sessionId?: Id) => {
      const session = findPresented(socket, sessionId);
      if (!session) return;
      socket.join(session._id);
      socket.emit('updated', session);
    });
    socket.on('leave-lesson-session', (sessionId?: Id) => socket.leave(sessionId ?? ''));
    socket.on('statusUpdate', (update?: { statusData?: ILiveStatusData; room?: Id }) => {
      const session = findPresented(socket, update?.room);
      const statusData = update?.statusData;
      if (!session || !isRecord(statusData)) return;
      const progress = computeProgress(db, { ...session, statusData });
      sessions(db).set(session._id, { ...session, statusData: { ...statusData, progress } });
      tellRoom(session._id);
    });
  });

  /** Soon, together with whatever else changes meanwhile. */
  function noteChange(sessionId: Maybe<Id>) {
    if (!sessionId || !sessions(db).has(sessionId) || gathering.has(sessionId)) return;
    gathering.set(sessionId, setTimeout(() => tellRoom(sessionId), GATHER_CHANGES_MS).unref());
  }

  function tellRoom(sessionId: Id) {
    clearTimeout(gathering.get(sessionId));
    const hasChanged = gathering.delete(sessionId);
    const stored = sessions(db).get(sessionId);
    if (!stored) return;
    const resultData = hasChanged
      ? { ...computeResults(db, stored), users: countConnected(stored) }
      : stored.resultData;
    const session = { ...stored, resultData };
    sessions(db).set(sessionId, session);
    for (const namespace of [members, learners]) namespace.to(sessionId).emit('updated', session);
  }

  function countConnected(session: LessonSession) {
    const inRoom = [...learners.sockets.values()].filter(({ rooms }) => rooms.has(session._id));
    return new Set(inRoom.map(userIdOf).filter((id) => id && !isCurrentUserPresenterOnSession(session, id))).size;
  }

  function findFollowed(socket: Socket, sessionId: Id | undefined) {
    const [userId, session] = [userIdOf(socket), sessions(db).get(sessionId ?? '')];
    const lesson = lessons(db).get(session?._lessonId ?? '');
    return userId && lesson && mayOpen(db, userId)(lesson) ? session : undefined;
  }

  function findPresented(socket: Socket, sessionId: Id | undefined) {
    const session = sessions(db).get(sessionId ?? '');
    return isCurrentUserPresenterOnSession(session, userIdOf(socket)) ? session : undefined;
  }

  /** The token alone says who is asking, whatever id an event names. */
  function userIdOf(socket: Socket) {
    return findUserByToken(db, socket.handshake.auth.token)?._id;
  }

  function withTokenCheck(namespace: Namespace) {
    return namespace.use((socket, next) => next(userIdOf(socket) ? undefined : new Error('Unauthorized')));
  }

  return { noteChange };
}
