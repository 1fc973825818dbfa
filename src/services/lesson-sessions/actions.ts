import { catchError, EMPTY, throwError } from 'rxjs';
import type { LessonSession, NewLessonSession } from '#/models/sessions/lessonSession';
import { isRefusedEntry, takesPartInSession } from '#/models/sessions/participation';
import type { Id } from '#/models/types';
import { isRequestError } from '#/services/request/send';
import {
  CREATE_LESSON_SESSION,
  FETCH_LESSON_SESSION,
  FETCH_LESSON_SESSIONS,
  FETCH_LESSON_SESSIONS_FOR_LESSON,
  REGISTER_LESSON_SESSION_USER,
  SIGN_LESSON_SESSION_USER,
  UNREGISTER_LESSON_SESSION_USER,
  UPDATE_LESSON_SESSION,
} from '#/store/ActionTypes';
import type { RequestThunk } from '#/store/types';
import { fsaRequest } from '../request/fsaRequest';
import { MaxRefresh } from '../request/throttles';
import type { RequestError } from '../request/types';
import * as requests from './requests';

export const fetchLessonSessionsForLesson =
  (lessonId: Id): RequestThunk<readonly LessonSession[]> =>
  (dispatch, getState) =>
    fsaRequest(dispatch, getState, requests.getLessonSessionsForLessonUrl(lessonId), FETCH_LESSON_SESSIONS_FOR_LESSON, {
      lessonId,
    });

export const fetchLessonLiveSessions = (): RequestThunk<readonly LessonSession[]> => (dispatch, getState) =>
  fsaRequest(dispatch, getState, requests.fetchLessonSessionsUrl(), FETCH_LESSON_SESSIONS, {
    userId: getState().userProfile._id,
  });

export const fetchLessonSessionByCode =
  (code: string): RequestThunk<LessonSession> =>
  (dispatch, getState) =>
    fsaRequest(dispatch, getState, requests.fetchLessonSessionByCodeUrl(code), FETCH_LESSON_SESSION);

export const createLessonSession =
  (session: NewLessonSession): RequestThunk<LessonSession> =>
  (dispatch, getState) =>
    fsaRequest(dispatch, getState, requests.createLessonSessionUrl(session), CREATE_LESSON_SESSION);

export const registerLessonSessionUser =
  (sessionId: Id): RequestThunk<LessonSession> =>
  (dispatch, getState) =>
    fsaRequest(dispatch, getState, requests.registerLessonSessionUserUrl(sessionId), REGISTER_LESSON_SESSION_USER);

export const unregisterLessonSessionUser =
  (sessionId: Id): RequestThunk<LessonSession> =>
  (dispatch, getState) =>
    fsaRequest(dispatch, getState, requests.unregisterLessonSessionUserUrl(sessionId), UNREGISTER_LESSON_SESSION_USER);

export const signLessonSessionUser =
  (signing: requests.SessionSigning): RequestThunk<LessonSession> =>
  (dispatch, getState) =>
    fsaRequest(dispatch, getState, requests.signLessonSessionUserUrl(signing), SIGN_LESSON_SESSION_USER);

/** Completes at once for whoever takes part already. A rejected learner gets a 403: entering is not applying again. */
export const autoRegisterToSessionIfNeededAndPossible =
  (session: LessonSession): RequestThunk<LessonSession> =>
  (dispatch, getState) => {
    const userId = getState().userProfile._id;
    if (takesPartInSession(session, userId)) return EMPTY;
    if (isRefusedEntry(session, userId)) return throwError(() => ENTRY_REFUSED);
    return dispatch(registerLessonSessionUser(session._id)).pipe(
      catchError((error) => (isAlreadyRegistered(error) ? EMPTY : throwError(() => error))),
    );
  };

export const ENTRY_REFUSED: RequestError = {
  status: 403,
  message: 'The registration was rejected',
  isNetworkError: true,
};

export const isAlreadyRegistered = (error: unknown) => isRequestError(error) && error.status === 409;

/** For a session that a socket has pushed. Nothing is sent. */
export const updateLiveSession = (session: LessonSession) =>
  ({ type: UPDATE_LESSON_SESSION, payload: session }) as const;

const lessonGate = MaxRefresh(30);
const liveGate = MaxRefresh(30);

export const refreshLessonSessionsForLesson =
  (lessonId: Id): RequestThunk<readonly LessonSession[]> =>
  (dispatch) =>
    lessonGate(() => dispatch(fetchLessonSessionsForLesson(lessonId)), { lessonId });

export const refreshLessonLiveSessions = (): RequestThunk<readonly LessonSession[]> => (dispatch) =>
  liveGate(() => dispatch(fetchLessonLiveSessions()));
