/*
 * Narrows user groups to one department, alone or with those below it, and counts the filters in
 * use. The two ways read different fields: the exact match compares `creatorGroup._id`, the other
 * looks up `_creatorGroupId` in the tree.
 */
import { type CreatorGroupNode, isCreatorGroupIdInCreatorGroupOrChildren } from '#/models/creator/creatorGroupTree';
import { type Collection, toList } from '#/models/helpers/collections';
import { memo } from '#/models/helpers/memo';
import type { Id } from '#/models/types';
import type { UserGroup } from './userGroup';

// A creator group is a department of the organisation. Without one, these filters let every group through.

export const filterUserGroupsByCreatorGroup = memo((groups: Collection<UserGroup>, creatorGroupId?: Id) =>
  creatorGroupId ? toList(groups).filter((group) => group.creatorGroup?._id === creatorGroupId) : toList(groups),
);

/**
 * Takes the tree node rather than an id, because the search needs its children.
 */
export const getGroupsInCreatorGroup = (groups: Collection<UserGroup>, creatorGroup?: CreatorGroupNode) =>
  creatorGroup
    ? toList(groups).filter((group) => isCreatorGroupIdInCreatorGroupOrChildren(group._creatorGroupId, creatorGroup))
    : toList(groups);

export const filterUserGroupsByCreatorGroupOrChildren = memo(getGroupsInCreatorGroup);

/**
 * A department and three groups give 4.
 */
export const getNbrOfActiveFilters = (filters: { creatorGroup?: CreatorGroupNode; groups?: Collection<UserGroup> }) =>
  (filters.creatorGroup ? 1 : 0) + toList(filters.groups).length;
