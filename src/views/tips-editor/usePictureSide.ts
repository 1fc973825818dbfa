import { getWindowDimensions } from '#/models/app-context/screenSelectors';
import { useAppSelector } from '#/store/hooks';

/** Of the square picture above a strip: as wide as the window, unless that would push the strip out of sight. */
export function usePictureSide() {
  const { width, height } = useAppSelector(getWindowDimensions);
  return Math.min(width, Math.max(0.6 * height, 280));
}
