import type { PortalProps } from '#/models/portals/portalProps';
import { PlaceholderModal } from '#/views/components/modals/PlaceholderModal';

export function ManagerGroupsModal({ onClose }: PortalProps['manager-groups-modal']) {
  return <PlaceholderModal feature="Managed groups" onClose={onClose} />;
}
