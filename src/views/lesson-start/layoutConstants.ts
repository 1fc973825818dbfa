export const LARGE_CONTENT_WIDTH = 570;
export const LARGE_CONTENT_PADDING_RIGHT = 15;
/** Kept free at the right of the content, for the side card. */
export const LARGE_CONTENT_MARGIN_RIGHT = 295;
export const LARGE_CONTENT_VERTICAL_PADDING = 50;
export const LARGE_FULL_WIDTH = LARGE_CONTENT_WIDTH + LARGE_CONTENT_PADDING_RIGHT + LARGE_CONTENT_MARGIN_RIGHT;
export const LARGE_SESSION_FULL_WIDTH = 928;
export const LARGE_SIDE_BAR_WIDTH = 250;
export const LARGE_SESSIONS_SIDE_BAR_WIDTH = 298;

/** The widest that the small layout's column gets. From this width on, that layout is a tablet's. */
export const MOBILE_COLUMN_WIDTH = 630;
export const MOBILE_COLUMN_PADDING = 15;
