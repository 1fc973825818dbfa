/*
 * Serves the groups a user belongs to and those they manage, and lets them join the demo group.
 */
import { orNotFound } from '../../kit/HttpError';
import type { Platform } from '../../kit/platform';
import { now } from '../../kit/time';
import { GROUP_IDS, groupManagers, groups, groupsOf } from '../../seed/groups';

export function mountGroups({ api, db }: Platform) {
  // Always the whole list, whatever `since` says: the app drops the groups that an answer lacks.
  api.get('/v1/{scope}/user-groups/:size/:page', ({ user }) => ({ results: groupsOf(db, user._id) }));

  // Registered ahead of `/user-groups/:id`, whose pattern also fits "demo".
  api.get('/v1/{scope}/user-groups/demo', () => ({
    results: [...groups(db).values()].filter(({ _id }) => _id === GROUP_IDS.visitors),
  }));

  api.put('/v1/{scope}/user-groups/demo', ({ user }) => {
    const group = orNotFound(groups(db).get(GROUP_IDS.visitors));
    // The Set keeps a second join from listing the user twice, and starts empty if the group has
    // no cached ids.
    const userIds = [...new Set(group.cached?.userIds).add(user._id)];
    const joined = { ...group, cached: { userIds }, nbActiveUser: userIds.length, lastUpdate: now() };
    groups(db).set(group._id, joined);
    return joined;
  });

  // Searches the user's own groups, so a group they aren't in counts as not found.
  api.get('/v1/{scope}/user-groups/:id', ({ user, param }) =>
    orNotFound(groupsOf(db, user._id).find(({ _id }) => _id === param('id'))),
  );

  // Answers with a bare array, not with `results` as the lists above do.
  api.get('/v1/{scope}/managed-user-groups/:size/:page', ({ user }) =>
    [...groups(db).values()].filter(({ _id }) => groupManagers(db).get(_id)?.includes(user._id)),
  );
}
