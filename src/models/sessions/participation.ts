/*
 * Tells how a user relates to a session: registered, rejected, or one of its presenters. The
 * checks build on findRegistration and on the list of presenters, and being a presenter outweighs
 * a rejected registration. The selector at the end applies them to the stored sessions to collect
 * lesson ids.
 */
import { createSelector } from '#/models/helpers/createSelector';
import { getCurrentMinute, isPastDate } from '#/models/helpers/dates';
import type { Id, Maybe } from '#/models/types';
import type { RootState } from '#/store/types';
import type { LessonSession, SessionRegistration } from './lessonSession';

export type SessionAndUser = { readonly session?: Maybe<LessonSession>; readonly user?: { readonly _id?: Id } };

/**
 * A user without an id has no registration, even if one in the list lacks its `_userId`.
 */
export const findRegistration = ({ session, user }: SessionAndUser) =>
  user?._id ? session?.registrations?.find(({ _userId }) => _userId === user._id) : undefined;

/**
 * A missing registration, or one without validations, is not a rejected one.
 */
export const isRejected = (registration: SessionRegistration | undefined) =>
  registration?.validations?.status === 'rejected';

/** Also one that still awaits its validation, but not one that was rejected. */
export function getDoesUserHaveRegistration(of: SessionAndUser) {
  const registration = findRegistration(of);
  // The first check is needed because isRejected is false for a missing registration too.
  return registration !== undefined && !isRejected(registration);
}

/**
 * Without a user id, or for a session without presenters, this is false.
 */
export const isCurrentUserPresenterOnSession = (session: Maybe<LessonSession>, userId: Id | undefined) =>
  Boolean(userId && session?.presenters?.includes(userId));

export const isRefusedEntry = (session: LessonSession, userId: Id | undefined) =>
  isRejected(findRegistration({ session, user: { _id: userId } })) && !isCurrentUserPresenterOnSession(session, userId);

export const takesPartInSession = (session: LessonSession, userId: Id | undefined) =>
  getDoesUserHaveRegistration({ session, user: { _id: userId } }) || isCurrentUserPresenterOnSession(session, userId);

/** The lessons of the sessions to come that the learner attends or presents. */
export const getIdSetOfRegisteredCapsules = createSelector(
  [
    (state: RootState) => state.lessonSession.registeredSessions,
    (state: RootState) => state.userProfile._id,
    getCurrentMinute,
  ],
  (sessions, userId, now): ReadonlySet<Id> =>
    new Set(
      Object.values(sessions)
        .filter((session) => !isPastDate(session.endDate, now) && takesPartInSession(session, userId))
        .flatMap((session) => session._lessonId ?? []),
    ),
);
