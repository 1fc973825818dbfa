import { createContext, type ReactNode, use } from 'react';

/** What the shell draws around every screen of a stack or of tabs: navigators know nothing of the kit. */
export const ScreenFrameContext = createContext((screen: ReactNode) => screen);

export const ScreenFrame = ({ children }: { children: ReactNode }) => use(ScreenFrameContext)(children);
