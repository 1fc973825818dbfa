import type { Call } from './api';

/** The rows that have changed after the call's `since`; all of them without one. */
export function changedSince<Row extends { lastUpdate?: string }>(
  rows: Iterable<Row>,
  { query }: Pick<Call<never>, 'query'>,
) {
  const since = query('since');
  return [...rows].filter(({ lastUpdate = '' }) => !since || lastUpdate > since);
}

/** For routes that end in "/:size/:page". Pages are counted from 1. */
export function pageOf<Row>(rows: Iterable<Row>, { param }: Pick<Call<never>, 'param'>) {
  const size = Number(param('size'));
  const start = (Number(param('page')) - 1) * size;
  return [...rows].slice(start, start + size);
}
