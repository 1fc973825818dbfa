import { isPastDate, toTime } from '#/models/helpers/dates';
import type { Id, ValueOf } from '#/models/types';
import type { LessonSession } from './lessonSession';
import { hasSessionStarted, isSessionOver } from './ongoingSessions';
import { isCurrentUserPresenterOnSession, takesPartInSession } from './participation';
import {
  getRegistrationStatusForUser,
  getSessionRemainingSpots,
  hasRegistrationConditions,
  isSessionInRegistrationPeriod,
  isSessionWithOnePerLesson,
  type UserRegistrationStatus,
} from './registration';
import { isSignatureDue } from './signatures';

/* What a start page says of a session to one learner, and what it lets them do. */

type User = { readonly _id?: Id };
type Standing = {
  readonly userRegistrationStatus: UserRegistrationStatus;
  readonly isRegistrationConditional: boolean;
};

/** From this many places down, their number is told. */
const FEW_PLACES = 9;

export function getParticipation(session: LessonSession, user: User, now: number) {
  const isPresenter = isCurrentUserPresenterOnSession(session, user._id);
  return {
    userRegistrationStatus: getRegistrationStatusForUser({ session, user }),
    isRegistrationConditional: hasRegistrationConditions(session),
    isPresenter,
    takesPart: takesPartInSession(session, user._id),
    isRegistrationOffered: !isPresenter && isSessionInRegistrationPeriod(session, now),
    needsSignature: isSignatureDue({ session, userId: user._id }),
  };
}

export const getRegisterBtnAllowedByStatus = ({
  userRegistrationStatus: status,
  isRegistrationConditional,
}: Standing) => !isRegistrationConditional || !status || status === 'rejected';

export const getUnregisterBtnAllowedByStatus = ({ userRegistrationStatus, isRegistrationConditional }: Standing) =>
  userRegistrationStatus === 'confirmed' && !isRegistrationConditional;

export function getParticipationButton(session: LessonSession, user: User, now: number) {
  const status = getRegistrationStatusForUser({ session, user });
  const isConditional = hasRegistrationConditions(session);
  const isOutOfTime = hasSessionStarted(session, now) || isBeforePeriod(session, now) || isAfterPeriod(session, now);
  if (status === 'confirmed') return { label: 'unregister', isDisabled: isOutOfTime || isConditional } as const;
  return {
    label: isConditional && status !== 'request' ? 'request' : 'register',
    isDisabled: isOutOfTime || status === 'request' || getSessionRemainingSpots(session) <= 0,
  } as const;
}

export type ParticipationsStatus = 'open' | 'warning' | 'full' | 'closed' | 'wait' | 'request';

export function getParticipationsStatus(
  session: LessonSession,
  status: UserRegistrationStatus | undefined,
  now: number,
): ParticipationsStatus {
  if (isBeforePeriod(session, now)) return 'wait';
  if (hasSessionStarted(session, now) || isAfterPeriod(session, now)) return 'closed';
  if (status === 'request') return 'request';
  const places = getSessionRemainingSpots(session);
  if (places > FEW_PLACES) return 'open';
  return places > 0 ? 'warning' : 'full';
}

/** What the learner can do, or must wait for, at the session's start. */
export function getStartState(session: LessonSession, user: User, now: number) {
  const { takesPart, needsSignature } = getParticipation(session, user, now);
  if (!takesPart) return isBeforePeriod(session, now) ? 'registration-ahead' : undefined;
  if (!hasSessionStarted(session, now)) return 'soon';
  if (isSessionOver(session, now)) return needsSignature ? 'enter' : 'over';
  return session.isSignedSession || session.hasLive ? 'enter' : 'in-progress';
}

export const EditParticipationModalType = {
  UNREGISTRATION_COMFIRMATION_NEEDED: 'unregistration-confirmation-needed',
  PARTICIPATION_RESTRICTED: 'participation-restricted',
  REGISTRATION_VALIDATED: 'registration-validated',
  CONFLICT_OR_ERROR: 'conflict-or-error',
  REGISTRATION_REQUESTED: 'registration-requested',
} as const;
export type EditParticipationModalType = ValueOf<typeof EditParticipationModalType>;

/** What a press on the participation button has led to, and the session that this is about. */
export type ParticipationOutcome = {
  readonly type: EditParticipationModalType;
  readonly session: LessonSession;
  readonly userRegistrationStatus?: UserRegistrationStatus;
};

/** For a press that sends nothing before the learner has been asked. `held` is their one-per-lesson session. */
export function getQuestionBeforeSending(
  session: LessonSession,
  user: User,
  held: LessonSession | undefined,
): ParticipationOutcome | undefined {
  if (getRegistrationStatusForUser({ session, user }) === 'confirmed')
    return { type: EditParticipationModalType.UNREGISTRATION_COMFIRMATION_NEEDED, session };
  if (held && held._id !== session._id && isSessionWithOnePerLesson(session))
    return { type: EditParticipationModalType.PARTICIPATION_RESTRICTED, session: held };
  return undefined;
}

/** `session` is the server's copy after the registration. */
export function getRegistrationOutcome(session: LessonSession, user: User): ParticipationOutcome {
  const userRegistrationStatus = getRegistrationStatusForUser({ session, user });
  const { REGISTRATION_VALIDATED, REGISTRATION_REQUESTED, CONFLICT_OR_ERROR } = EditParticipationModalType;
  if (!takesPartInSession(session, user._id)) return { type: CONFLICT_OR_ERROR, session };
  const type = userRegistrationStatus === 'confirmed' ? REGISTRATION_VALIDATED : REGISTRATION_REQUESTED;
  return { type, session, userRegistrationStatus };
}

const isBeforePeriod = ({ registrationsPeriod }: LessonSession, now: number) =>
  now < toTime(registrationsPeriod?.startDate);

const isAfterPeriod = ({ registrationsPeriod }: LessonSession, now: number) =>
  isPastDate(registrationsPeriod?.endDate, now);
