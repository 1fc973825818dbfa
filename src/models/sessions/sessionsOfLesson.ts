import dayjs from 'dayjs';
import { dateComparator, type SortDirection } from '#/models/helpers/comparators';
import { createSelector } from '#/models/helpers/createSelector';
import { getCurrentMinute } from '#/models/helpers/dates';
import { memo } from '#/models/helpers/memo';
import type { Id } from '#/models/types';
import type { RootState } from '#/store/types';
import type { LessonSession } from './lessonSession';
import { isSessionOver, isSessionPastEndDate } from './ongoingSessions';
import { getDoesUserHaveRegistration, isCurrentUserPresenterOnSession } from './participation';
import { isSessionInRegistrationPeriod, isSessionOpenForRegistration, isSessionWithOnePerLesson } from './registration';

type Sessions = readonly LessonSession[];

const DAYS_SHOWN_AFTER_END = 3;

export const hasFetchSessionsFromLesson = (state: RootState, lessonId: Id) =>
  Boolean(state.lessonSession.hasFetchByLessonId[lessonId]);

/** Those to come, and those that have just ended. */
export const sessionsByCapsule = createSelector(
  [
    (state: RootState) => state.lessonSession.lessonSessions,
    (_: RootState, lessonId: Id) => lessonId,
    (_state: RootState, _lessonId: Id, now: number = getCurrentMinute()) => now,
  ],
  (sessions, lessonId, now): Sessions =>
    Object.values(sessions).filter(
      ({ _lessonId, endDate }) =>
        _lessonId === lessonId && (!endDate || dayjs(now).diff(endDate, 'day') <= DAYS_SHOWN_AFTER_END),
    ),
);

/** The soonest first, then the ended ones, the latest first. */
export const sortedSessions = memo(
  (sessions: Sessions, now?: number): Sessions => [
    ...sessions.filter((session) => !isSessionOver(session, now)).sort(byStartDate('ASC')),
    ...sessions.filter((session) => isSessionOver(session, now)).sort(byStartDate('DESC')),
  ],
);

/** The one session to offer. */
export const getNextAvailableSessionForUser = memo((user: { readonly _id?: Id }, sessions: Sessions, now?: number) => {
  const presents = (session: LessonSession) => isCurrentUserPresenterOnSession(session, user._id);
  const attends = (session: LessonSession) => getDoesUserHaveRegistration({ session, user });
  const precedence = (session: LessonSession) =>
    presents(session) ? 4 : 2 * Number(attends(session)) + Number(isSessionOpenForRegistration(session, now));

  return (
    sessions.find((session) => isSessionWithOnePerLesson(session) && attends(session)) ??
    sessions
      .filter((session) => !isSessionOver(session, now))
      .filter((session) => attends(session) || presents(session) || isSessionInRegistrationPeriod(session, now))
      .sort(
        (a, b) =>
          precedence(b) - precedence(a) ||
          Number(isSessionPastEndDate(a, now)) - Number(isSessionPastEndDate(b, now)) ||
          byStartDate('ASC')(a, b),
      )[0]
  );
});

const byStartDate = (sortDirection: SortDirection) => (a: LessonSession, b: LessonSession) =>
  dateComparator({ date1: a.startDate, date2: b.startDate, sortDirection });
