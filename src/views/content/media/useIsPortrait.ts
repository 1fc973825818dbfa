import { useEffect, useState } from 'react';
import { screen } from '#/platform/system/screen';
import { isPortraitOrientation } from './orientation';

/** How the device is held. True until it has answered, and in a browser. */
export function useIsPortrait() {
  const [isPortrait, setIsPortrait] = useState(true);
  useEffect(() => {
    screen.getOrientation().then((orientation) => setIsPortrait(isPortraitOrientation(orientation)));
    return screen.onOrientationChange((orientation) => setIsPortrait(isPortraitOrientation(orientation)));
  }, []);
  return isPortrait;
}
