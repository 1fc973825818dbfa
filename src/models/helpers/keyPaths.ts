import { isMap } from './mergeDeep';

/** The way to a nested value: field names, and positions in lists. */
export type KeyPath = readonly (string | number)[];

export function getIn(source: unknown, path: KeyPath): unknown {
  return path.reduce(getChild, source);
}

/** A copy with `value` at the path. What is missing on the way is made: a list before a position, else a record. */
export function setIn<T>(source: T, path: KeyPath, value: unknown): T;
export function setIn(source: unknown, [key, ...rest]: KeyPath, value: unknown): unknown {
  if (key === undefined) return value;
  const current = getChild(source, key);
  const child = setIn(current, rest, value);
  if (child === current) return source;

  if (typeof key === 'number' && !isMap(source)) {
    const list = Array.isArray(source) ? [...source] : [];
    list[key] = child;
    return list;
  }
  return { ...(isMap(source) ? source : undefined), [key]: child };
}

function getChild(parent: unknown, key: string | number): unknown {
  if (Array.isArray(parent)) return parent[Number(key)];
  return isMap(parent) ? parent[key] : undefined;
}
