import { createSelector } from '#/models/helpers/createSelector';
import { isPastDate } from '#/models/helpers/dates';
import type { Id } from '#/models/types';
import type { RootState } from '#/store/types';
import type { LessonSession } from './lessonSession';

/** Whatever the state of the registration. */
export const getDoesUserHaveRegistration = ({ session, user }: { session?: LessonSession; user?: { _id?: Id } }) =>
  Boolean(user?._id && session?.registrations?.some(({ _userId }) => _userId === user._id));

export const isCurrentUserPresenterOnSession = (session: LessonSession | undefined, userId: Id | undefined) =>
  Boolean(userId && session?.presenters?.includes(userId));

export const takesPartInSession = (session: LessonSession, userId: Id | undefined) =>
  getDoesUserHaveRegistration({ session, user: { _id: userId } }) || isCurrentUserPresenterOnSession(session, userId);

/** The lessons of the sessions to come that the learner attends or presents. */
export const getIdSetOfRegisteredCapsules = createSelector(
  [(state: RootState) => state.lessonSession.registeredSessions, (state: RootState) => state.userProfile._id],
  (sessions, userId): ReadonlySet<Id> =>
    new Set(
      Object.values(sessions)
        .filter((session) => !isPastDate(session.endDate) && takesPartInSession(session, userId))
        .flatMap((session) => session._lessonId ?? []),
    ),
);
