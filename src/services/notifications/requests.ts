import { dispensable, isDate } from '#/models/helpers/fieldShapes';
import { isText, listOf, orLeftOut, recordWith } from '#/models/helpers/shapes';
import type { UserNotification } from '#/models/notifications/userNotification';
import { apiRequest } from '../request/apiRequest';
import { path } from '../request/path';

const DATA_FIELDS = [
  'battleId',
  'senderId',
  '_discussionId',
  '_lessonId',
  'timelineActionCommonId',
  'tipsCid',
  'userGroupId',
  'mergeToken',
];

const isNotification = recordWith({
  _id: isText,
  ...dispensable(isText, ['title', 'body']),
  ...dispensable(isDate, ['creationDate', 'lastUpdate']),
  destination: orLeftOut(recordWith(dispensable(isText, ['type', 'destinationId']))),
  data: orLeftOut(recordWith(dispensable(isText, DATA_FIELDS))),
});

export const fetchUserNotifications = () =>
  apiRequest<readonly UserNotification[]>({
    scope: 'user',
    path: path`/notification-history`,
    accepts: listOf(isNotification),
  });
