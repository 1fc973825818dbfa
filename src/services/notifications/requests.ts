import { dispensable, isDate } from '#/models/helpers/fieldShapes';
import { isText, listOf, recordWith } from '#/models/helpers/shapes';
import type { UserNotification } from '#/models/notifications/userNotification';
import { apiRequest } from '../request/apiRequest';
import { path } from '../request/path';

const isNotification = recordWith({
  _id: isText,
  ...dispensable(isText, ['title', 'body']),
  ...dispensable(isDate, ['creationDate', 'lastUpdate']),
});

export const fetchUserNotifications = () =>
  apiRequest<readonly UserNotification[]>({
    scope: 'user',
    path: path`/notification-history`,
    accepts: listOf(isNotification),
  });
