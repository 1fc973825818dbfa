import type { PortalProps } from '#/models/portals/portalProps';
import { PORTALS } from '#/models/portals/portals';
import { hidePortal } from '#/services/portals/actions';
import { useAppDispatch } from '#/store/hooks';
import { PlaceholderModal } from '#/views/components/modals/PlaceholderModal';

export function AddToPlaylistModal(_props: PortalProps['add-to-playlist']) {
  const dispatch = useAppDispatch();
  return <PlaceholderModal feature="Playlists" onClose={() => dispatch(hidePortal(PORTALS.ADD_TO_PLAYLIST))} />;
}
