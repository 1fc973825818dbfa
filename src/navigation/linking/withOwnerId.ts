import type { Id } from '#/models/types';

/** An address that names the organisation, so that a copied link opens the right one. */
export function withOwnerId(pathAndQuery: string, ownerId: Id | undefined) {
  const [, path = '', search = ''] = /^([^?]*)\??(.*)$/.exec(pathAndQuery) ?? [];
  const query = new URLSearchParams(search);
  if (!ownerId || query.get('userId') === ownerId) return pathAndQuery;
  query.set('userId', ownerId);
  query.sort();
  return `${path}?${query}`;
}
