import type { Socket } from 'socket.io-client';
import { admit } from '#/models/helpers/shapes';
import type { LessonSession } from '#/models/sessions/lessonSession';
import type { Id } from '#/models/types';
import {
  ANSWER_LIMIT_MS,
  connectAnewUnlessAnswered,
  getLearningSessionSocket,
  getMemberLearningSessionSocket,
  getMemberSocketStatus,
} from '#/services/sockets/sockets';
import { watchSession } from '#/store/session';
import type { Thunk } from '#/store/types';
import { updateLiveSession } from './actions';
import { isSession } from './requests';

/* The sockets outlive every screen: each thunk here returns what takes back its own handlers, and no others. */

type Stop = () => void;

const REJOIN_DELAY_MS = 2000;

export const learnerSocket = (): Thunk<Socket> => (_dispatch, getState) =>
  getLearningSessionSocket(getState().userProfile.token);

export const memberSocket = (): Thunk<Socket> => (_dispatch, getState) =>
  getMemberLearningSessionSocket(getState().userProfile.token);

/** For who comes back to a session, perhaps on a connection that has died meanwhile. */
export const askForSession =
  (sessionId: Id): Thunk =>
  (dispatch) =>
    connectAnewUnlessAnswered(fetchSession(dispatch(learnerSocket()), sessionId));

/** The answer is an "updated" on the learner socket, which both rooms below store. */
const fetchSession = (socket: Socket, sessionId: Id) => wake(socket).emit('fetch-lesson-session', { sessionId });

export const stayInLearnerRoom =
  (roomId: Id, onConnectionChange: (isConnected: boolean) => void): Thunk<Stop> =>
  (dispatch, getState) => {
    const socket = dispatch(learnerSocket());
    const seat = { roomId, userId: getState().userProfile._id };

    const join = () => wake(socket).emit('join-lesson-session', seat);
    const rejoin = () => {
      join();
      fetchSession(socket, roomId);
    };
    const lateRejoin = createDelay(rejoin);
    const lateWake = createDelay(() => wake(socket));
    const stopListening = listen(socket, {
      updated: dispatch(createSessionReceiver()),
      connect: () => onConnectionChange(true),
      disconnect: () => {
        onConnectionChange(false);
        lateRejoin.start();
      },
      connect_error: lateWake.start,
    });
    onConnectionChange(socket.connected);
    join();

    return () => {
      lateWake.stop();
      lateRejoin.stop();
      stopListening();
      socket.emit('leave-lesson-session', seat);
    };
  };

/**
 * Each connection joins anew, and counts once the session has come: a step worked out from the old status in the store
 * would take everybody back.
 */
export const stayInPresenterRoom =
  (sessionId: Id, onConnectionChange: (isConnected: boolean) => void): Thunk<Stop> =>
  (dispatch) => {
    const socket = dispatch(memberSocket());
    const receive = dispatch(createSessionReceiver());

    const noteConnection = () => onConnectionChange(socket.connected);
    const lateNote = createDelay(noteConnection, ANSWER_LIMIT_MS);
    const updated = (session: LessonSession) => {
      receive(session);
      noteConnection();
    };
    const enter = () => {
      socket.emit('join-lesson-session', sessionId);
      fetchSession(dispatch(learnerSocket()), sessionId);
      lateNote.start();
    };
    const lateWake = createDelay(() => wake(socket));
    const stopListening = listen(socket, {
      updated,
      connect: enter,
      disconnect: () => {
        onConnectionChange(false);
        dropStatuses(socket);
        lateWake.start();
      },
      connect_error: lateWake.start,
    });
    const stopHearingFetches = listen(dispatch(learnerSocket()), { updated });
    if (getMemberSocketStatus() === 'connected') enter();
    else wake(socket);

    return () => {
      lateNote.stop();
      lateWake.stop();
      stopHearingFetches();
      stopListening();
      socket.emit('leave-lesson-session', sessionId);
    };
  };

/** What was pressed on a connection that had died unnoticed: sent with the next one, it could take everybody back. */
function dropStatuses(socket: Socket) {
  socket.sendBuffer = socket.sendBuffer.filter(({ data }) => data[0] !== 'statusUpdate');
}

/** A handler for "updated". */
export const createSessionReceiver = (): Thunk<(session: LessonSession) => void> => (dispatch, getState) => {
  const isSameLearner = watchSession(getState);
  return (session) => {
    const admitted = admit(isSession, session);
    if (admitted && isSameLearner()) dispatch(updateLiveSession(admitted.value));
  };
};

/** A client reconnects by itself, except after the server has turned it away. */
const wake = (socket: Socket) => (socket.active ? socket : socket.connect());

/** Started again, it starts over. */
function createDelay(run: () => void, delay = REJOIN_DELAY_MS) {
  let timer: ReturnType<typeof setTimeout> | undefined;
  const stop = () => clearTimeout(timer);
  const start = () => {
    stop();
    timer = setTimeout(run, delay);
  };
  return { start, stop };
}

function listen(socket: Socket, handlers: Readonly<Record<string, Parameters<Socket['on']>[1]>>): Stop {
  for (const [event, handler] of Object.entries(handlers)) socket.on(event, handler);
  return () => {
    for (const [event, handler] of Object.entries(handlers)) socket.off(event, handler);
  };
}
