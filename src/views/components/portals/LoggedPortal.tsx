import { Portal, PortalHost, usePortal } from '@gorhom/portal';
import type { ComponentProps } from 'react';
import { OverlayBoundary } from '../failures/OverlayBoundary';

export const PORTAL_TYPES = { LOGGED: 'logged' } as const;

type Props = Omit<ComponentProps<typeof Portal>, 'hostName'> & {
  /** Closes what has thrown: its opener would take it for open, and never open it again. */
  onFailure: () => void;
};

/** Draws its children above the signed-in screens, and below the app's overlays and toasts. */
export function LoggedPortal({ name = 'logged-portal', onFailure, children, ...props }: Props) {
  return (
    <Portal name={name} {...props} hostName={PORTAL_TYPES.LOGGED}>
      <OverlayBoundary onFailure={onFailure}>{children}</OverlayBoundary>
    </Portal>
  );
}

export function LoggedPortalHost() {
  return <PortalHost name={PORTAL_TYPES.LOGGED} />;
}

export function useLoggedPortal() {
  return usePortal(PORTAL_TYPES.LOGGED);
}
