import { EMPTY_LIST } from '#/models/helpers/collections';
import { memoize } from '#/models/helpers/memo';
import type { LessonActive } from '#/models/progress/lessonActive';
import type { Id } from '#/models/types';
import type { RootState } from '#/store/types';
import type { Actives } from './availability';

/** The learner's progress by lesson id. A change that the server has not confirmed yet wins over the server's copy. */
export const activeLessonSelector = ({ lessonsActive: slice }: RootState) =>
  mergeRecords(slice.lessonsActive, slice.lessonsActiveTemp);

/** The same for progress that was made in training sessions. */
export const liveActiveLessonSelector = ({ lessonsActive: slice }: RootState) =>
  mergeRecords(slice.lessonsActiveSessions, slice.lessonsActiveTempSessions);

export const withAnswerLists = (record: LessonActive) =>
  record.answers && record.entryQuizzAnswers ? record : addAnswerLists(record);

const addAnswerLists = memoize(
  (record: LessonActive): LessonActive => ({
    ...record,
    answers: record.answers ?? EMPTY_LIST,
    entryQuizzAnswers: record.entryQuizzAnswers ?? EMPTY_LIST,
  }),
);

const mergeRecords = memoize((confirmed: Actives, pending: Actives): Actives => {
  const merged: Record<Id, LessonActive> = {};
  for (const records of [confirmed, pending]) {
    for (const lessonId in records) {
      const record = records[lessonId];
      if (record?._lessonId) merged[lessonId] = withAnswerLists(record);
    }
  }
  return merged;
});
