/*
 * Draws a raised disc, 56 points wide or 40 when `small`, around an optional icon. The touchable
 * is wrapped for `Animated`, so a caller can move or fade the whole button through `style`.
 */
import type { ComponentProps } from 'react';
import { Animated, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import type { IconComponent } from '../icons/icon';
import { focusRingApart } from '../theme/accessibility';
import { elevationStyles } from '../theme/elevation';
import { Touchable } from './Touchable';

const AnimatedTouchable = Animated.createAnimatedComponent(Touchable);

type Props = Omit<ComponentProps<typeof AnimatedTouchable>, 'children'> & {
  accessibilityLabel: string;
  small?: boolean;
  btnColor?: string;
  Icon?: IconComponent;
  iconSize?: number;
  iconColor?: string;
  iconStyle?: StyleProp<ViewStyle>;
};

/** The round, raised button of a screen's main action. Its `style` may hold animated values. */
export function RoundFloatingButton({ small, btnColor, style, Icon, iconSize, iconColor, iconStyle, ...props }: Props) {
  // An `iconSize` of 0 counts as not given: a small button then gets 16, a normal one 24.
  const size = iconSize || (small ? 16 : 24);
  return (
    <AnimatedTouchable
      {...props}
      style={[styles.button, small && styles.small, !!btnColor && { backgroundColor: btnColor }, style]}
    >
      {Icon && <Icon fill={iconColor} style={[{ width: size, height: size }, iconStyle]} />}
    </AnimatedTouchable>
  );
}

/**
 * The radius is half the side in both sizes, so a change of one needs a change of the other to
 * stay round.
 */
const styles = StyleSheet.create({
  button: {
    width: 56,
    height: 56,
    borderRadius: 28,
    ...focusRingApart,
    alignItems: 'center',
    justifyContent: 'center',
    ...elevationStyles.lvl6,
  },
  small: { width: 40, height: 40, borderRadius: 20 },
});
