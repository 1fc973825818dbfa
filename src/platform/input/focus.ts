import type { View } from 'react-native';

export type FocusService = {
  /** Has the keyboard and screen readers go on from a view that has just come to the front. */
  moveTo(view: View): void;
};

export declare const focus: FocusService;
