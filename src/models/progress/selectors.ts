import { isEmpty, toList, toListMemo } from '#/models/helpers/collections';
import { createSelector } from '#/models/helpers/createSelector';
import { memo } from '#/models/helpers/memo';
import type { ById, Id, Maybe } from '#/models/types';
import type { LessonsActiveState } from '#/store/slices/progress/lessonsActive';
import type { RootState } from '#/store/types';
import { isSameAttempt } from './attempts';
import type { LessonActive } from './lessonActive';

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
export function selectStoredAttempt({ lessonsActive: slice }: RootState, record: LessonActive) {
  const { _lessonId } = record;
  return [
    slice.lessonsActiveTempSessions[_lessonId] ?? slice.lessonsActiveSessions[_lessonId],
    slice.lessonsActiveTemp[_lessonId] ?? slice.lessonsActive[_lessonId],
  ].find((stored) => stored && isSameAttempt(stored, record));
}

/** The changed records that wait to be sent. */
export const getAllLessonActiveTempList = createSelector(
  [
    (state: RootState) => state.lessonsActive.lessonsActiveTemp,
    (state: RootState) => state.lessonsActive.lessonsActiveTempSessions,
  ],
  concat,
);

/** The retried attempts that wait to be sent. */
export const getAllLessonActiveToArchiveList = (state: RootState) =>
  toListMemo(state.lessonsActive.lessonsActiveArchiveTemp);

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
