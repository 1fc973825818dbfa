import { Portal, PortalHost, usePortal } from '@gorhom/portal';
import type { ComponentProps } from 'react';
import { OverlayBoundary } from '../failures/OverlayBoundary';

export const PORTAL_TYPES = { LOGGED: 'logged' } as const;

/** Draws its children above the signed-in screens, and below the app's overlays and toasts. */
export function LoggedPortal({
  name = 'logged-portal',
  children,
  ...props
}: Omit<ComponentProps<typeof Portal>, 'hostName'>) {
  return (
    <Portal name={name} {...props} hostName={PORTAL_TYPES.LOGGED}>
      <OverlayBoundary>{children}</OverlayBoundary>
    </Portal>
  );
}

export function LoggedPortalHost() {
  return <PortalHost name={PORTAL_TYPES.LOGGED} />;
}

export function useLoggedPortal() {
  return usePortal(PORTAL_TYPES.LOGGED);
}
