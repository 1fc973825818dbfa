import type { ReactNode } from 'react';

/** Compulsory introduction tracks aren't available yet: everybody reaches the home. */
export function IntroductionTrackGate({ children }: { children: ReactNode }) {
  return children;
}
