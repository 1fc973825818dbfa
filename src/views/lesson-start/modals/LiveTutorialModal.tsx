import type { PortalProps } from '#/models/portals/portalProps';
import { PlaceholderModal } from '#/views/components/modals/PlaceholderModal';

export function LiveTutorialModal({ onClose }: PortalProps['live-tutorial-modal']) {
  return <PlaceholderModal feature="Live tutorial" onClose={onClose} />;
}
