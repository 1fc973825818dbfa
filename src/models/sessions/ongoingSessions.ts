import { isDayOld, isPastDate, toTime } from '#/models/helpers/dates';
import type { LessonSession } from './lessonSession';
import { isLiveFinishedScreen, isWaiting } from './live/liveStatus';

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

/** A presenter who has moved nobody for that long has left, and only forgot to end the session. */
const LONGEST_STEP_MS = 3 * 60 * 60 * 1000;

/** Maybe beyond its end: a live session goes on for as long as its presenter leads it. */
export const isBeingPlayed = (session: LessonSession, now = Date.now()) =>
  Boolean(session.hasLive) &&
  !isWaiting(session) &&
  !isLiveFinishedScreen(session) &&
  now < toTime(session.statusData?.updateTime) + LONGEST_STEP_MS;

export const isSessionOver = (session: LessonSession, now = Date.now()) =>
  isSessionPastEndDate(session, now) && !isBeingPlayed(session, now);

/** Also a session that its presenter has left as it was for a day. */
export function isLiveSessionFinished(session: LessonSession, now = Date.now()) {
  return (
    isLiveFinishedScreen(session) ||
    (hasSessionStarted(session, now) && isSessionPastEndDate(session, now)) ||
    isLastUpdateDayOld(session, now)
  );
}
