/** How often a player reports its position, in milliseconds like every time here. */
export const TIME_PER_TICK = 200;

/** How far the buttons for back and forward go. */
export const SKIP_TIME = 10_000;

export const WIDE_RATIO = 16 / 9;
