import dayjs from 'dayjs';
import { toTime } from '#/models/helpers/dates';
import type { LessonSession } from './lessonSession';

/** Too old to be worth restoring. A missing date does not count. */
export function isSessionOutdated({ endDate, startDate, creationDate }: LessonSession, now: number): boolean {
  const ago = (amount: number, unit: 'week' | 'month') => dayjs(now).subtract(amount, unit).valueOf();
  return (
    toTime(endDate) < ago(1, 'week') || toTime(startDate) < ago(3, 'week') || toTime(creationDate) < ago(3, 'month')
  );
}
