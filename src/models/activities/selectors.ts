import type { RootState } from '#/store/types';
import { createSelector } from '../helpers/createSelector';
import { isRunning, sumDurationsOnLessonActive, type UserActivity } from './userActivity';

export const getUserActivitiesByKey = (state: RootState) => state.userActivity.userActivities;

/** The finished activities that the server does not have yet. */
export const userActivitiesToCreate = createSelector([getUserActivitiesByKey], (activities): readonly UserActivity[] =>
  Object.values(activities).filter(({ toCreate }) => toCreate),
);

/** The finished activities that no LMS has been told of. */
export const userActivities = createSelector([getUserActivitiesByKey], (activities): readonly UserActivity[] =>
  Object.values(activities).filter((activity) => !isRunning(activity) && !activity.lmsSync),
);

/** Milliseconds, over the finished activities of one progress record that the store still holds. */
export const userActivitySumOnLessonActive = createSelector(
  [getUserActivitiesByKey, (_: RootState, lessonActiveCid: string | undefined) => lessonActiveCid],
  sumDurationsOnLessonActive,
);
