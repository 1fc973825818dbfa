import { PORTALS, type PortalEntry } from '#/models/portals/portals';
import { MergeAccountReconnectModal } from '../auth/merge/MergeAccountReconnectModal';
import { SsoLoginModal } from '../auth/sso/SsoLoginModal';

/** The modals that can show before the signed-in code has come; null for every other kind. */
export function drawLoginPortal(portal: PortalEntry) {
  switch (portal.type) {
    case PORTALS.MERGE_ACCOUNT_RECONNECT:
      return <MergeAccountReconnectModal {...portal.props} />;
    case PORTALS.SSO_LOGIN:
      return <SsoLoginModal />;
    default:
      return null;
  }
}
