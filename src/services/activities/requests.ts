import type { UserActivity } from '#/models/activities/userActivity';
import { hasId, listOf, optional, recordWith } from '#/models/helpers/shapes';
import type { Id } from '#/models/types';
import { apiRequest } from '../request/apiRequest';
import { path } from '../request/path';

/** A beacon: one that was cut short can't be repeated blindly, since it might count twice. */
export const createUserActivity = ({ cid: _cid, isUnanswered: _, ...activity }: UserActivity) =>
  apiRequest<UserActivity>({
    method: 'POST',
    scope: 'user',
    path: path`/me/user-activity`,
    isBeacon: true,
    body: activity,
    accepts: hasId,
  });

/** The activities that no LMS has been told of. */
export const fetchUserActivitiesUrl = () =>
  apiRequest<readonly { activities?: readonly (UserActivity & { readonly _id: Id })[] }[]>({
    scope: 'user',
    path: path`/me/user-activity`,
    query: { toSynchronise: true },
    accepts: listOf(recordWith({ activities: optional(listOf(hasId)) })),
  });

/** A beacon, since an LMS session often ends with its page. */
export const setActivityLmsSynced = ({ _id = '' }: UserActivity) =>
  apiRequest<UserActivity>({
    method: 'POST',
    scope: 'user',
    path: path`/me/user-activity/${_id}/synced`,
    isBeacon: true,
    accepts: hasId,
  });
