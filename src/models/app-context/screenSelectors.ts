/*
 * Classes the window size held in the store, by handing it to the tests of `screenClasses.ts`. The
 * size passes through `getFrozenOrWindowDimensions`, so as long as a frozen size is set, later
 * changes of the window alter neither the width nor the class.
 */
import type { RootState } from '#/store/types';
import { largeScreen, lowScreen, smallScreen, TABLETTE_MAX_WIDTH } from './screenClasses';

export const getWindowDimensions = (state: RootState) => state.appContextNatif.windowDimensions;

export const getFrozenDimension = (state: RootState) => state.appContextNatif.frozenDimensions;

/** The size to lay out for: while a player in full screen turns the window, the one from before. */
export const getFrozenOrWindowDimensions = (state: RootState) =>
  getFrozenDimension(state) ?? getWindowDimensions(state);

export const getScreenWidth = (state: RootState) => getFrozenOrWindowDimensions(state).width;

export const isLargeScreen = (state: RootState) => largeScreen(getFrozenOrWindowDimensions(state));
export const isSmallScreen = (state: RootState) => smallScreen(getFrozenOrWindowDimensions(state));
export const isLowScreen = (state: RootState) => lowScreen(getFrozenOrWindowDimensions(state));
/**
 * A large window is either a tablet or a desktop: 1060 wide is the first, 1061 the second. A
 * window that is not large, such as 751 by 500, is neither.
 */
export const isTabletteMode = (state: RootState) => isLargeScreen(state) && getScreenWidth(state) <= TABLETTE_MAX_WIDTH;
export const isDesktop = (state: RootState) => isLargeScreen(state) && !isTabletteMode(state);

export const getFullScreenOpen = (state: RootState) => Boolean(state.appContextNatif.fullScreenOpen);
