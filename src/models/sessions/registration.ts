/*
 * Answers what a session's registration rules mean for a user: the status of a registration, who
 * has to validate it, how many places remain and whether registration is open. Conditions count
 * only while they are activated, and the status and the condition checks share that one filter.
 * Places are counted from the quota and the list of registrations.
 */
import { isPastDate } from '#/models/helpers/dates';
import type { Maybe } from '#/models/types';
import type { LessonSession, RegistrationCondition } from './lessonSession';
import { findRegistration, getDoesUserHaveRegistration, isRejected, type SessionAndUser } from './participation';
import { LessonRegistrationConditionType, LessonRegistrationStatus } from './sessionEnums';

/** Empty for a user without a registration. */
export type UserRegistrationStatus = LessonRegistrationStatus | '';

/** Where nobody has to validate, a registration that was not rejected is a confirmed one. */
export function getRegistrationStatusForUser(of: SessionAndUser): UserRegistrationStatus {
  const registration = findRegistration(of);
  if (!registration) return '';
  // A request that was still waiting reads as confirmed once the last condition is switched off. A
  // rejection stays one.
  if (!hasRegistrationConditions(of.session) && !isRejected(registration)) return LessonRegistrationStatus.CONFIRMED;
  // Where somebody has to validate, a registration without a recorded status is still a request.
  return registration.validations?.status ?? LessonRegistrationStatus.REQUEST;
}

/**
 * Without conditions this is an empty list, so callers can ask for its length or contents
 * directly.
 */
export const getActiveRegistrationConditionTypes = (conditions: Maybe<readonly RegistrationCondition[]>) =>
  conditions?.filter(({ conditionActivated }) => conditionActivated).map(({ conditionType }) => conditionType) ?? [];

export const hasRegistrationConditions = (session: Maybe<LessonSession>) =>
  getActiveRegistrationConditionTypes(session?.registrationConditions).length > 0;

const hasCondition = (type: LessonRegistrationConditionType) => (session: Maybe<LessonSession>) =>
  getActiveRegistrationConditionTypes(session?.registrationConditions).includes(type);

export const hasHRValidationCondition = hasCondition(LessonRegistrationConditionType.HR_VALIDATION);

export const hasManagerValidationCondition = hasCondition(LessonRegistrationConditionType.MANAGER_VALIDATION);

/**
 * One condition for each type, all of them switched off, so the defaults require no validation.
 */
export const createDefaultRegistrationConditions = (): readonly RegistrationCondition[] =>
  Object.values(LessonRegistrationConditionType).map((conditionType) => ({ conditionType, conditionActivated: false }));

export const getParticipantsNumber = (session: LessonSession | undefined) => session?.registrations?.length ?? 0;

export const getNbRegistered = getParticipantsNumber;

/** The number to show, also where it limits nobody. */
export const getMaxQuota = (session: LessonSession | undefined) => session?.quota?.max ?? 0;

/**
 * A quota of another type does not limit, and neither does a missing or zero `max`: these give
 * Infinity, which keeps the subtraction and comparison of places valid.
 */
export const getMaxParticipants = (session: LessonSession | undefined) =>
  (session?.quota?.type === 'max' && session.quota.max) || Number.POSITIVE_INFINITY;

/**
 * Registrations count whatever their status. A limit of 10 with one registration leaves 9; the
 * result is negative when there are more registrations than places, and Infinity without a limit.
 */
export const getSessionRemainingSpots = (session: LessonSession | undefined) =>
  getMaxParticipants(session) - getParticipantsNumber(session);

/** A learner may be registered in only one such session of a lesson. */
export const isSessionWithOnePerLesson = (session: Maybe<LessonSession>) =>
  session?.registrationGroupType === 'one-per-lesson';

/**
 * True when the user already holds a registration, not rejected, in a session that allows one per
 * lesson.
 */
export const checkUserParticipationRestrictionForSession = (of: SessionAndUser) =>
  isSessionWithOnePerLesson(of.session) && getDoesUserHaveRegistration(of);

/** Registration has not closed, though it may not have opened yet. */
export const isSessionInRegistrationPeriod = (session: LessonSession, now = Date.now()) =>
  !isPastDate(session.registrationsPeriod?.endDate ?? session.startDate, now);

export function isSessionOpenForRegistration(session: LessonSession, now = Date.now()) {
  const { startDate, endDate } = session.registrationsPeriod ?? {};
  const isInPeriod = !startDate || (isPastDate(startDate, now) && !isPastDate(endDate, now));
  // A registration period that outlasts the start of the session does not keep it open, and
  // neither does one without places left.
  return isInPeriod && !isPastDate(session.startDate, now) && getSessionRemainingSpots(session) > 0;
}
