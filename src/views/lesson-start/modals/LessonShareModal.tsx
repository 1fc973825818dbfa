import type { PortalProps } from '#/models/portals/portalProps';
import { PlaceholderModal } from '#/views/components/modals/PlaceholderModal';

export function LessonShareModal({ onClose }: PortalProps['lesson-share-modal']) {
  return <PlaceholderModal feature="Sharing a capsule" onClose={onClose} />;
}
