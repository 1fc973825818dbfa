import type { Id } from '#/models/types';

export type LinkTarget =
  | { readonly kind: 'lesson' | 'tips'; readonly id: Id }
  | { readonly kind: 'user'; readonly id?: Id }
  | { readonly kind: 'mail' | 'phone' | 'web'; readonly address: string };

/** Where a link leads. Anybody can write one, so it leads nowhere unless it is of a kind named here. */
export function getLinkTarget(href: string): LinkTarget | undefined {
  const [kind, id] = href.split('-');
  if (kind === 'user') return { kind, id };
  if ((kind === 'lesson' || kind === 'tips') && id) return { kind, id };
  if (/^mailto:/i.test(href)) return { kind: 'mail', address: href.replace(/^mailto:|\?.*/gi, '') };
  if (/^tel:/i.test(href)) return { kind: 'phone', address: href };
  if (/^https?:\/\//i.test(href)) return { kind: 'web', address: href };
  return undefined;
}
