import type { Id, Maybe } from '#/models/types';
import type { LessonSession } from './lessonSession';
import { getLessonSessionRankings } from './live/rankings';
import { isCurrentUserPresenterOnSession, isRejected } from './participation';

type Session = Maybe<LessonSession>;
type Signer = { readonly session: Session; readonly userId: Maybe<Id> };

export const isSessionWithSignature = (session: Session) => Boolean(session?.isSignedSession);

export const getOnsiteSignedSessions = (session: Session) => Boolean(session?.isSigned);

/** The sheet is still open, and lacks this user. */
export const needUserOrPresenterSignature = (signer: Signer) =>
  !hasAnyPresenterSignature(signer.session) && !hasPresenterSignedSession(signer) && !hasUserSignedSession(signer);

export const isSignatureDue = (signer: Signer) =>
  isSessionWithSignature(signer.session) && needUserOrPresenterSignature(signer);

// Presenters

export const getNbrOfPresenterSignatures = (session: Session) => session?.presentersSignatures?.length ?? 0;

export const isSessionSigned = (session: Session) => getNbrOfPresenterSignatures(session) > 0;

export const getPresenterSessionSignature = (session: Session, userId: Maybe<Id>) =>
  session?.presentersSignatures?.find(({ _userId }) => _userId === userId);

export const hasPresenterSignedSession = ({ session, userId }: Signer) =>
  getPresenterSessionSignature(session, userId) !== undefined;

/** With its picture, which closes the sheet. */
export const hasAnyPresenterSignature = (session: Session) =>
  Boolean(session?.presentersSignatures?.some(({ signatureBase64 }) => signatureBase64 !== undefined));

// Participants

export const hasUserSignedSession = ({ session, userId }: Signer) =>
  Boolean(session?.resultData?.rankings?.some((line) => line.userId === userId && line.isSigned));

export const getSessionNumberOfSignatures = (session: Session) =>
  getLessonSessionRankings(session).filter(({ isSigned }) => isSigned).length;

export const isSessionSignedByAllUsers = (session: Session) =>
  Boolean(session?.resultData?.rankings) && getLessonSessionRankings(session).every(({ isSigned }) => isSigned);

export const getNbrOfSignatureNeeded = (session: Session) =>
  session?.registrations?.filter(
    (registration) => !isRejected(registration) && !isCurrentUserPresenterOnSession(session, registration._userId),
  ).length ?? 0;
