import { lockAsync, OrientationLock, unlockAsync } from 'expo-screen-orientation';
import { enableFreeze, enableScreens } from 'react-native-screens';
import type { ScreenService } from './screen';

export const screen = {
  // Layout animations need no opt-in any more: Android has them on since the new architecture.
  prepare() {
    enableScreens(true);
    enableFreeze(true);
  },
  lockToPortrait() {
    // A tablet in split view refuses, and then simply turns.
    lockAsync(OrientationLock.PORTRAIT_UP).catch(() => {});
  },
  unlockOrientation() {
    unlockAsync().catch(() => {});
  },
} satisfies ScreenService;
