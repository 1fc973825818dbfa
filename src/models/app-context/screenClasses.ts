import { Dimensions, Platform, StatusBar } from 'react-native';
import { initialWindowMetrics } from 'react-native-safe-area-context';

export type WindowMetrics = { readonly width: number; readonly height: number };

/** The widest window that is laid out as a phone. */
export const MOBILE_MAX_WIDTH = 750;
/** The widest large window that is laid out as a tablet. */
export const TABLETTE_MAX_WIDTH = 1060;

export const headerHeight = 50;
export const statusBarHeight = StatusBar.currentHeight ?? 0;

/** The window as it is now. Screens read the store's size instead (`screenSelectors.ts`), to be told of changes. */
export function measureWindow(): WindowMetrics {
  const { width, height } = Dimensions.get('window');
  return { width, height };
}

const LOW_MAX_HEIGHT = 500;

export const largeScreen = ({ width, height } = measureWindow()) => width > MOBILE_MAX_WIDTH && height > LOW_MAX_HEIGHT;
/** A phone on its side, or a zoomed browser: what usually stands one below the other needs to stand side by side. */
export const lowScreen = ({ width, height } = measureWindow()) => height <= LOW_MAX_HEIGHT && width > height;
export const wideScreen = ({ width } = measureWindow()) => width > 1200;
export const smallScreen = ({ width } = measureWindow()) => width <= 360;

export const allowRotation = ({ width, height } = measureWindow()) => width > 700 && height > 700;
export const isPortrait = ({ width, height } = measureWindow()) => height >= width;
export const isLandscape = ({ width, height } = measureWindow()) => width >= height;

const MAX_CONTENT_WIDTH = 650;

/** The width of the main column. Whether it is narrowed depends on the current window, not on the size passed in. */
export function getMainContentWidth({ width, height } = measureWindow(), fullWidth = false) {
  const hasBarsOnItsSides = width > height && Platform.OS !== 'web';
  const usable = hasBarsOnItsSides ? width - (initialWindowMetrics?.insets.bottom ?? 0) - statusBarHeight + 20 : width;
  if (fullWidth) return usable;
  if (wideScreen()) return Math.min(MAX_CONTENT_WIDTH, usable / 2 - 20);
  if (largeScreen()) return Math.min(MAX_CONTENT_WIDTH, (usable * 2) / 3 - 20);
  return usable;
}
