/*
 * Reports the time a user has spent within a period: a total, a daily average and one item per
 * day, week or month. Users may ask for themselves, and managers for members of their groups.
 */
import dayjs from 'dayjs';
import type { TimeSpentStats } from '#/models/user/timeSpent';
import { HttpError } from '../../kit/HttpError';
import type { Platform } from '../../kit/platform';
import { groupManagers, groupsOf } from '../../seed/groups';
import { timeSpentBy } from '../../seed/timeSpent';

const DATE_FORMAT = 'YYYY-MM-DD';
const MAX_YEARS = 10;

export function mountTimeSpent({ api, db }: Platform) {
  api.get('/v1/{scope}/user-stats/time-spent/:userId', ({ user, param, query }): TimeSpentStats => {
    const userId = param('userId');
    const isManager = groupsOf(db, userId).some(({ _id }) => groupManagers(db).get(_id)?.includes(user._id));
    if (userId !== user._id && !isManager) throw new HttpError(403, { message: 'Not one of your team' });

    // Any other value, or none, groups by days.
    const groupBy = (['weeks', 'months'] as const).find((grouping) => grouping === query('groupBy')) ?? 'days';
    const start = dayjs(query('startDate')).startOf('day');
    const end = dayjs(query('endDate')).endOf('day');
    // Comparisons with an invalid date are false, so unreadable dates are refused here too. The
    // upper limit bounds the number of items built below.
    if (!start.isBefore(end) || end.diff(start, 'year') > MAX_YEARS)
      throw new HttpError(400, { message: 'Bad period' });

    const spent = timeSpentBy(db, userId).filter(
      ({ startDate }) => !start.isAfter(startDate) && !end.isBefore(startDate),
    );
    const items = [];
    // The first step may begin before the period, at the start of its week or month, but counts
    // just the time within it. A step without time gets an item of 0.
    for (let step = start.startOf(groupBy); step.isBefore(end); step = step.add(1, groupBy)) {
      const duration = totalOf(spent.filter(({ startDate }) => step.isSame(startDate, groupBy)));
      items.push({ date: step.format(DATE_FORMAT), duration });
    }

    const totalDuration = totalOf(spent);
    // The difference leaves out the unfinished last day: a week gives 6, plus 1 makes 7.
    const averageDuration = Math.round(totalDuration / (end.diff(start, 'day') + 1));
    return { groupBy, dateFormat: DATE_FORMAT, items, totalDuration, averageDuration };
  });
}

const totalOf = (spent: readonly { duration?: number }[]) => spent.reduce((sum, { duration = 0 }) => sum + duration, 0);
