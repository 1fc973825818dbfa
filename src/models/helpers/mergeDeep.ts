export type DeepPartial<T> = T extends readonly unknown[]
  ? T
  : T extends object
    ? { readonly [Key in keyof T]?: DeepPartial<T[Key]> }
    : T;

/**
 * Lays `incoming` over `stored`. Records are merged key by key; a list, like `null` or any plain
 * value, replaces what was there; `undefined` says nothing.
 *
 * Whatever ends up equal to what was stored keeps its identity, lists and the whole included, so an
 * answer that brings nothing new wakes no selector.
 */
export function mergeDeep<T extends object>(stored: T, incoming: NoInfer<DeepPartial<T>> | undefined): T;
export function mergeDeep<T>(stored: T | undefined, incoming: T): T;
export function mergeDeep(stored: unknown, incoming: unknown): unknown {
  if (incoming === undefined || incoming === stored) return stored;
  if (!isMap(stored) || !isMap(incoming)) return isDeepEqual(stored, incoming) ? stored : incoming;

  let merged: Record<string, unknown> | undefined;
  for (const key of Object.keys(incoming)) {
    if (key === '__proto__') continue;
    const value = mergeDeep(stored[key], incoming[key]);
    if (value !== stored[key]) {
      merged ??= { ...stored };
      merged[key] = value;
    }
  }
  return merged ?? stored;
}

/** Equality of plain data: records, lists and primitive values. */
export function isDeepEqual(a: unknown, b: unknown): boolean {
  if (a === b) return true;
  if (Array.isArray(a)) {
    return Array.isArray(b) && a.length === b.length && a.every((item, index) => isDeepEqual(item, b[index]));
  }
  if (!isMap(a) || !isMap(b)) return false;
  const keys = Object.keys(a);
  return keys.length === Object.keys(b).length && keys.every((key) => key in b && isDeepEqual(a[key], b[key]));
}

/** True for a record, false for a list, `null` and every primitive value. */
export function isMap(value: unknown): value is Readonly<Record<string, unknown>> {
  return typeof value === 'object' && value !== null && !Array.isArray(value);
}
