import { type Collection, toList } from '#/models/helpers/collections';
import type { Id } from '#/models/types';
import type { CreatorGroupConfig } from './config/creatorConfig';

/** The id of the node that stands for the main account, which belongs to no group. */
export const NO_CREATOR_GROUP = 'none';

/** A department of the organisation, with those below it. */
export type CreatorGroupNode = {
  readonly _id: Id;
  readonly name?: string;
  readonly uniqueName?: string;
  readonly externalId?: string;
  /** Of all the groups above it. */
  readonly _parentIds?: readonly Id[];
  readonly children?: Collection<CreatorGroupNode>;
  readonly config?: CreatorGroupConfig | null;
  readonly bookmarkedContent?: { readonly lessons?: readonly { readonly _id: Id }[] };
  /** Made on the device, and not fetched back yet. */
  readonly temp?: boolean;
};

/** A group as a tree view shows and edits it. */
export type TreeViewNode = Omit<CreatorGroupNode, 'children'> & {
  readonly title?: string;
  readonly expanded?: boolean;
  readonly children?: readonly TreeViewNode[];
};

/** Each group, then its descendants. */
export const flattenCreatorGroups = (groups: Collection<CreatorGroupNode>): CreatorGroupNode[] =>
  toList(groups).flatMap((group) => [group, ...flattenCreatorGroups(group.children)]);

export function isCreatorGroupIdInCreatorGroupOrChildren(
  id: Id | null | undefined,
  node: CreatorGroupNode | undefined,
): boolean {
  if (!node) return false;
  if (node._id === (id || NO_CREATOR_GROUP)) return true;
  return toList(node.children).some((child) => isCreatorGroupIdInCreatorGroupOrChildren(id, child));
}
