/** Lets sound go on behind a locked screen. Its playback service is part of the native project (`app.config.js`). */
export declare function initTrackPlayer(): Promise<void>;
