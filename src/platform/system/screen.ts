export type ScreenOrientation = 'PORTRAIT' | 'PORTRAIT-UPSIDEDOWN' | 'LANDSCAPE' | 'UNKNOWN';

export type ScreenService = {
  /** Switches on what the navigators and lists expect of the device's views. */
  prepare(): void;
  lockToPortrait(): void;
  lockToLandscape(): void;
  unlockOrientation(): void;
  getOrientation(): Promise<ScreenOrientation>;
};

export declare const screen: ScreenService;
