import type { Id } from '#/models/types';

/** An address that names the organisation, so that a copied link opens the right one. */
export const withOwnerId = (pathAndQuery: string, ownerId: Id | undefined) =>
  withParams(pathAndQuery, { userId: ownerId });

/** The very same address where it has them all. */
export function withParams(pathAndQuery: string, params: Readonly<Record<string, string | undefined>>) {
  const [, path = '', search = ''] = /^([^?]*)\??(.*)$/.exec(pathAndQuery) ?? [];
  const query = new URLSearchParams(search);
  const missing = Object.entries(params).flatMap(([name, value]) =>
    value && query.get(name) !== value ? [[name, value] as const] : [],
  );
  if (missing.length === 0) return pathAndQuery;
  for (const [name, value] of missing) query.set(name, value);
  query.sort();
  return `${path}?${query}`;
}
