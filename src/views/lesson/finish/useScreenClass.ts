/*
 * Tells whether a room counts as small or large, judged by its own dimensions if given and by the
 * window's otherwise.
 */
import { largeScreen, smallScreen, type WindowMetrics } from '#/models/app-context/screenClasses';
import { getFrozenOrWindowDimensions } from '#/models/app-context/screenSelectors';
import { useAppSelector } from '#/store/hooks';

/** Of the given room, else of the window. */
export function useScreenClass(dimensions?: WindowMetrics) {
  // Read even when `dimensions` is given, because a hook may not be called conditionally.
  const window = useAppSelector(getFrozenOrWindowDimensions);
  return { isSmall: smallScreen(dimensions ?? window), isLarge: largeScreen(dimensions ?? window) };
}
