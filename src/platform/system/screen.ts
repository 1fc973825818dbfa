export type ScreenService = {
  /** Switches on what the navigators and lists expect of the device's views. */
  prepare(): void;
  lockToPortrait(): void;
  unlockOrientation(): void;
};

export declare const screen: ScreenService;
