import { hasId, listOf, optional, recordWith } from '#/models/helpers/shapes';
import type { Id, IsoDate } from '#/models/types';
import type { UserGroup } from '#/models/user/userGroup';
import type { GroupsAnswer } from '#/store/slices/account/userGroups';
import { apiRequest } from '../request/apiRequest';
import { path } from '../request/path';

const hasGroups = recordWith({ results: optional(listOf(hasId)) });

export const getUserGroups = (since?: IsoDate | null) =>
  apiRequest<GroupsAnswer>({ scope: 'user', path: path`/user-groups/300/1`, query: { since }, accepts: hasGroups });

export const getUserGroup = (groupId: Id) =>
  apiRequest<UserGroup>({ scope: 'user', path: path`/user-groups/${groupId}`, accepts: hasId });

export const getManagedUserGroups = (pageSize: number, page: number) =>
  apiRequest<readonly UserGroup[]>({
    scope: 'user',
    path: path`/managed-user-groups/${pageSize}/${page}`,
    accepts: listOf(hasId),
  });

export const getDemoGroups = () => apiRequest<GroupsAnswer>({ scope: 'user', path: path`/user-groups/demo` });

export const updateUserToDemo = () => apiRequest({ method: 'PUT', scope: 'user', path: path`/user-groups/demo` });
