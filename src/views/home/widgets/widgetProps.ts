import type { StyleProp, ViewStyle } from 'react-native';
import type { Design } from '#/models/design/design';

export type WidgetProps = {
  design: Design;
  containerStyle: StyleProp<ViewStyle>;
  /** On a small screen that of the window: the widget may reach over the list's padding. */
  containerWidth: number;
};

/** What the list keeps free at each side of its widgets. */
export const WIDGET_SIDE_PADDING = { small: 16, large: 30 } as const;
