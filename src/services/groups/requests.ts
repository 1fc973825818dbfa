/*
 * Describes the group requests: path, scope and, for those that read, the shape that an answer
 * must have. The actions beside it pass these descriptions to `fsaRequest`.
 */
import { listOf, optional, recordWith, resultsOrListOf } from '#/models/helpers/shapes';
import type { Id, IsoDate } from '#/models/types';
import type { UserGroup } from '#/models/user/userGroup';
import { isUserGroup } from '#/models/user/userShapes';
import type { DemoGroups, GroupsAnswer } from '#/store/slices/account/userGroups';
import { apiRequest } from '../request/apiRequest';
import { path } from '../request/path';

/**
 * One malformed group is enough for the whole list to be refused.
 */
const isGroups = listOf(isUserGroup);

/** Without a list, nothing has changed since then. A first answer must have one: it decides on the access. */
export const getUserGroups = (since?: IsoDate | null) =>
  apiRequest<GroupsAnswer>({
    scope: 'user',
    path: path`/user-groups/300/1`,
    query: { since },
    accepts: recordWith({ results: since ? optional(isGroups) : isGroups }),
  });

export const getUserGroup = (groupId: Id) =>
  apiRequest<UserGroup>({ scope: 'user', path: path`/user-groups/${groupId}`, accepts: isUserGroup });

/**
 * The page size comes before the page number in the path, so 300 and 1 give
 * `/managed-user-groups/300/1`.
 */
export const getManagedUserGroups = (pageSize: number, page: number) =>
  apiRequest<readonly UserGroup[]>({
    scope: 'user',
    path: path`/managed-user-groups/${pageSize}/${page}`,
    accepts: listOf(isUserGroup),
  });

/**
 * Unlike the managed groups, the list may come bare or under `results`, or be absent altogether.
 */
export const getDemoGroups = () =>
  apiRequest<DemoGroups>({
    scope: 'user',
    path: path`/user-groups/demo`,
    accepts: optional(resultsOrListOf(isUserGroup)),
  });

/**
 * Shares its path with `getDemoGroups`; only the method tells them apart.
 */
export const updateUserToDemo = () => apiRequest({ method: 'PUT', scope: 'user', path: path`/user-groups/demo` });
