import { getLinkKind } from '#/models/links/getLinkKind';
import type { OpenPopup } from './openPopup';

export const openPopup = ((url) => {
  // Opened empty and cut loose: with `noopener` we could neither tell a refusal, nor close it.
  const popup = getLinkKind(url) === 'web' && window.open('', 'kelvora-pop', 'height=1024,width=1024');
  if (!popup) return undefined;
  popup.opener = null;
  popup.location.replace(url);
  return () => popup.close();
}) satisfies OpenPopup;
