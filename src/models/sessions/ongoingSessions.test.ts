/*
 * Checks which sessions count as under way, by their dates, their screen and their last update.
 */
import type { LessonSession } from './lessonSession';
import { getOngoingLiveSessions } from './ongoingSessions';

/**
 * A fixed time is passed in as `now`, so the outcome does not depend on when the test runs.
 */
const NOW = Date.parse('2026-03-10T12:00:00Z');
const inHours = (hours: number) => new Date(NOW + hours * 3_600_000).toISOString();

test.each<[string, Omit<LessonSession, '_id'>, boolean]>([
  ['without a date', {}, true],
  ['that has started', { startDate: inHours(-1), endDate: inHours(1), statusData: { updateTime: inHours(-1) } }, true],
  ['that lies ahead', { startDate: inHours(1) }, false],
  ['past its end', { startDate: inHours(-2), endDate: inHours(-1) }, false],
  ['that its presenter has finished', { statusData: { presenterScreen: 'finished' } }, false],
  ['that was left a day ago', { statusData: { updateTime: inHours(-26) } }, false],
])('a session %s', (_, fields, isOngoing) => {
  // The list holds one session, so its expected length is 1 or 0.
  expect(getOngoingLiveSessions([{ _id: 'session', ...fields }], NOW)).toHaveLength(Number(isOngoing));
});
