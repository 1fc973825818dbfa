import { useEffect } from 'react';
import { Animated, Easing, StyleSheet, View } from 'react-native';
import { getWindowDimensions } from '#/models/app-context/screenSelectors';
import { useAppSelector } from '#/store/hooks';
import { NATIVE_DRIVER, useAnimationValue } from '#/views/components/animation/animationValues';
import {
  kelvoraBlue500,
  kelvoraPink400,
  medalGold,
  softAlertColor,
  validationGreen500,
} from '#/views/components/theme/palette';

const COLORS = [medalGold, softAlertColor, validationGreen500, kelvoraBlue500, kelvoraPink400];
/** Spread by multiples of irrational numbers, which looks like chance and leaves no gap. */
const CONFETTI = Array.from({ length: 48 }, (_, index) => ({
  left: `${((index * 0.618034) % 1) * 100}%` as const,
  start: ((index * Math.SQRT2) % 1) * 0.5,
  sway: (index % 2 ? 1 : -1) * (12 + (index % 5) * 8),
  turns: 2 + (index % 4),
  backgroundColor: COLORS[index % COLORS.length],
}));

/** Confetti falls over the whole screen, once. It takes no touches. */
export function ConfettiOverlay({ duration }: { duration: number }) {
  const { height } = useAppSelector(getWindowDimensions);
  const clock = useAnimationValue(0);

  useEffect(() => {
    const fall = Animated.timing(clock, {
      toValue: 1,
      duration,
      easing: Easing.linear,
      useNativeDriver: NATIVE_DRIVER,
    });
    fall.start();
    return () => fall.stop();
  }, [clock, duration]);

  return (
    <View aria-hidden style={[StyleSheet.absoluteFill, styles.sky]}>
      {CONFETTI.map(({ left, start, sway, turns, backgroundColor }) => {
        const fall = clock.interpolate({ inputRange: [start, start + 0.5], outputRange: [0, 1], extrapolate: 'clamp' });
        const transform = [
          { translateY: fall.interpolate({ inputRange: [0, 1], outputRange: [-20, height + 20] }) },
          { translateX: fall.interpolate({ inputRange: [0, 0.3, 0.65, 1], outputRange: [0, sway, -sway, sway] }) },
          { rotate: fall.interpolate({ inputRange: [0, 1], outputRange: ['0deg', `${turns * 360}deg`] }) },
        ];
        return <Animated.View key={left} style={[styles.confetto, { left, backgroundColor, transform }]} />;
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  sky: { overflow: 'hidden', pointerEvents: 'none' },
  confetto: { position: 'absolute', top: 0, width: 11, height: 6, borderRadius: 2 },
});
