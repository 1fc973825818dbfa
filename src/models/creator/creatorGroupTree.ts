import { type Collection, toList } from '#/models/helpers/collections';
import type { Id } from '#/models/types';

/** A department of the organisation, with those below it. The id "none" stands for what belongs to no department. */
export type CreatorGroupNode = {
  readonly _id: Id;
  readonly name?: string;
  readonly children?: Collection<CreatorGroupNode>;
};

export function isCreatorGroupIdInCreatorGroupOrChildren(
  id: Id | undefined,
  node: CreatorGroupNode | undefined,
): boolean {
  if (!node) return false;
  if (node._id === (id || 'none')) return true;
  return toList(node.children).some((child) => isCreatorGroupIdInCreatorGroupOrChildren(id, child));
}
