import { hasId, listOf } from '#/models/helpers/shapes';
import type { UserNotification } from '#/models/notifications/userNotification';
import { apiRequest } from '../request/apiRequest';
import { path } from '../request/path';

export const fetchUserNotifications = () =>
  apiRequest<readonly UserNotification[]>({ scope: 'user', path: path`/notification-history`, accepts: listOf(hasId) });
