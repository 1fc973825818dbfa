import { isDayOld, isPastDate } from '#/models/helpers/dates';
import type { LessonSession } from './lessonSession';
import { isLiveFinishedScreen } from './live/liveStatus';

/** Under way now: started, or without a date, and not finished. */
export const getOngoingLiveSessions = (sessions: readonly LessonSession[], now = Date.now()) =>
  sessions.filter(
    (session) => (!session.startDate || hasSessionStarted(session, now)) && !isLiveSessionFinished(session, now),
  );

export const hasSessionStarted = ({ startDate }: LessonSession, now = Date.now()) =>
  Boolean(startDate) && isPastDate(startDate, now);

export const isSessionPastEndDate = ({ endDate }: LessonSession, now = Date.now()) =>
  Boolean(endDate) && isPastDate(endDate, now);

export const isLastUpdateDayOld = ({ statusData }: LessonSession, now = Date.now()) =>
  isDayOld(statusData?.updateTime, now);

/** Also a session that its presenter has left as it was for a day. */
export function isLiveSessionFinished(session: LessonSession, now = Date.now()) {
  return (
    isLiveFinishedScreen(session) ||
    (hasSessionStarted(session, now) && isSessionPastEndDate(session, now)) ||
    isLastUpdateDayOld(session, now)
  );
}
