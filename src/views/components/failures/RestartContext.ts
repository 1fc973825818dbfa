import { createContext } from 'react';

/** Draws the whole app anew, without the server's copies: the last resort when nothing else leads on. */
export const RestartContext = createContext<(() => void) | undefined>(undefined);
