import {
  addOrientationChangeListener,
  getOrientationAsync,
  lockAsync,
  Orientation,
  OrientationLock,
  unlockAsync,
} from 'expo-screen-orientation';
import { Appearance } from 'react-native';
import { enableFreeze, enableScreens } from 'react-native-screens';
import type { ScreenService } from './screen';

export const screen = {
  // Layout animations need no opt-in any more: Android has them on since the new architecture.
  prepare() {
    enableScreens(true);
    // Screens freeze by suspending for ever, and React 19.2 retries two such screens in turn without end.
    // Covered screens rest through `PausedWhileCovered` instead.
    enableFreeze(false);
    // The app has no dark look, and Android would give its dialogs and text fields one.
    Appearance.setColorScheme('light');
  },
  lockToPortrait() {
    // A tablet in split view refuses, and then simply turns.
    lockAsync(OrientationLock.PORTRAIT_UP).catch(() => {});
  },
  lockToLandscape() {
    lockAsync(OrientationLock.LANDSCAPE).catch(() => {});
  },
  unlockOrientation() {
    unlockAsync().catch(() => {});
  },
  getOrientation: () =>
    getOrientationAsync().then(
      (orientation) => NAMES[orientation],
      () => 'UNKNOWN' as const,
    ),
  onOrientationChange(listener) {
    const subscription = addOrientationChangeListener((change) => listener(NAMES[change.orientationInfo.orientation]));
    return () => subscription.remove();
  },
} satisfies ScreenService;

const NAMES = {
  [Orientation.UNKNOWN]: 'UNKNOWN',
  [Orientation.PORTRAIT_UP]: 'PORTRAIT',
  [Orientation.PORTRAIT_DOWN]: 'PORTRAIT-UPSIDEDOWN',
  [Orientation.LANDSCAPE_LEFT]: 'LANDSCAPE',
  [Orientation.LANDSCAPE_RIGHT]: 'LANDSCAPE',
} as const;
