import type { Maybe } from '../types';
import { memo } from './memo';

/** Records by some key, usually their `_id`. */
export type Keyed<T> = Readonly<Record<string, T>>;

/** A list, records by id, or nothing at all. */
export type Collection<T> = Maybe<readonly T[] | Keyed<T>>;

/** What selectors answer for "none": always the same object, so nothing renders again for it. */
export const EMPTY_LIST: readonly never[] = Object.freeze([]);
export const EMPTY_MAP: Keyed<never> = Object.freeze({});

export function toList<T>(collection: Collection<T>): readonly T[] {
  if (!collection) return EMPTY_LIST;
  return isList(collection) ? collection : Object.values(collection);
}

/** The same list for the same collection: the usual first step of a list selector. */
export const toListMemo = memo(toList);

export function isEmpty(collection: Maybe<object>): boolean {
  if (Array.isArray(collection)) return collection.length === 0;
  for (const _ in collection) return false;
  return true;
}

/** Without `key` the elements are their own keys. Of two elements with one key the later stays. */
export function indexBy<T>(collection: Collection<T>, key?: keyof T): Keyed<T> {
  const index: Record<string, T> = {};
  for (const element of toList(collection)) index[String(key === undefined ? element : element[key])] = element;
  return index;
}

export function createMapByIdFromArray<T extends { readonly _id?: string }>(
  array: Maybe<readonly T[]>,
  key: keyof T = '_id',
): Keyed<T> {
  return indexBy(array, key);
}

export function indexedMapByValue<T>(list: Maybe<readonly T[]>, key: keyof T): Keyed<T> {
  return indexBy(list, key);
}
export const indexedMapByValueMemo = memo(indexedMapByValue);

export function groupMapByValue<T>(collection: Collection<T>, key: keyof T): Keyed<readonly T[]> {
  const groups = new Map<string, T[]>();
  for (const element of toList(collection)) {
    const value = String(element[key]);
    const group = groups.get(value);
    if (group) group.push(element);
    else groups.set(value, [element]);
  }
  return Object.fromEntries(groups);
}
export const groupMapByValueMemo = memo(groupMapByValue);

export function extractValuesByKey<T, Key extends keyof T>(
  collection: Collection<T>,
  key: Key,
): readonly NonNullable<T[Key]>[] {
  return compact(toList(collection).map((element) => element[key]));
}
export const extractValuesByKeyMemo = memo(extractValuesByKey);

/** An id that the map lacks still gets an entry, without a value. */
export function filterIndexedMapByIds<T>(
  map: Maybe<Keyed<T>>,
  ids: Maybe<readonly Maybe<string>[]>,
): Keyed<T | undefined> {
  return Object.fromEntries(compact(ids).map((id) => [id, map?.[id]]));
}
export const filterIndexedMapByIdsMemo = memo(filterIndexedMapByIds);

/** No keys means no filter. */
export function filterMapKeys<T>(map: Maybe<Keyed<T>>, keys: Maybe<readonly string[]>): Keyed<T> {
  if (!map) return EMPTY_MAP;
  if (!keys?.length) return map;
  const wanted = new Set(keys);
  return filterMap(map, (_, key) => wanted.has(key));
}

/** The map itself when every entry passes. */
export function filterMap<T>(map: Keyed<T>, keep: (value: T, key: string) => unknown): Keyed<T> {
  const entries = Object.entries(map);
  const kept = entries.filter(([key, value]) => keep(value, key));
  return kept.length === entries.length ? map : Object.fromEntries(kept);
}

/** The map itself when every value stays what it is. */
export function mapValues<T>(map: Keyed<T>, change: (value: T) => T): Keyed<T> {
  const entries = Object.entries(map).map(([key, value]) => [key, change(value)] as const);
  return entries.every(([key, value]) => value === map[key]) ? map : Object.fromEntries(entries);
}

/** The map itself when it has none of the keys. */
export function omitKeys<T>(map: Keyed<T>, keys: readonly string[]): Keyed<T> {
  if (!keys.some((key) => key in map)) return map;
  const rest = { ...map };
  for (const key of keys) delete rest[key];
  return rest;
}

export function findMatchingIdInIterable<T extends { readonly _id?: string }>({
  iterable,
  id,
}: {
  iterable: Collection<T>;
  id: Maybe<string>;
}): T | undefined {
  return id ? toList(iterable).find((element) => element._id === id) : undefined;
}

export function getNbrOfListStringInSet({
  list,
  set,
}: {
  list: Maybe<readonly string[]>;
  set: Maybe<ReadonlySet<string>>;
}): number {
  return list?.filter((entry) => set?.has(entry)).length ?? 0;
}

export function matchIdListInIndexedObject({
  indexedObject,
  idList,
}: {
  indexedObject: Maybe<Keyed<unknown>>;
  idList: Maybe<readonly Maybe<string>[]>;
}): boolean {
  return idList?.some((id) => id && indexedObject?.[id]) ?? false;
}

/** A copy with the entry in the place of the one that it replaces, or else at the end. */
export function upsert<T>(list: Maybe<readonly T[]>, entry: T, isReplaced: (existing: T) => boolean): T[] {
  const copy = [...(list ?? [])];
  const index = copy.findIndex(isReplaced);
  copy[index === -1 ? copy.length : index] = entry;
  return copy;
}

/** The list without its empty entries. */
export function compact<T>(list: Maybe<readonly T[]>): NonNullable<T>[] {
  return list?.filter((entry): entry is NonNullable<T> => Boolean(entry)) ?? [];
}

/** A shuffle that one seed always repeats. Without a seed the order stays. */
export const sortListRandomSeed = memo(<T>(list: Maybe<readonly T[]>, seed: Maybe<number>): readonly T[] => {
  let state = seed ?? 0;
  return toList(list)
    .map((element) => {
      state = 10000 * Math.sin(state);
      return { element, rank: state - Math.floor(state) };
    })
    .sort((a, b) => a.rank - b.rank)
    .map(({ element }) => element);
});

function isList<T>(collection: readonly T[] | Keyed<T>): collection is readonly T[] {
  return Array.isArray(collection);
}
