import { largeScreen, smallScreen, type WindowMetrics } from '#/core/app-context/screenClasses';
import { getFrozenOrWindowDimensions } from '#/core/app-context/screenSelectors';
import { useAppSelector } from '#/core/store/hooks';

/** Of the given room, else of the window. */
export function useScreenClass(dimensions?: WindowMetrics) {
  const window = useAppSelector(getFrozenOrWindowDimensions);
  return { isSmall: smallScreen(dimensions ?? window), isLarge: largeScreen(dimensions ?? window) };
}
