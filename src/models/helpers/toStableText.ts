import { isMap } from './mergeDeep';

/** The same text for equal plain data, whatever the order of its fields. */
export const toStableText = (value: unknown) => String(JSON.stringify(value, sortFields));

const sortFields = (_name: string, value: unknown) =>
  isMap(value) ? Object.fromEntries(Object.entries(value).sort(([a], [b]) => (a < b ? -1 : 1))) : value;
