import { PORTALS } from '#/models/portals/portals';
import { hidePortal } from '#/services/portals/actions';
import { useAppDispatch } from '#/store/hooks';
import { PlaceholderModal } from '#/views/components/modals/PlaceholderModal';

export function SsoLoginModal() {
  const dispatch = useAppDispatch();
  return <PlaceholderModal feature="Single sign-on" onClose={() => dispatch(hidePortal(PORTALS.SSO_LOGIN))} />;
}
