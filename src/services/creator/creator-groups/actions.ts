/*
 * Connects the creator group requests to the store and edits the tree of groups. Plain loads and
 * saves are operations over the requests, and two of the loads also have a throttled variant.
 * Adding or removing a group derives a new tree from the one passed in, starts sending it without
 * waiting for the answer, and returns the dispatched local change. The caller must pass the
 * current tree, because the edited one is sent whole.
 */
import type { CreatorGroupNode } from '#/models/creator/creatorGroupTree';
import { type Tree, toStoredTree, withChild, withoutGroup } from '#/models/creator/groups/treeEdits';
import { createObjectId } from '#/models/ids';
import type { Id } from '#/models/types';
import { fireAndForget } from '#/services/request/fireAndForget';
import * as Types from '#/store/ActionTypes';
import type { Thunk } from '#/store/types';
import { operation, throttled } from '../operations';
import * as requests from './requests';

export const fetchCreatorGroups = operation(Types.FETCH_CREATOR_GROUPS, requests.getCreatorGroups);
export const refreshCreatorGroups = throttled(300, fetchCreatorGroups);

export const fetchCreatorGroupsAuthors = operation(
  Types.FETCH_CREATOR_GROUPS_AUTHORS,
  requests.getCreatorGroupsAuthors,
);
export const refreshCreatorGroupsAuthors = throttled(300, fetchCreatorGroupsAuthors);

export const createNewCreatorGroup = operation(Types.CREATE_CREATOR_GROUP, requests.createNewCreatorGroup);
export const updateCreatorGroupById = operation(Types.UPDATE_CREATOR_GROUP_BY_ID, requests.updateCreatorGroupById);
/**
 * The parameters of the last function stand in the same order as those of the request,
 * configuration first and id second; swapping them in one place alone would mix up the two.
 */
export const updateCreatorGroupConfigById = operation(
  Types.UPDATE_CREATOR_GROUP_CONFIG_BY_ID,
  requests.updateCreatorGroupConfigById,
  (config, _id) => ({ _id, config }),
);
export const checkCreatorGroupUniqueName = operation(
  Types.CHECK_CREATOR_GROUP_UNIQUE_NAME,
  requests.checkCreatorGroupUniqueName,
);

export const fetchUserAccessibleCreatorGroups = operation(
  Types.FETCH_USER_ACCESSIBLE_CREATOR_GROUPS,
  requests.fetchUserAccessibleCreatorGroups,
);
export const updateUserMainCreatorGroup = operation(
  Types.UPDATE_USER_MAIN_CREATOR_GROUP,
  requests.updateUserMainCreatorGroup,
);

// The tree. An edit is stored at once, and stays when the server refuses it.

export const sendUpdateTree = operation(Types.SEND_UPDATE_CREATOR_GROUP_TREE, requests.sendUpdateTree);

/**
 * The group's id is the payload itself, not a field of it.
 */
export const toggleTreeNodeExpandedStatusForCreatorGroup = (groupId: Id) =>
  ({ type: Types.TOGGLE_TREE_NODE_EXPAND_STATUS_FOR_CREATOR_GROUP, payload: groupId }) as const;

/** Sends nothing. */
export const updateCreatorGroupTree = (tree: Tree) => storeGroups(toStoredTree(tree));

export const addSubCreatorGroup =
  (tree: Tree, parent: CreatorGroupNode, name: string, uniqueName?: string, externalId?: string): TreeEdit =>
  (dispatch) => {
    // The id is created on the client, so the new group can be shown and used as a parent before
    // the server has answered. `temp` marks it as new: if it is removed while still marked,
    // `sendUpdateTree` leaves its id out of `idsToRemove`.
    const edited = withChild(tree, parent._id, { _id: createObjectId(), name, uniqueName, externalId, temp: true });
    fireAndForget(dispatch(sendUpdateTree(edited)));
    return dispatch(updateCreatorGroupTree(edited));
  };

export const removeSubCreatorGroup =
  (tree: Tree, group: CreatorGroupNode): TreeEdit =>
  (dispatch) => {
    const edited = withoutGroup(tree, group._id);
    // The group is passed along with the tree that no longer contains it, because the request
    // needs its `_id` and `temp` to fill `idsToRemove`.
    fireAndForget(dispatch(sendUpdateTree(edited, group)));
    return dispatch(storeGroups(edited));
  };

type TreeEdit = Thunk<ReturnType<typeof storeGroups>>;

/**
 * The groups travel under `data`, while the toggle above uses `payload`; a reducer has to read the
 * right one.
 */
const storeGroups = (data: readonly CreatorGroupNode[]) => ({ type: Types.UPDATE_LOCAL_CREATOR_GROUPS, data }) as const;
