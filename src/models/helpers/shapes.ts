/** Checks for the `accepts` of a request. They test what a reducer relies on, not every field. */
export type Shape = (value: unknown) => boolean;

export const isRecord = (value: unknown): value is Readonly<Record<string, unknown>> =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

export const isText = (value: unknown): value is string => typeof value === 'string';

export const recordWith = (fields: Readonly<Record<string, Shape>>): Shape => {
  const checks = Object.entries(fields);
  return (value) => isRecord(value) && checks.every(([name, check]) => check(value[name]));
};

export const listOf =
  (item: Shape): Shape =>
  (value) =>
    Array.isArray(value) && value.every(item);

export const optional =
  (shape: Shape): Shape =>
  (value) =>
    value === undefined || value === null || shape(value);

export const hasId: Shape = (value) => isRecord(value) && isText(value._id);

/** The platform's usual list: `{ results: [{ _id }, …] }`. */
export const resultsWithIds = recordWith({ results: listOf(hasId) });

/** Values under any keys, such as ids. */
export const recordOf =
  (item: Shape): Shape =>
  (value) =>
    isRecord(value) && Object.values(value).every(item);
