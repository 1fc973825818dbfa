import type { GestureResponderEvent, ViewStyle } from 'react-native';

export type OnPress = (event: GestureResponderEvent) => void;

export type ShownPress = {
  readonly press: OnPress | undefined;
  /** To be worn from the press until it has been handled. */
  readonly heldStyle?: ViewStyle;
};

/** A device draws the press on another thread than the one that handles it, so nothing has to wait. */
export const useShownPress = (onPress: OnPress | undefined, _opacity: number): ShownPress => ({ press: onPress });
