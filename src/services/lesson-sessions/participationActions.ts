import { catchError, EMPTY, map, type Observable, of, throwError } from 'rxjs';
import { lessonFromSession } from '#/models/lessons/mergedLessons';
import type { LessonSession } from '#/models/sessions/lessonSession';
import { isLiveFinishedScreen } from '#/models/sessions/live/liveStatus';
import { isCurrentUserPresenterOnSession } from '#/models/sessions/participation';
import {
  EditParticipationModalType,
  getQuestionBeforeSending,
  getRegistrationOutcome,
  type ParticipationOutcome,
} from '#/models/sessions/registrationOffer';
import { selectSession, sessionWithOnePerLessonForUserForCapsule } from '#/models/sessions/selectors';
import { getUserProfile } from '#/models/user/selectors';
import { retryLesson, startLesson } from '#/services/active-lessons/attemptActions';
import { isRequestError } from '#/services/request/send';
import { defaultErrorToast } from '#/services/toasts/toast';
import type { Thunk } from '#/store/types';
import { fetchLessonSessionsForLesson, isAlreadyRegistered, registerLessonSessionUser } from './actions';

/** A press on a session's participation button. It gives what the learner is to be told or asked, and never fails. */
export const editParticipation =
  (session: LessonSession): Thunk<Observable<ParticipationOutcome>> =>
  (dispatch, getState) => {
    const user = getUserProfile(getState());
    const held = sessionWithOnePerLessonForUserForCapsule(getState(), session._lessonId);
    const question = getQuestionBeforeSending(session, user, held);
    if (question) return of(question);

    // As after an answer that was lost: only the server's copy says how that registration went.
    const fetchAgain = () => dispatch(fetchLessonSessionsForLesson(session._lessonId ?? ''));
    return dispatch(registerLessonSessionUser(session._id)).pipe(
      catchError((error) => (isAlreadyRegistered(error) ? fetchAgain() : throwError(() => error))),
      map(() => getRegistrationOutcome(selectSession(getState(), session._id) ?? session, user)),
      catchError((error) => {
        defaultErrorToast();
        return isRefusal(error) ? of({ type: EditParticipationModalType.CONFLICT_OR_ERROR, session }) : EMPTY;
      }),
    );
  };

/**
 * Gives the learner an attempt of this session's own. One from another session is archived. Who comes after the end has
 * taken no part, and gets none.
 */
export const bindProgressToSession =
  (session: LessonSession): Thunk =>
  (dispatch, getState) => {
    if (isLiveFinishedScreen(session)) return;
    const user = getUserProfile(getState());
    const lesson = lessonFromSession(getState(), session);
    if (!lesson || isCurrentUserPresenterOnSession(session, user._id)) return;
    const record = lesson.lessonActive;
    if (!record) dispatch(startLesson(user, lesson, session._id));
    else if (record._lessonSessionId !== session._id) dispatch(retryLesson(lesson, record, session._id));
  };

const isRefusal = (error: unknown) =>
  isRequestError(error) && error.status !== undefined && error.status !== 401 && error.status < 500;
