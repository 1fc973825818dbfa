import { getLinkKind, type LinkKind } from '#/models/links/getLinkKind';
import type { Id } from '#/models/types';

export type LinkTarget =
  | { readonly kind: 'lesson' | 'tips'; readonly id: Id }
  | { readonly kind: 'user'; readonly id?: Id }
  | { readonly kind: LinkKind; readonly address: string };

/** Where a link leads. Anybody can write one, so it leads nowhere unless it is of a kind named here. */
export function getLinkTarget(href: string): LinkTarget | undefined {
  const [kind, id] = href.split('-');
  if (kind === 'user') return { kind, id };
  if ((kind === 'lesson' || kind === 'tips') && id) return { kind, id };
  // Comments link an address as it was typed.
  if (/^www\./i.test(href)) return { kind: 'web', address: `https://${href}` };
  const linkKind = getLinkKind(href);
  return linkKind && { kind: linkKind, address: linkKind === 'mail' ? href.replace(/^mailto:|\?.*/gi, '') : href };
}
