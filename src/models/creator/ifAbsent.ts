/** Replaces a missing key only. Unlike `??`, it keeps a `null` that the server has stored. */
export const ifAbsent = <Value, Fallback>(value: Value | undefined, fallback: Fallback) =>
  value === undefined ? fallback : value;
