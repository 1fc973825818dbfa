import type { ReactNode } from 'react';
import type { ViewStyle } from 'react-native';

/** A banner over the signed-in app. They show one at a time, the oldest first. */
export type IPopupNotification = {
  readonly id?: string | number;
  readonly title?: string;
  readonly text?: string;
  readonly level?: 'success' | 'error' | 'info' | 'warning' | 'bad';
  readonly backgroundColor?: string;
  readonly textColor?: string;
  readonly style?: ViewStyle;
  /** In ms. Without one, the banner stays until it is closed. */
  readonly duration?: number;
  readonly children?: ReactNode;
};
