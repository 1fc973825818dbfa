import dayjs from 'dayjs';
import { createSelector } from '#/models/helpers/createSelector';
import { getCurrentMinute, isPastDate } from '#/models/helpers/dates';
import { selectAllSessionActiveLessons } from '#/models/progress/selectors';
import type { Id, Maybe } from '#/models/types';
import { getUserId } from '#/models/user/selectors';
import type { RootState } from '#/store/types';
import type { LessonSession } from './lessonSession';
import { isCurrentUserPresenterOnSession, takesPartInSession } from './participation';
import { checkUserParticipationRestrictionForSession } from './registration';
import { isSignatureDue } from './signatures';

type Sessions = readonly LessonSession[];

const HOURS_TO_SIGN_AFTER_END = 24;

/** Every session that the app knows, live or not. */
export const getAllLiveSessions = (state: RootState) => state.lessonSession.lessonSessions;

export const selectSession = (state: RootState, sessionId: Maybe<Id>) =>
  sessionId ? getAllLiveSessions(state)[sessionId] : undefined;

export function selectLiveSession(state: RootState, sessionId: Maybe<Id>) {
  const session = selectSession(state, sessionId);
  return session?.hasLive ? session : undefined;
}

/** A presenter has no progress in it, and that of a participant who has begun is here. */
export function isSessionProgressKnown(state: RootState, sessionId: Maybe<Id>) {
  const session = selectSession(state, sessionId);
  if (!session) return false;
  const record = selectAllSessionActiveLessons(state)[session._lessonId ?? ''];
  return record?._lessonSessionId === sessionId || isCurrentUserPresenterOnSession(session, getUserId(state));
}

export const getAchievedSessions = createSelector([getAllLiveSessions, getCurrentMinute], (sessions, now) =>
  Object.values(sessions).filter((session) => isPastDate(session.endDate, now)),
);

export const getNotAchievedSessions = createSelector([getAllLiveSessions, getCurrentMinute], (sessions, now) =>
  Object.values(sessions).filter((session) => !isPastDate(session.endDate, now)),
);

export const getNotAchievedRegisteredSessions = createSelector(
  [(state: RootState) => state.lessonSession.registeredSessions, getCurrentMinute],
  (sessions, now) => Object.values(sessions).filter((session) => !isPastDate(session.endDate, now)),
);

/** Narrows a selector of sessions to those of one lesson. */
export const ofLesson = (select: (state: RootState) => Sessions) =>
  createSelector(
    [select, (_: RootState, lessonId: Maybe<Id>) => lessonId],
    (sessions, lessonId): Sessions => sessions.filter(({ _lessonId }) => _lessonId === lessonId),
  );

export const sessionsAchievedByCapsule = ofLesson(getAchievedSessions);

export const sessionsNotAchievedByCapsule = ofLesson(getNotAchievedSessions);

/** The session that keeps the learner from registering for another of its kind. */
export const sessionWithOnePerLessonForUserForCapsule = (state: RootState, lessonId: Maybe<Id>) =>
  sessionsNotAchievedByCapsule(state, lessonId).find((session) =>
    checkUserParticipationRestrictionForSession({ session, user: state.userProfile }),
  );

export const hasUserAlreadySubscribedToRestrictedSession = (state: RootState, lessonId: Maybe<Id>) =>
  sessionWithOnePerLessonForUserForCapsule(state, lessonId) !== undefined;

/** Those that the learner attended or presented, and may still sign. */
export const getLessonPastSessionsNotSigned = createSelector(
  [
    sessionsAchievedByCapsule,
    getUserId,
    (_state: RootState, _lessonId: Maybe<Id>, now: number = getCurrentMinute()) => now,
  ],
  (sessions, userId, now): Sessions =>
    sessions.filter(
      (session) =>
        dayjs(now).diff(session.endDate, 'hour') <= HOURS_TO_SIGN_AFTER_END &&
        takesPartInSession(session, userId) &&
        isSignatureDue({ session, userId }),
    ),
);
