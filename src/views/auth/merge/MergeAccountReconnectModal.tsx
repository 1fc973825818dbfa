import type { PortalProps } from '#/models/portals/portalProps';
import { PORTALS } from '#/models/portals/portals';
import { hidePortal } from '#/services/portals/actions';
import { useAppDispatch } from '#/store/hooks';
import { PlaceholderModal } from '#/views/components/modals/PlaceholderModal';

export function MergeAccountReconnectModal(_props: PortalProps['merge-account-reconnect']) {
  const dispatch = useAppDispatch();
  return (
    <PlaceholderModal
      feature="Signing in after a merge"
      onClose={() => dispatch(hidePortal(PORTALS.MERGE_ACCOUNT_RECONNECT))}
    />
  );
}
