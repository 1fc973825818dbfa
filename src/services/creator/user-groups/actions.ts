/*
 * Lists, saves and fills user groups. Most functions bind an action type to a request, and several
 * fetches have a throttled twin for callers that may ask often. Saving chooses between creation
 * and update, while adding users takes two requests in a row: one to post the logins, one to fetch
 * the resulting users.
 */
import { mergeMap } from 'rxjs';
import type { CreatorUserGroup as Group } from '#/models/creator/groups/userGroups';
import type { Id } from '#/models/types';
import * as Types from '#/store/ActionTypes';
import type { RequestThunk } from '#/store/types';
import { isSaved, operation, throttled, type Unsaved } from '../operations';
import * as requests from './requests';

/** The groups that the member owns. In a learner's store they take the place of the learner's own. */
export const fetchUserGroups = operation(Types.FETCH_USER_GROUPS, () => requests.getUserGroups(300, 1));
/**
 * Repeats the single request above, for page 1 at 300 groups a page; it does not go on to a second
 * page.
 */
export const refreshUserGroups = throttled(180, fetchUserGroups);

export const fetchStatsRestrictedUserGroups = operation(
  Types.FETCH_STATS_RESTRICTED_USER_GROUPS,
  requests.getStatsRestrictedUserGroupUrl,
);
/** The key only tells one caller's throttle from another's. */
export const refreshStatsRestrictedUserGroups = throttled(300, (_key?: unknown) => fetchStatsRestrictedUserGroups());

export const fetchUserGroup = operation(Types.FETCH_USER_GROUP, requests.getUserGroup);
/**
 * The _id that goes along is the user's, not that of a group.
 */
export const fetchUserGroupsByUserId = operation(
  Types.FETCH_USER_GROUPS_BY_USER,
  requests.getUserGroupsByUserIdUrl,
  (_id) => ({ _id }),
);
/**
 * The whole argument goes along, since this search is made without a user id that could name its
 * result.
 */
export const fetchUserGroupsByUserEmailOrLogin = operation(
  Types.FETCH_USER_GROUPS_BY_USER_EMAIL_OR_LOGIN,
  requests.getUserGroupsByUserEmailOrLoginUrl,
  (user) => user,
);

export const createGroup = operation(Types.CREATE_USER_GROUP, requests.createGroupUrl);
/**
 * Kept private because the PUT path needs a group that already has an _id; updateGroup checks that
 * first.
 */
const saveGroup = operation(Types.UPDATE_USER_GROUP, requests.updateGroupUrl);
/**
 * isSaved also narrows the type: what passes it is a full Group for saveGroup, and the rest is
 * created.
 */
export const updateGroup = (group: Unsaved<Group>) => (isSaved(group) ? saveGroup(group) : createGroup(group));
export const importGoogleGroups = operation(Types.IMPORT_GOOGLE_GROUPS, requests.importGoogleGroupsUrl);

// Their users

export const fetchUsersFromGroup = operation(
  Types.FETCH_USERS_FROM_GROUP,
  requests.getUsersFromGroupUrl,
  ({ group }) => group,
);
/**
 * Passes no filterUserIds, so it asks for the group's users without narrowing them.
 */
export const refreshUsersFromGroup = throttled(180, (group: Group) => fetchUsersFromGroup({ group }));

/**
 * The arrow hands nothing on, so the request's defaults apply and the path ends in /users/1/100.
 */
export const fetchUserGroupsUsers = operation(Types.FETCH_USER_GROUPS_USERS, () => requests.fetchUserGroupsUsersUrl());
export const refreshUserGroupsUsers = throttled(600, fetchUserGroupsUsers);
export const fetchUserGroupsDisabledUsers = operation(Types.FETCH_USER_GROUPS_DISABLED_USERS, () =>
  requests.fetchUserGroupsDisabledUsersUrl(),
);

export const updateGroupLoginsFromMappingName = operation(
  Types.UPDATE_GROUP_LOGINS_FROM_MAPPING,
  requests.updateGroupLoginsFromMappingUrl,
);

export const removeUserFromGroup = operation(
  Types.REMOVE_USER_FROM_GROUP,
  requests.removeUserFromGroupUrl,
  (group, userId) => ({ group, userId }),
);

/**
 * Merely the first half of addUserGroupUsers, which follows it with a fetch.
 */
const addLogins = operation(Types.ADD_USER_GROUP_USERS, requests.addUserGroupUsersUrl);

/** Once they are added, fetches them as users of the group. */
export const addUserGroupUsers =
  ({
    logins,
    userGroup,
    userIds,
  }: {
    /**
     * These are posted first. If that request fails, mergeMap is never entered and no users are
     * fetched.
     */
    logins: readonly string[];
    userGroup: Group;
    /**
     * Narrows the fetch that follows and has no influence on who is added.
     */
    userIds?: readonly Id[];
  }): RequestThunk =>
  (dispatch) =>
    dispatch(addLogins({ userGroupId: userGroup._id, logins })).pipe(
      mergeMap(() => dispatch(fetchUsersFromGroup({ group: userGroup, filterUserIds: userIds }))),
    );
