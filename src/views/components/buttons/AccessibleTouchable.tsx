/*
 * Gives a `Touchable` a minimum width and height taken from the accessibility theme, so that small
 * content still leaves enough to press.
 */
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { ACCESSIBILITY_VALID_HEIGHT } from '../theme/accessibility';
import { Touchable, type TouchableProps } from './Touchable';

type Props = Omit<TouchableProps, 'style'> & { customWrapperStyle?: StyleProp<ViewStyle> };

/** A touch target of full size, however small its content. */
export function AccessibleTouchable({ customWrapperStyle, ...props }: Props) {
  // `customWrapperStyle` comes last and can override the minimum; `accessible` can likewise be
  // overridden through the props.
  return <Touchable accessible {...props} style={[styles.target, customWrapperStyle]} />;
}

const styles = StyleSheet.create({
  target: { minWidth: ACCESSIBILITY_VALID_HEIGHT, minHeight: ACCESSIBILITY_VALID_HEIGHT },
});
