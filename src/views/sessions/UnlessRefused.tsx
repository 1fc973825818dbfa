/*
 * Guards a session's content against a learner whose entry is refused, and holds the shared way
 * out for errors: a toast, then one step back. The check runs again on each render, so a refusal
 * that arrives later also replaces the children with a loader.
 */
import { type ReactNode, useEffect } from 'react';
import { translate } from '#/i18n/translate';
import { isRefusedEntry } from '#/models/sessions/participation';
import { goBack } from '#/navigation/navigationService';
import { ENTRY_REFUSED } from '#/services/lesson-sessions/actions';
import { isRequestError } from '#/services/request/send';
import { defaultErrorToast } from '#/services/toasts/toast';
import { LiveLoader } from './live/LiveLoader';
import type { SessionProps } from './useSession';

/** Turns a rejected learner away, also in mid-session: their copy may have been older than the rejection. */
export function UnlessRefused({ liveSession, currentUserId, children }: SessionProps & { children: ReactNode }) {
  const isRefused = isRefusedEntry(liveSession, currentUserId);
  // It depends on the boolean alone, so further updates of a refused session do not go back a
  // second time.
  useEffect(() => {
    if (isRefused) turnAway(ENTRY_REFUSED);
  }, [isRefused]);
  return isRefused ? <LiveLoader /> : children;
}

const EXPLAINED_STATUSES = [403, 404, 410] as const;

/**
 * A 404 gets the text that ends in `error404`. A 500, or an error that is no request error, finds
 * no status and leaves the toast without a text of its own.
 */
export function turnAway(error: unknown) {
  const status = EXPLAINED_STATUSES.find((known) => isRequestError(error) && error.status === known);
  defaultErrorToast({ text: status && translate(`global-user:lessonsSessions.error.error${status}`) });
  goBack();
}
