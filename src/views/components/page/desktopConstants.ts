/** The outer margin of desktop content. */
export const DESKTOP_CONTAINER_PADDING = 30;
export const DESKTOP_CONTAINER_RADIUS = 5;
/** The shadow level of desktop cards, and the side margin that leaves room for that shadow. */
export const DESKTOP_CONTAINER_ELEVATION = 2;

export const DESKTOP_CONTAINER_WIDTH = 830;
export const DESKTOP_CONTAINER_WIDTH_TIPS_QUESTION = 930;
export const DESKTOP_SMALL_CONTAINER_WIDTH = 600;

export const DESKTOP_SIDEBAR_WIDTH = 340;
export const DESKTOP_SIDEBAR_PADDING = 5;
export const DESKTOP_SIDEBAR_PADDINGS = DESKTOP_SIDEBAR_PADDING;
export const DESKTOP_SIDEBAR_TOTAL_WIDTH = DESKTOP_SIDEBAR_WIDTH + 2 * DESKTOP_SIDEBAR_PADDING;
