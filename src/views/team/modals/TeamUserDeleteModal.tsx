import type { PortalProps } from '#/models/portals/portalProps';
import { PlaceholderModal } from '#/views/components/modals/PlaceholderModal';

export function TeamUserDeleteModal({ onClose }: PortalProps['team-user-delete-modal']) {
  return <PlaceholderModal feature="Removing a team member" onClose={onClose} />;
}
