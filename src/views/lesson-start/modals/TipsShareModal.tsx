import type { PortalProps } from '#/models/portals/portalProps';
import { PlaceholderModal } from '#/views/components/modals/PlaceholderModal';

export function TipsShareModal({ onClose }: PortalProps['tips-share-modal']) {
  return <PlaceholderModal feature="Sharing a tip" onClose={onClose} />;
}
