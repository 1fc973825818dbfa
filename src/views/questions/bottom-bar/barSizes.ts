/** The coloured bar. */
export const BAR_HEIGHT = 60;

/** What a view that scrolls under the bar keeps free at its end. */
export const BAND_HEIGHT = 80;
