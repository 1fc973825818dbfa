import type { ScreenService } from './screen';

/** A page has no native screens, and may not lock the orientation unless it fills the screen. */
export const screen = {
  prepare() {
    // A finger that turns a page or a card to the right must not also take the browser back.
    if (navigator.maxTouchPoints > 0) {
      for (const { style } of [document.documentElement, document.body]) style.overscrollBehaviorX = 'none';
    }
  },
  lockToPortrait() {},
  lockToLandscape() {},
  unlockOrientation() {},
  getOrientation: async () => 'UNKNOWN' as const,
  onOrientationChange: () => () => {},
} satisfies ScreenService;
