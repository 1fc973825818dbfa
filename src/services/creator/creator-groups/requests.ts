/*
 * Builds the requests for creator groups: listing, creating, changing, checking names, saving the
 * tree and setting a user's main group. They are ready-made specs, except that the one for authors
 * is a function of the request context, as its path may depend on the group the member acts in.
 */
import type { CreatorGroupConfig } from '#/models/creator/config/creatorConfig';
import { type CreatorGroupNode as Group, NO_CREATOR_GROUP } from '#/models/creator/creatorGroupTree';
import type { Tree } from '#/models/creator/groups/treeEdits';
import type { Id, Maybe } from '#/models/types';
import { path } from '#/services/request/path';
import type { RequestSpec } from '#/services/request/types';
import { get, post, put } from '../memberRequests';
import type { Unsaved } from '../operations';

export const getCreatorGroups = () => get(path`/member/creator-groups`);

/**
 * With a parent the group is posted to that parent's `add` path; with null or undefined it goes to
 * the collection itself.
 */
export const createNewCreatorGroup = (parent: Maybe<Group>, group: Unsaved<Group>) =>
  post(parent ? path`/member/creator-groups/${parent._id}/add` : path`/member/creator-groups`, group);

export const updateCreatorGroupById = (group: Group) => put(path`/member/creator-groups/${group._id}`, group);

export const updateCreatorGroupConfigById = (config: CreatorGroupConfig, groupId: Id) =>
  put(path`/member/creator-groups/${groupId}/config`, config);

/**
 * `creatorGroup` supplies the id in the path, while the names to check come separately in the
 * body, so a new name can be tested before the group is changed.
 */
export const checkCreatorGroupUniqueName = ({
  creatorGroup,
  uniqueName,
  name,
}: Pick<Group, 'uniqueName' | 'name'> & { creatorGroup: Group }) =>
  post(path`/member/creator-groups/${creatorGroup._id}/check-unique-name-uniqueness`, { uniqueName, name });

/** The server is not asked to remove a group that it has never sent. `idsToRemove` is one id. */
export const sendUpdateTree = (tree: Tree, removedGroup?: Maybe<Group>) =>
  post(path`/member/creator-groups/updateTree`, {
    tree,
    idsToRemove: removedGroup?.temp ? undefined : removedGroup?._id,
  });

/** Without an id, of the group that the member acts in. */
export const getCreatorGroupsAuthors =
  (groupId?: Id): RequestSpec =>
  (getApiUrl, context) => {
    // The first non-empty id wins: the argument, then the acting group, then `NO_CREATOR_GROUP`,
    // which keeps the path complete when neither is set.
    const id = groupId || context.actingUserGroupId || NO_CREATOR_GROUP;
    // `get` returns a spec too, so it is called at once with the same two arguments.
    return get(path`/member/creator-groups/${id}/authors`)(getApiUrl, context);
  };

export const fetchUserAccessibleCreatorGroups = (userId: Id) =>
  get(path`/member/users/${userId}/accessible-creator-groups`);

/**
 * The user is named in the body and not in the path. `null` is accepted as the main group.
 */
export const updateUserMainCreatorGroup = (userId: Id, mainCreatorGroupId: Id | null) =>
  put(path`/member/users/data-for-member-values/main-creator-group`, { userId, mainCreatorGroupId });
