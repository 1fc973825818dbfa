import { toList } from '#/models/helpers/collections';
import type { Maybe } from '#/models/types';

/** The fields to set, or a function that works them out. A field set to `undefined` is removed. */
export type Change<Value> = Partial<Value> | ((current: Value) => Partial<Value>);

/** A copy with the change made. A record that is missing starts without fields. */
export function change<Value extends object>(record: Maybe<Value>, how: NoInfer<Change<Value>>): Value {
  const current = record ?? ({} as Value);
  const fields = typeof how === 'function' ? how(current) : how;
  const entries = Object.entries({ ...current, ...fields }).filter(([, value]) => value !== undefined);
  return Object.fromEntries(entries) as Value;
}

/** A copy with one element replaced. Past the end it is appended, so that the list never has a hole. */
export function replaceAt<Item>(
  list: Maybe<readonly Item[]>,
  index: number,
  replace: (current?: Item) => NoInfer<Item>,
) {
  const copy = [...toList(list)];
  if (index >= 0) copy[Math.min(index, copy.length)] = replace(copy[index]);
  return copy;
}

export const changeAt = <Item extends object>(
  list: Maybe<readonly Item[]>,
  index: number,
  how: NoInfer<Change<Item>>,
) => replaceAt(list, index, (item) => change(item, how));

export const changeWhere = <Item extends object>(
  list: Maybe<readonly Item[]>,
  matches: (item: Item) => unknown,
  how: NoInfer<Change<Item>>,
) => list?.map((item) => (matches(item) ? change(item, how) : item));
