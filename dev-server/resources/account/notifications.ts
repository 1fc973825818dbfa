/*
 * Answers with the user's notifications, or an empty list if none are stored.
 */
import type { Platform } from '../../kit/platform';
import { notifications } from '../../seed/notifications';

export function mountNotifications({ api, db }: Platform) {
  api.get('/v1/{scope}/notification-history', ({ user }) => notifications(db).get(user._id) ?? []);
}
