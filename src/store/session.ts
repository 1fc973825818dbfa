import type { Middleware } from 'redux';
import { isRecord } from '#/models/helpers/shapes';
import { captureException } from '#/platform/reporting/crashReports';
import { CHANGE_OWNER_MEMBER_ID } from './ActionTypes';
import { isLogout, type LogoutAction } from './logoutAction';
import type { GetState, Slices } from './types';

/**
 * For work that ends later than it starts. Call it at the start; the result tells whether the store is still that
 * learner's, in that organisation. What was started by nobody, as on the login, is never too late.
 */
export function watchSession(getState: GetState): () => boolean {
  const { session, userProfile } = getState();
  if (!userProfile._id) return () => true;
  const [serial, userId] = [session.serial, userProfile._id];
  return () => getState().session.serial === serial && getState().userProfile._id === userId;
}

/** From a logout until the next sign-in. */
export const isBetweenSessions = ({ session, userProfile }: Slices) => session.hasLoggedOut && !userProfile.token;

type EndOfSession = LogoutAction | { type: typeof CHANGE_OWNER_MEMBER_ID };

/** A logout ends a session, and so does a change of organisation. */
export const endsSession = (action: unknown): action is EndOfSession =>
  isLogout(action) || (isRecord(action) && action.type === CHANGE_OWNER_MEMBER_ID);

const lastWords = new Set<(action: EndOfSession) => void>();

/** For work that a screen holds back: the listener records it while the store is still its learner's. */
export function onBeforeSessionEnd(listener: (action: EndOfSession) => void) {
  lastWords.add(listener);
  return () => void lastWords.delete(listener);
}

export const announcingSessionEnds: Middleware = () => (next) => (action) => {
  if (endsSession(action)) {
    for (const listener of [...lastWords]) {
      try {
        listener(action);
      } catch (error) {
        captureException(error);
      }
    }
  }
  return next(action);
};
