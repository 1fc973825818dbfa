/*
 * Turns the presenter's controls into status changes for a live session. Each exported action
 * picks a change, either a step worked out from the lesson or a fixed one, and hands it to send.
 * That thunk combines the change with the session and the current time, then emits "statusUpdate"
 * on the member socket with the session's id as the room. The session comes from the caller, so
 * the result is only as fresh as the session passed in.
 */
import type { Lesson } from '#/models/lessons/lesson';
import type { LessonSession } from '#/models/sessions/lessonSession';
import { LIVE_STATUS } from '#/models/sessions/live/liveStatus';
import {
  applyStatusChange,
  getFirstStep,
  getNextStep,
  getPreviousStep,
  type StatusChange,
  showing,
} from '#/models/sessions/live/transitions';
import { connectAnewUnlessAnswered } from '#/services/sockets/sockets';
import type { Thunk } from '#/store/types';
import { memberSocket } from './rooms';

/* None of these changes the store: the presenter's screen moves with everybody's, on the server's "updated". */

export const startLive = (lesson: Lesson, session: LessonSession) => send(session, getFirstStep(lesson, session));

export const nextStep = (lesson: Lesson, session: LessonSession) => send(session, getNextStep(lesson, session));

export const prevStep = (lesson: Lesson, session: LessonSession) => send(session, getPreviousStep(lesson, session));

export const pauseLive = (session: LessonSession) => send(session, { paused: true });

export const playLive = (session: LessonSession) => send(session, { paused: false });

export const launchSignatures = (session: LessonSession) => send(session, showing(LIVE_STATUS.SIGNATURE));

/** The participants' screen stays, so that the last of them can still sign. */
export const launchSignaturesValidation = (session: LessonSession) =>
  send(session, { presenterScreen: LIVE_STATUS.SIGNATURE_VALIDATION });

export const putLiveInWaitStatus = (session: LessonSession) => send(session, showing(LIVE_STATUS.WAIT));

export const finishSession = (session: LessonSession) => send(session, showing(LIVE_STATUS.FINISHED));

const send =
  (session: LessonSession, change: StatusChange): Thunk =>
  (dispatch) => {
    // A step is worked out from the status inside this session object: an outdated one would take
    // everybody back.
    const statusData = applyStatusChange(session, change, new Date());
    // emit returns the socket itself, which is what connectAnewUnlessAnswered is given to act on
    // when no answer comes.
    connectAnewUnlessAnswered(dispatch(memberSocket()).emit('statusUpdate', { statusData, room: session._id }));
  };
