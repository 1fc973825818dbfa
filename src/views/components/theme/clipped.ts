import { Platform, type ViewStyle } from 'react-native';

/**
 * For a box whose content slides in from outside it. With `overflow: 'hidden'` a browser still scrolls the box to a
 * control that takes the focus on its way in, and leaves it there.
 */
export const clipped: ViewStyle = Platform.select({
  web: { overflow: 'clip' as ViewStyle['overflow'] },
  default: { overflow: 'hidden' },
});
