export type ScreenOrientation = 'PORTRAIT' | 'PORTRAIT-UPSIDEDOWN' | 'LANDSCAPE' | 'UNKNOWN';

export type ScreenService = {
  /** Switches on what the navigators and lists expect of the device's views. */
  prepare(): void;
  lockToPortrait(): void;
  lockToLandscape(): void;
  unlockOrientation(): void;
  /** A browser's is never known. */
  getOrientation(): Promise<ScreenOrientation>;
  /** The result stops listening. */
  onOrientationChange(listener: (orientation: ScreenOrientation) => void): () => void;
};

export declare const screen: ScreenService;
