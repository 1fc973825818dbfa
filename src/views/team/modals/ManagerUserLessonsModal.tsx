import type { PortalProps } from '#/models/portals/portalProps';
import { PlaceholderModal } from '#/views/components/modals/PlaceholderModal';

export function ManagerUserLessonsModal({ onClose }: PortalProps['manager-user-lessons-modal']) {
  return <PlaceholderModal feature="A team member's capsules" onClose={onClose} />;
}
