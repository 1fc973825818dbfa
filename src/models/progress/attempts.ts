import type { LessonActive } from './lessonActive';

/** What tells an attempt from every other. Imported results have no client id. */
export const getAttemptKey = (record: LessonActive): string => record.clientId ?? record._id ?? record._lessonId;

/** True for two copies of one attempt, whichever of them is newer. */
export const isSameAttempt = (a: LessonActive, b: LessonActive) => getAttemptKey(a) === getAttemptKey(b);
