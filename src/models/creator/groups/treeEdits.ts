import { indexBy, toList } from '#/models/helpers/collections';
import type { Id } from '#/models/types';
import type { CreatorGroupNode, TreeViewNode } from '../creatorGroupTree';

export type Tree = readonly TreeViewNode[];

/** Opens the parent, so that its new child is seen. A tree view may hand an id back as a number. */
export const withChild = (tree: Tree, parentId: Id | number, child: TreeViewNode): Tree =>
  tree.map((node) => {
    if (String(node._id) === String(parentId)) {
      return { ...node, expanded: true, children: [...toList(node.children), child] };
    }
    return node.children ? { ...node, children: withChild(node.children, parentId, child) } : node;
  });

/** Its descendants go with it. */
export const withoutGroup = (tree: Tree, groupId: Id): Tree =>
  tree
    .filter(({ _id }) => _id !== groupId)
    .map((node) => (node.children ? { ...node, children: withoutGroup(node.children, groupId) } : node));

/** The tree as the store keeps it: without titles, and with the children by their ids. */
export const toStoredTree = (tree: Tree): readonly CreatorGroupNode[] =>
  tree.map(({ title: _title, children, ...group }) =>
    children ? { ...group, children: indexBy(toStoredTree(children), '_id') } : group,
  );
