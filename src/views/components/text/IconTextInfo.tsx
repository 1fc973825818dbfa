/*
 * Draws an icon and a text in a row, in either order. The same content goes into a plain view or,
 * with `onPress`, into a touchable, so both look alike.
 */
import { type Insets, type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { Touchable } from '../buttons/Touchable';
import type { IconComponent } from '../icons/icon';
import { darkGrey500 } from '../theme/palette';
import { Text } from './Text';

type Props = {
  /**
   * Only an empty string counts as no text: the number 0 is drawn, as a count may well be zero.
   */
  text?: string | number;
  textStyle?: StyleProp<TextStyle>;
  textColor?: string;
  Icon?: IconComponent;
  iconStyle?: StyleProp<ViewStyle>;
  iconColor?: string;
  iconSize?: number;
  /** The icon follows the text. */
  inverted?: boolean;
  onPress?: () => void;
  /**
   * Has an effect only together with `onPress`.
   */
  hitSlop?: Insets;
  /** For a figure without its word. */
  accessibilityLabel?: string;
  style?: StyleProp<ViewStyle>;
};

/** A small fact with its icon: a duration, a count. It is a button only with `onPress`. */
export function IconTextInfo(props: Props) {
  const { text = '', Icon, textColor = darkGrey500, iconColor = darkGrey500, iconSize = 14, inverted, onPress } = props;
  const icon = Icon && <Icon fill={iconColor} style={[{ width: iconSize, height: iconSize }, props.iconStyle]} />;
  const content = (
    <>
      {!inverted && icon}
      {text !== '' && (
        <Text numberOfLines={1} style={[styles.text, { color: textColor }, props.textStyle]}>
          {text}
        </Text>
      )}
      {inverted && icon}
    </>
  );

  // The plain row takes no touches itself, so that a press on it reaches what lies behind, such as
  // a card that is a button as a whole.
  if (!onPress) {
    // With a label the row is presented as one image of that name, so a bare "5" can be read out
    // as "5 lessons". Without one nothing is spread and the text speaks for itself.
    const name = props.accessibilityLabel && ({ role: 'img', 'aria-label': props.accessibilityLabel } as const);
    return (
      <View {...name} style={[styles.row, styles.inert, props.style]}>
        {content}
      </View>
    );
  }
  return (
    <Touchable
      aria-label={props.accessibilityLabel}
      hitSlop={props.hitSlop}
      onPress={onPress}
      style={[styles.row, props.style]}
    >
      {content}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  inert: { pointerEvents: 'none' },
  text: { flexShrink: 1, fontSize: 12 },
});
