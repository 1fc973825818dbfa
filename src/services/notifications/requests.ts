import type { UserNotification } from '#/models/notifications/userNotification';
import { apiRequest } from '../request/apiRequest';
import { path } from '../request/path';
import { hasId, listOf } from '../request/shapes';

export const fetchUserNotifications = () =>
  apiRequest<readonly UserNotification[]>({ scope: 'user', path: path`/notification-history`, accepts: listOf(hasId) });
