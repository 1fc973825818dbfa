/*
 * Draws a round button whose background disc lights up briefly on each press. One animated value
 * runs from 0 to 1 and back, and drives both the opacity and the scale of the disc behind the
 * icon. The props that don't concern the looks go to the `Pressable` as they are.
 */
import { Animated, Easing, type Insets, Pressable, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { NATIVE_DRIVER, useAnimationValue } from '#/views/components/animation/animationValues';
import type { IconComponent } from '#/views/components/icons/icon';

type Props = {
  accessibilityLabel: string;
  Icon?: IconComponent;
  iconStyle?: StyleProp<ViewStyle>;
  iconColor?: string;
  /** The colour of the flash. */
  bgColor?: string;
  btnStyle?: StyleProp<ViewStyle>;
  hitSlop?: Insets | number;
  onPress?: () => void;
  disabled?: boolean;
};

/** An icon over a disc that flashes when it is pressed. */
export function AnimatedIconButton({ Icon, iconStyle, iconColor, bgColor, btnStyle, ...button }: Props) {
  const flash = useAnimationValue(0);
  // The native driver can animate opacity and transforms but not layout properties such as width,
  // so the flash keeps to those two.
  const fadeTo = (toValue: number, duration: number) =>
    Animated.timing(flash, { toValue, duration, easing: Easing.ease, useNativeDriver: NATIVE_DRIVER });
  // Maps `flash` to a range of its own: at 0.5 the opacity is 0.075 and the scale 0.98.
  const between = (from: number, to: number) => flash.interpolate({ inputRange: [0, 1], outputRange: [from, to] });

  return (
    <Pressable
      {...button}
      role="button"
      onPressIn={() => Animated.sequence([fadeTo(1, 175), fadeTo(0, 125)]).start()}
      style={[styles.button, btnStyle]}
    >
      <Animated.View
        style={[
          StyleSheet.absoluteFill,
          styles.flash,
          { backgroundColor: bgColor, opacity: between(0, 0.15), transform: [{ scale: between(0.96, 1) }] },
        ]}
      />
      {Icon && <Icon fill={iconColor} style={iconStyle} />}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  button: { alignItems: 'center', justifyContent: 'center', borderRadius: 200 },
  flash: { borderRadius: 200 },
});
