import { toList } from '#/models/helpers/collections';
import type { Maybe } from '#/models/types';

// Each gives a copy. A list that is missing counts as empty.

type List<Item> = Maybe<readonly Item[]>;

export const append = <Item>(list: List<Item>, ...items: NoInfer<Item>[]) => [...toList(list), ...items];

export const addToList = <Item>(list: List<Item>, index: number, item: NoInfer<Item>) => [
  ...toList(list).slice(0, index),
  item,
  ...toList(list).slice(index),
];

export const removeFromList = <Item>(list: List<Item>, index: number) => toList(list).filter((_, at) => at !== index);

/** Moves one item; those between shift by one place. */
export function reorderList<Item>(list: List<Item>, from: number, to: number) {
  const item = list?.[from];
  return item === undefined || to < 0 ? [...toList(list)] : addToList(removeFromList(list, from), to, item);
}

export const distinct = <Item>(items: readonly Item[]) => [...new Set(items)];
