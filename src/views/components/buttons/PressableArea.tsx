import { TouchableOpacity, type TouchableOpacityProps } from 'react-native';

/**
 * A card that holds buttons and can be pressed itself. A button may not contain another, so this one is there for
 * fingers and the mouse only: give the keyboard and screen readers a button inside it that does the same.
 */
export function PressableArea(props: TouchableOpacityProps) {
  return <TouchableOpacity activeOpacity={0.8} accessible={false} focusable={false} {...props} />;
}
