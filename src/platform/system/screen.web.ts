import type { ScreenService } from './screen';

/** A page has no native screens, and may not lock the orientation unless it fills the screen. */
export const screen = {
  prepare() {},
  lockToPortrait() {},
  lockToLandscape() {},
  unlockOrientation() {},
  getOrientation: async () => 'UNKNOWN' as const,
  onOrientationChange: () => () => {},
} satisfies ScreenService;
