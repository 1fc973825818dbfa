import type { Ref } from 'react';
import {
  Platform,
  StyleSheet,
  TouchableOpacity,
  type TouchableOpacityProps,
  type View,
  type ViewStyle,
} from 'react-native';
import { useShownPress } from './useShownPress';

/** On a device `role` never reaches the view: `accessibilityRole` does, everywhere. */
export type TouchableProps = Omit<TouchableOpacityProps, 'role'> & {
  ref?: Ref<View>;
  /**
   * For a button that draws a new screen: the press shows before that work begins. Not for what a browser allows only
   * within the press itself (a new window, a file picker), nor for giving an answer, which must not wait.
   */
  showsPressFirst?: boolean;
};

const ACTIVE_OPACITY = 0.6;

/** The plainest button: it dims while pressed. Without a text inside, it needs an `aria-label`. */
export function Touchable({
  accessibilityRole = 'button',
  accessibilityState,
  showsPressFirst,
  ...props
}: TouchableProps) {
  const { press, heldStyle } = useShownPress(props.onPress, props.activeOpacity ?? ACTIVE_OPACITY);
  return (
    <TouchableOpacity
      activeOpacity={ACTIVE_OPACITY}
      accessibilityRole={accessibilityRole}
      // Browsers are told of a state by these only.
      aria-checked={accessibilityState?.checked}
      aria-selected={accessibilityState?.selected}
      aria-expanded={accessibilityState?.expanded}
      aria-busy={accessibilityState?.busy}
      {...(isOnlyFilled(props.style) && { dataSet: { filled: '' } })}
      {...props}
      {...(showsPressFirst && { onPress: press, style: [props.style, heldStyle] })}
      disabled={props.disabled ?? accessibilityState?.disabled}
    />
  );
}

/** Where a system's contrast theme takes all backgrounds away, a browser draws a border around these. */
function isOnlyFilled(style: TouchableProps['style']) {
  if (Platform.OS !== 'web') return false;
  const { backgroundColor = 'transparent', borderWidth }: ViewStyle = StyleSheet.flatten(style as ViewStyle) ?? {};
  return backgroundColor !== 'transparent' && !borderWidth;
}
