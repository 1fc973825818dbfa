import { createContext, type ReactNode } from 'react';
import type * as OtherLogins from './otherLogins';

/** Draws a screen of `otherLogins.ts` once it has been downloaded. The login's own script must never import one. */
export const OtherLoginsContext = createContext<(draw: (screens: typeof OtherLogins) => ReactNode) => ReactNode>(
  () => null,
);
