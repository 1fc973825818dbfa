import type { PortalProps } from '#/models/portals/portalProps';
import { PlaceholderModal } from '#/views/components/modals/PlaceholderModal';

export function AppMemberSelectionWithProps({ onClose }: PortalProps['app-member-selection']) {
  return <PlaceholderModal feature="Choice of organisation" onClose={onClose} />;
}
