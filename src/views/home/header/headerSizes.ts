import { isDesktop } from '#/models/app-context/screenSelectors';
import { canShowHomeHeaderTabs } from '#/models/home/homeSelectors';
import type { RootState } from '#/store/types';
import { DESKTOP_CONTAINER_PADDING } from '#/views/components/page/desktopConstants';

/** Of the small header's top bar, and of its row of tabs. */
export const BAR_HEIGHT = 40;

export const getSmallHeaderHeight = (state: RootState) => (canShowHomeHeaderTabs(state) ? 2 * BAR_HEIGHT : 50);

/** What a scene keeps free above its content: the small header lies over it. */
export const getSceneTopPadding = (state: RootState) =>
  isDesktop(state) ? DESKTOP_CONTAINER_PADDING : getSmallHeaderHeight(state);
