/*
 * Filters live sessions and arranges them in sections by day. `groupSessionsByDay` comes first;
 * `formatLiveSessionsForSectionList` takes its map, keeps the order and marks where the room
 * changes. The filters that depend on time accept `now`, so that several calls can share one
 * moment.
 */
import dayjs from 'dayjs';
import { toTime } from '#/models/helpers/dates';
import { memo } from '#/models/helpers/memo';
import type { LessonSession } from '../lessonSession';
import { hasSessionStarted, isLiveSessionFinished } from '../ongoingSessions';
import { getSessionDate, getSessionRoom, isLiveLessonSession } from '../sessionFields';

type Sessions = readonly LessonSession[];
type Days = ReadonlyMap<string, Sessions>;

/** With `displayRoom`, it takes place elsewhere than the one before it. */
export type ListedSession = LessonSession & { readonly displayRoom?: boolean };
export type DaySection = { readonly title: string; readonly key: string; readonly data: readonly ListedSession[] };

export const getUpcomingLiveSessions = (sessions: Sessions, now = Date.now()): Sessions =>
  sessions.filter(
    (session) => session.startDate && !hasSessionStarted(session, now) && !isLiveSessionFinished(session, now),
  );

export const getFinishedLiveSessions = (sessions: Sessions, now = Date.now()): Sessions =>
  sessions.filter((session) => isLiveSessionFinished(session, now));

export const filterProtectedLiveSessions = (sessions: Sessions): Sessions =>
  sessions.filter((session) => isLiveLessonSession(session) && !session.protected);

/** The latest day first, and within a day the earliest session. */
export const groupSessionsByDay = memo((sessions: Sessions, format: string = 'LL'): Days => {
  // 0 stands for a session without a usable date. It sorts before dates since 1970 and gets the
  // title '-', which ends up last once the days are reversed.
  const timeOf = (session: LessonSession) => toTime(getSessionDate(session)) || 0;
  const days = new Map<string, Sessions>();
  for (const session of [...sessions].sort((a, b) => timeOf(a) - timeOf(b))) {
    const day = timeOf(session) ? dayjs(timeOf(session)).format(format) : '-';
    days.set(day, [...(days.get(day) ?? []), session]);
  }
  // A map keeps the order of insertion, here from the earliest day. Reversing its entries turns
  // the days round but not the sessions within them.
  return new Map([...days].reverse());
});

export const formatLiveSessionsForSectionList = memo((days: Days): readonly DaySection[] =>
  [...days].map(([day, sessions]) => ({
    title: day,
    key: day,
    data: sessions.map((session, index) => {
      // Undefined for the first session of a day, which is therefore marked whatever the room.
      const previous = sessions[index - 1];
      return previous && getSessionRoom(previous) === getSessionRoom(session)
        ? session
        : { ...session, displayRoom: true };
    }),
  })),
);
