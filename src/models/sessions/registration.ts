import { isPastDate } from '#/models/helpers/dates';
import type { LessonSession } from './lessonSession';

export const getParticipantsNumber = (session: LessonSession | undefined) => session?.registrations?.length ?? 0;

export const getMaxParticipants = (session: LessonSession | undefined) =>
  (session?.quota?.type === 'max' && session.quota.max) || Number.POSITIVE_INFINITY;

export const getSessionRemainingSpots = (session: LessonSession | undefined) =>
  getMaxParticipants(session) - getParticipantsNumber(session);

/** A learner may be registered in only one such session of a lesson. */
export const isSessionWithOnePerLesson = (session: LessonSession | undefined) =>
  session?.registrationGroupType === 'one-per-lesson';

/** Registration has not closed, though it may not have opened yet. */
export const isSessionInRegistrationPeriod = (session: LessonSession) =>
  !isPastDate(session.registrationsPeriod?.endDate ?? session.startDate);

export function isSessionOpenForRegistration(session: LessonSession) {
  const { startDate, endDate } = session.registrationsPeriod ?? {};
  const isInPeriod = !startDate || (isPastDate(startDate) && !isPastDate(endDate));
  return isInPeriod && !isPastDate(session.startDate) && getSessionRemainingSpots(session) > 0;
}
