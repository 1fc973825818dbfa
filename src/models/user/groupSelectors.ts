import { getIcon } from '#/models/design/images';
import { type Collection, toList } from '#/models/helpers/collections';
import { createSelector } from '#/models/helpers/createSelector';
import { toTime } from '#/models/helpers/dates';
import { memo } from '#/models/helpers/memo';
import type { Id } from '#/models/types';
import type { RootState } from '#/store/types';
import type { UserGroup } from './userGroup';

/** The groups of the signed-in user, by id. */
export const selectUserGroups = (state: RootState) => state.userGroups.userGroups;

export const getUserGroupsStatus = (state: RootState) => state.userGroups.status;

/** Newest first. */
export const sortedUserGroups = createSelector([selectUserGroups], (groups) =>
  Object.values(groups).sort((a, b) => byAge(b, a)),
);

export const getGroupById = (state: RootState, id: Id | undefined) => (id ? selectUserGroups(state)[id] : undefined);

/** The first of the learner's groups that the list names. */
export const isUserInAnyGroupsOf = createSelector(
  [selectUserGroups, (_: RootState, ids: readonly Id[] | undefined) => ids],
  (groups, ids) => Object.values(groups).find(({ _id }) => ids?.includes(_id)),
);

/** For what is restricted to some groups. Without any, it is open to everybody. */
export const isOpenToUser = (state: RootState, groupIds: readonly Id[] | undefined) =>
  !groupIds?.length || !!isUserInAnyGroupsOf(state, groupIds);

export const getPreviewIcon = (group: UserGroup | undefined, type = 'mobile') => getIcon(group?.icons, type) ?? false;

export const getPreviewIconById = (state: RootState, id: Id | undefined) => getPreviewIcon(getGroupById(state, id));

/** The organisation's own groups that are switched on, in their display order. */
export const enabledUserGroups = memo((groups: Collection<UserGroup>, withoutCursus?: boolean) =>
  toList(groups)
    .filter((group) => !('_externalId' in group) && !group.disabled && !(withoutCursus && group._cursusId))
    .sort(byRank),
);

/** All the groups in their display order, those that are switched off last. */
export const userGroups = memo((groups: Collection<UserGroup>) =>
  [...toList(groups)].sort((a, b) => Number(Boolean(a.disabled)) - Number(Boolean(b.disabled)) || byRank(a, b)),
);

export const getGroupsIds = memo((groups: Collection<UserGroup>) =>
  toList(groups)
    .map((group) => group._id)
    .filter(Boolean),
);

const byRank = (a: UserGroup, b: UserGroup) => (a.rank ?? 0) - (b.rank ?? 0) || byAge(a, b);

const byAge = (a: UserGroup, b: UserGroup) => (toTime(a.creationDate) || 0) - (toTime(b.creationDate) || 0);
