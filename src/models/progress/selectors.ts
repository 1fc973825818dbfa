import { isEmpty, toList } from '#/models/helpers/collections';
import { createSelector } from '#/models/helpers/createSelector';
import { memo } from '#/models/helpers/memo';
import type { ById, Id, Maybe } from '#/models/types';
import type { LessonsActiveState } from '#/store/slices/progress/lessonsActive';
import type { RootState } from '#/store/types';
import { getAttemptKey, isRetryOf, isSameAttempt } from './attempts';
import { isInSameSession, type LessonActive } from './lessonActive';

/** The learner's progress outside training sessions, by lesson id. */
export const selectAllActiveLessons = (state: RootState) => allActiveLessons(state.lessonsActive);

export const allActiveLessons = (slice: LessonsActiveState) =>
  withPending(slice.lessonsActive, slice.lessonsActiveTemp);

/** The learner's progress in training sessions, by lesson id. */
export const selectAllSessionActiveLessons = ({ lessonsActive: slice }: RootState) =>
  withPending(slice.lessonsActiveSessions, slice.lessonsActiveTempSessions);

export function getActiveLesson({ lessonsActive: slice }: RootState, lessonId: Maybe<Id>): LessonActive | undefined {
  return lessonId ? (slice.lessonsActiveTemp[lessonId] ?? slice.lessonsActive[lessonId]) : undefined;
}

/** No progress has arrived yet, but it is on its way: beginning now might put a blank attempt over the server's. */
export const isProgressAwaited = (state: RootState, lessonId: Maybe<Id>) =>
  state.lessonsActive.firstFetch === 'running' && !getActiveLesson(state, lessonId);

export const getAllLessonActiveToList = createSelector([selectAllSessionActiveLessons, selectAllActiveLessons], concat);

export const selectLessonActiveFromAll = (state: RootState, clientId: Maybe<string>) =>
  clientId ? getAllLessonActiveToList(state).find((record) => record.clientId === clientId) : undefined;

/** The store's latest copy of an attempt outside battles; none once the attempt has been retried. */
export const selectStoredAttempt = ({ lessonsActive }: RootState, record: LessonActive) =>
  isGivenUp(lessonsActive, record) ? undefined : findCurrentAttempt(lessonsActive, record);

/** The current attempt is a retry of this one, or of one that followed it. */
export function isGivenUp(slice: LessonsActiveState, record: LessonActive) {
  const current = findCurrentAttempt(slice, record);
  return getAttemptKey(record) in slice.lessonsActiveArchiveTemp || Boolean(current && isRetryOf(current, record));
}

/** The learner's attempt at the lesson of `record`, alone or in the same training session. */
export const findCurrentAttempt = (slice: LessonsActiveState, record: LessonActive) =>
  (record._lessonSessionId
    ? [slice.lessonsActiveTempSessions, slice.lessonsActiveSessions]
    : [slice.lessonsActiveTemp, slice.lessonsActive]
  )
    .map((records) => records[record._lessonId])
    .find((current) => current && isInSameSession(current, record));

/** The changed records that wait to be sent. */
export const getAllLessonActiveTempList = createSelector(
  [
    (state: RootState) => state.lessonsActive.lessonsActiveTemp,
    (state: RootState) => state.lessonsActive.lessonsActiveTempSessions,
  ],
  concat,
);

/**
 * The retried attempts that wait to be sent. One that has become part of another, and is sent without its work, is held
 * back until the other has arrived.
 */
export const getAllLessonActiveToArchiveList = createSelector(
  [(state: RootState) => state.lessonsActive.lessonsActiveArchiveTemp, getAllLessonActiveTempList],
  (archived, waiting) =>
    toList(archived).filter(
      ({ clientId, _lessonId }) => clientId || !waiting.some((record) => record._lessonId === _lessonId),
    ),
);

/** The current attempt and the fetched earlier ones, newest first. */
export const getLessonsActiveHistory = createSelector(
  [
    (state: RootState, lessonId: Id) => state.lessonsActive.lessonsActiveHistory[lessonId],
    getActiveLesson,
    (_state: RootState, _lessonId: Id, limit?: number) => limit,
  ],
  (history, current, limit) => {
    const earlier = toList(history).filter((record) => !current || !isSameAttempt(record, current));
    return sortLessonsActiveByLastDate(current ? [current, ...earlier] : earlier).slice(0, limit);
  },
);

/** Newest first. A record without `lastDate` has not reached the server yet, so it is the newest of all. */
export const sortLessonsActiveByLastDate = memo((records: readonly LessonActive[]): readonly LessonActive[] => {
  const time = ({ lastDate }: LessonActive) => Date.parse(lastDate ?? '') || Number.MAX_SAFE_INTEGER;
  return [...records].sort((a, b) => time(b) - time(a));
});

const withPending = memo(
  (confirmed: ById<LessonActive>, pending: ById<LessonActive>): ById<LessonActive> =>
    isEmpty(pending) ? confirmed : { ...confirmed, ...pending },
);

function concat(first: ById<LessonActive>, second: ById<LessonActive>): readonly LessonActive[] {
  return [...toList(first), ...toList(second)];
}
