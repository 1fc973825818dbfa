import type { PortalProps } from '#/models/portals/portalProps';
import { PlaceholderModal } from '#/views/components/modals/PlaceholderModal';

export function ScanModal({ onClose }: PortalProps['scan-modal']) {
  return <PlaceholderModal feature="Code scanner" onClose={onClose} />;
}
