import { useEffect } from 'react';
import { LayoutAnimation } from 'react-native';
import { allowRotation } from '#/models/app-context/screenClasses';
import { type ScreenOrientation, screen } from '#/platform/system/screen';
import { isMobile } from '#/views/components/theme/browserFlags';

export const isPortraitOrientation = (orientation?: ScreenOrientation) => !isMobile || orientation !== 'LANDSCAPE';

/** Turns a phone upright again. A tablet stays as it is held. */
export async function animatedLockToPortrait() {
  if (allowRotation()) return;
  const orientation = screen.getOrientation();
  // At once: the next page may want the screen unlocked before the answer is here.
  screen.lockToPortrait();
  if (!isPortraitOrientation(await orientation)) LayoutAnimation.easeInEaseOut();
}

/** Lets the screen turn while `isFree`. When the component goes, a phone is upright again. */
export function useFreeRotation(isFree = true) {
  useEffect(() => (isFree ? screen.unlockOrientation() : undefined), [isFree]);
  useEffect(() => restoreOrientation, []);
}

export function restoreOrientation() {
  if (!allowRotation()) screen.lockToPortrait();
}
