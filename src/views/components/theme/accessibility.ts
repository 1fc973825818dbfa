/** Widens the touch area of a small control. */
export const hitslop = { top: 12, bottom: 12, left: 12, right: 12 } as const;

/** The least height of a touch target. */
export const ACCESSIBILITY_VALID_HEIGHT = 48;

export const MAIN_COLOR_LUMINANCE = 0.1;
export const TEXT_COLOR_LUMINANCE = 0.9;

/** The least contrast ratio of default colours. */
export const MIN_VALID_DEFAULT_COLOR_VALUE = 3;

/** The least contrast ratio of a text over its background. */
export const MIN_VALID_CONTRAST_VALUE = 4.5;

/** For a filled control: the browser's dark focus ring is lost where it touches a dark colour. */
export const focusRingApart = { outlineOffset: 3 } as const;
