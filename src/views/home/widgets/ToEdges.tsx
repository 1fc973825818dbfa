import type { ReactNode } from 'react';
import { View, type ViewStyle } from 'react-native';
import { isLargeScreen } from '#/models/app-context/screenSelectors';
import { useAppSelector } from '#/store/hooks';
import { WIDGET_SIDE_PADDING } from './widgetProps';

/** Lets a row of cards run through what is kept free beside widgets. The row pads its content by the same amount. */
export function ToEdges({ children }: { children: (content: ViewStyle) => ReactNode }) {
  const side = WIDGET_SIDE_PADDING[useAppSelector(isLargeScreen) ? 'large' : 'small'];
  return <View style={{ marginHorizontal: -side }}>{children({ paddingHorizontal: side })}</View>;
}
