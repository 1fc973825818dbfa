import { isDeepEqual } from '#/models/helpers/mergeDeep';
import type { ById, Id } from '#/models/types';
import type { Category } from './category';

/** Sets each category's `_childIds` from the others' `_parentIds`. What does not change keeps its identity. */
export function withChildLinks(categories: ById<Category>): ById<Category> {
  const childrenOf = new Map<Id, Id[]>();
  for (const { _id, _parentIds } of Object.values(categories)) {
    for (const parentId of new Set(_parentIds)) childrenOf.set(parentId, [...(childrenOf.get(parentId) ?? []), _id]);
  }

  let linked: Record<Id, Category> | undefined;
  for (const category of Object.values(categories)) {
    // A parent that nobody names any more forgets the children that are known to have moved.
    const _childIds = childrenOf.get(category._id) ?? category._childIds?.filter((id) => !categories[id]?._parentIds);
    if (!_childIds || isDeepEqual(_childIds, category._childIds)) continue;
    linked ??= { ...categories };
    linked[category._id] = { ...category, _childIds };
  }
  return linked ?? categories;
}
