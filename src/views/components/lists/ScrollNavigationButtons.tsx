import type { ReactNode, RefObject } from 'react';
import type { FlatList, StyleProp, ViewStyle } from 'react-native';

export type ListHandle = Pick<FlatList, 'scrollToOffset' | 'scrollToIndex' | 'scrollToEnd' | 'getScrollableNode'>;

export type ScrollNavigationButtonsProps = {
  /** The horizontal list among the children. */
  childRef: RefObject<ListHandle | null>;
  buttonsStyle?: StyleProp<ViewStyle>;
  children: ReactNode;
};

/** Gives a mouse buttons to page through a horizontal list. A finger needs none. */
export function ScrollNavigationButtons({ children }: ScrollNavigationButtonsProps) {
  return children;
}
