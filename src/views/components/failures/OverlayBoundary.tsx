import type { ReactNode } from 'react';
import { defaultErrorToast } from '#/services/toasts/toast';
import { ErrorBoundary } from '../ErrorBoundary';

/** Around what lies over a page: when it throws, it goes away, is reported, and a toast says so. */
export function OverlayBoundary({ children, onFailure }: { children: ReactNode; onFailure?: () => void }) {
  const handleFailure = () => {
    defaultErrorToast();
    onFailure?.();
  };
  return <ErrorBoundary onFailure={handleFailure}>{children}</ErrorBoundary>;
}
