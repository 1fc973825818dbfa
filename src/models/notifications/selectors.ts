/*
 * Reads notifications out of the store, by id or as a list; the list is sorted in the fresh array
 * that `Object.values` makes, so the stored records keep their order.
 */
import { dateComparator } from '#/models/helpers/comparators';
import { createSelector } from '#/models/helpers/createSelector';
import type { RootState } from '#/store/types';

/** By id. */
export const getUserNotifications = (state: RootState) => state.userNotifications.userNotifications;

export const getUserNotificationsStatus = (state: RootState) => state.userNotifications.status;

/** The newest first, and those without a date last. */
export const getUserNotificationsSortByDate = createSelector([getUserNotifications], (notifications) =>
  Object.values(notifications).sort((a, b) => dateComparator({ date1: a.creationDate, date2: b.creationDate })),
);
