import { useIsFocused } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { Inert } from '#/platform/input/Inert';
import { PausedWhileCovered } from './PausedWhileCovered';

/** For `screenLayout`: a visited tab stays mounted, beside the one that shows or under another screen. */
export function TabScene({ children }: { children: ReactNode }) {
  return (
    <Inert when={!useIsFocused()}>
      <PausedWhileCovered>{children}</PausedWhileCovered>
    </Inert>
  );
}
