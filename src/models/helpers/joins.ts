import { isDeepEqual, isMap } from './mergeDeep';
import { toStableText } from './toStableText';

/**
 * Makes one of two copies of the same thing. A join that is built from the rules below gives the same result in either
 * order, in any grouping, and however often a copy comes back. When the second adds nothing, it is the first itself.
 */
export type Join<T> = (a: T, b: T) => T;

/** For what only grows, and for what never changes. */
export const greater = <T>(a: T, b: T): T => (compare(a, b) < 0 ? b : a);

export const lesser = <T>(a: T, b: T): T => (compare(a, b) < 0 ? a : b);

/** The copy with the greater rank, whole. `otherwise` joins two of the same rank. */
export const joinByRank =
  <T>(getRank: (copy: T) => unknown, otherwise: Join<T>): Join<T> =>
  (a, b) => {
    const order = compare(getRank(a), getRank(b));
    if (order === 0) return otherwise(a, b);
    return order < 0 ? b : a;
  };

/** Joins field by field. What only one copy has stays; a field without a rule of its own is the greater one. */
export const joinFields =
  <T extends object>(rules: { readonly [Field in keyof T]?: Join<NonNullable<T[Field]>> } = {}): Join<T> =>
  (a, b) => {
    let joined = a;
    for (const field of Object.keys(b) as (keyof T)[]) {
      const join: Join<NonNullable<T[typeof field]>> = rules[field] ?? greater;
      const value = joinOptional(a[field], b[field], join);
      if (value !== a[field]) joined = { ...joined, [field]: value };
    }
    return joined;
  };

/** Joins the entries that have one key, and orders the result by `getTime`, then by key. */
export const joinLists =
  <T>(
    getKey: (entry: T, index: number, list: readonly T[]) => string,
    join: Join<T>,
    getTime: (entry: T) => number | undefined = () => 0,
  ): Join<readonly T[]> =>
  (a, b) => {
    if (isDeepEqual(a, b)) return a;
    const joined = new Map<string, T>();
    for (const list of [a, b]) {
      list.forEach((entry, index) => {
        const key = getKey(entry, index, list);
        const known = joined.get(key);
        joined.set(key, known === undefined ? entry : join(known, entry));
      });
    }
    const ordered = [...joined]
      .sort(([keyA, entryA], [keyB, entryB]) => compare(getTime(entryA), getTime(entryB)) || compare(keyA, keyB))
      .map(([, entry]) => entry);
    return ordered.length === a.length && ordered.every((entry, index) => entry === a[index]) ? a : ordered;
  };

/** Whether a copy already has what it was joined to become. The entries of its lists may stand in another order. */
export const hasFieldsOf = <T extends object>(copy: T, joined: T, fields: readonly (keyof T)[]) =>
  fields.every((field) => {
    if (copy[field] === joined[field]) return true;
    const [own, whole] = [toComparable(copy[field]), toComparable(joined[field])];
    if (!Array.isArray(own) || !Array.isArray(whole)) return isDeepEqual(own, whole);
    return whole.length <= own.length && whole.every((entry) => own.some((known) => isDeepEqual(known, entry)));
  });

/** A server may leave out what is empty, or call it `null`, and gives the entries of lists ids of its own. */
export function toComparable(value: unknown): unknown {
  if (Array.isArray(value)) return value.length > 0 ? value.map(toComparable) : undefined;
  if (!isMap(value)) return value ?? undefined;
  const parts = Object.entries(value).map(([field, part]) => [field, toComparable(part)]);
  return Object.fromEntries(parts.filter(([field, part]) => field !== '_id' && part !== undefined));
}

function joinOptional<T>(a: T, b: T, join: Join<NonNullable<T>>): T {
  if (a === undefined || a === null) return b === undefined ? a : b;
  return b === undefined || b === null ? a : join(a, b);
}

/** An order of all plain data. Nothing comes before something, and a short list before a long one. */
function compare(a: unknown, b: unknown): number {
  if (a === b) return 0;
  if (a === undefined || a === null || b === undefined || b === null) return Number(a != null) - Number(b != null);
  if (typeof a !== typeof b) return typeof a < typeof b ? -1 : 1;
  if (typeof a !== 'object') return a < b ? -1 : 1;

  const [textA, textB] = [toStableText(a), toStableText(b)];
  if (textA === textB) return 0;
  return textA.length - textB.length || (textA < textB ? -1 : 1);
}
