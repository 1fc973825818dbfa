/** A browser keeps playing in a hidden tab by itself. */
export const initTrackPlayer = () => Promise.resolve();
