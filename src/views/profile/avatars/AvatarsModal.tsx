import type { PortalProps } from '#/models/portals/portalProps';
import { PlaceholderModal } from '#/views/components/modals/PlaceholderModal';

export function AvatarsModal({ onClose }: PortalProps['avatars-modal']) {
  return <PlaceholderModal feature="Avatar levels" onClose={onClose} />;
}
