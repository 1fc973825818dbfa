/*
 * Builds the requests for user groups and the users in them. Creating, updating, importing and
 * adding go to the owned-user-groups paths, while lookups by group, user or login use other member
 * paths. Removing a user is the one write outside the owned paths.
 */
import type { CreatorUserGroup as Group } from '#/models/creator/groups/userGroups';
import { resultsWithIds } from '#/models/helpers/shapes';
import type { Id, IsoDate } from '#/models/types';
import { actingRequest } from '#/services/request/actingRequest';
import { path } from '#/services/request/path';
import { del, get, post, put } from '../memberRequests';
import type { Unsaved } from '../operations';

/**
 * Mind the order, since both are numbers and a swap would compile: (300, 1) gives
 * /member/owned-user-groups/300/1, which is page 1 with 300 groups.
 */
export const getUserGroups = (pageSize: number, page: number, since?: IsoDate) =>
  actingRequest({
    path: path`/member/owned-user-groups/${pageSize}/${page}`,
    query: { status: 'online', since },
    accepts: resultsWithIds,
  });

export const getUserGroup = (groupId: Id) => get(path`/member/user-groups/${groupId}`);
export const getStatsRestrictedUserGroupUrl = () => get(path`/member/user-groups/stats-restricted`);
export const getUserGroupsByUserIdUrl = (userId: Id) => get(path`/member/users/${userId}/user-groups`);
/**
 * The email wins when both are given: { email: 'a', login: 'b' } searches for a. The login counts
 * when the email is missing or empty, and its default keeps undefined out of the path.
 */
export const getUserGroupsByUserEmailOrLoginUrl = ({ email, login = '' }: { email?: string; login?: string }) =>
  get(path`/member/users/user-groups/search-by-email-or-login/${email || login}`);

export const createGroupUrl = (group: Unsaved<Group>) => post(path`/member/owned-user-groups/`, group);
export const updateGroupUrl = (group: Group) => put(path`/member/owned-user-groups/${group._id}`, group);
export const importGoogleGroupsUrl = () => post(path`/member/owned-user-groups/import/google`, {});

// Their users

export const getUsersFromGroupUrl = ({ group, filterUserIds }: { group: Group; filterUserIds?: readonly Id[] }) =>
  get(path`/member/user-groups/${group._id}/users`, { filterUserIds });
export const getUsersFromGoogleGroupUrl = (group: Group) => get(path`/member/user-groups/${group._id}/users-google`);
/**
 * Both numbers go into the path as they are: (2, 50) ends in /users/2/50.
 */
export const fetchUserGroupsUsersUrl = (first = 1, second = 100) =>
  get(path`/member/user-groups/users/${first}/${second}`);
/**
 * Uses the same path as fetchUserGroupsUsersUrl. The onlyDisabled flag alone tells the two apart,
 * so a change of path belongs in both.
 */
export const fetchUserGroupsDisabledUsersUrl = (first = 1, second = 100) =>
  get(path`/member/user-groups/users/${first}/${second}`, { onlyDisabled: true });

/**
 * Users are named by login here, not by id as in removeUserFromGroupUrl.
 */
export const addUserGroupUsersUrl = ({ userGroupId, logins }: { userGroupId: Id; logins: readonly string[] }) =>
  post(path`/member/owned-user-groups/${userGroupId}/users`, { logins }, { onlyDisabled: true });
export const updateGroupLoginsFromMappingUrl = (group: Group, fieldName: string, values: readonly unknown[]) =>
  post(path`/member/owned-user-groups/${group._id}/logins/from-ext-datas`, { values, fieldName });
/**
 * Both ids are in the path, and it is the membership that is addressed, not the group.
 */
export const removeUserFromGroupUrl = (group: Group, userId: Id) =>
  del(path`/member/user-groups/${group._id}/users/${userId}/remove`);
