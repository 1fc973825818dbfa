import type { PortalProps } from '#/models/portals/portalProps';
import { PlaceholderModal } from '#/views/components/modals/PlaceholderModal';

export function TeamUserFieldsModal({ onClose }: PortalProps['team-user-fields-modal']) {
  return <PlaceholderModal feature="A team member's details" onClose={onClose} />;
}
