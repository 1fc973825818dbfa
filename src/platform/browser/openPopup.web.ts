import { getLinkKind } from '#/models/links/getLinkKind';
import type { OpenPopup } from './openPopup';

export const openPopup = ((url) => {
  // Opened empty and cut loose: with `noopener` we could not tell a refusal.
  const popup = getLinkKind(url) === 'web' && window.open('', 'kelvora-pop', 'height=1024,width=1024');
  if (!popup) return false;
  popup.opener = null;
  popup.location.replace(url);
  return true;
}) satisfies OpenPopup;
