/*
 * Plays a one-time burst when it mounts: the child springs from nothing to full size while 26
 * small pieces fly outward from the centre and fade. Two animated values drive everything, `scale`
 * for the child and `flight` for the confetti. Every piece derives its position, turn and opacity
 * from the same `flight`, so one timing moves them all.
 */
import { type ReactNode, useEffect } from 'react';
import { Animated, Easing, StyleSheet, View } from 'react-native';
import { NATIVE_DRIVER, useAnimationValue } from '#/views/components/animation/animationValues';
import { kelvoraBlue500, kelvoraPink400, medalGold, validationGreen500 } from '#/views/components/theme/palette';

/**
 * Pieces take these in turn, so piece 5 has the colour of piece 0 again.
 */
const COLORS = [medalGold, '#E4572E', validationGreen500, kelvoraBlue500, kelvoraPink400];

/** Spread by the golden angle, which looks like chance and leaves no gap. */
const CONFETTI = Array.from({ length: 26 }, (_, index) => ({
  angle: index * 2.4,
  reach: 0.7 + (index % 4) * 0.17,
  backgroundColor: COLORS[index % COLORS.length],
}));

/** Its child, which is `size` across, springs up in a burst of confetti. */
export function Celebration({ size, children }: { size: number; children: ReactNode }) {
  const scale = useAnimationValue(0);
  const flight = useAnimationValue(0);

  useEffect(() => {
    const useNativeDriver = NATIVE_DRIVER;
    // The stagger adds to the delays: the spring begins at 300 ms, the confetti at 420 ms, and the
    // flight ends at 2020 ms.
    const show = Animated.stagger(120, [
      Animated.spring(scale, { toValue: 1, delay: 300, friction: 4, tension: 70, useNativeDriver }),
      Animated.timing(flight, {
        toValue: 1,
        delay: 300,
        duration: 1600,
        easing: Easing.out(Easing.cubic),
        useNativeDriver,
      }),
    ]);
    show.start();
    return () => show.stop();
  }, [scale, flight]);

  // These stops are shares of the eased flight, not of time. The cubic easing reaches 0.85 after
  // about 47% of the 1600 ms, so the fade-out fills roughly the last 850 ms.
  const opacity = flight.interpolate({ inputRange: [0, 0.1, 0.85, 1], outputRange: [0, 1, 1, 0] });
  const upTo = (end: number) => flight.interpolate({ inputRange: [0, 1], outputRange: [0, end] });

  return (
    <View style={styles.stage}>
      {CONFETTI.map(({ angle, reach, backgroundColor }) => {
        // With `size` 100, piece 0 (angle 0, reach 0.7) ends 70 to the right and level with the
        // centre. The 0.8 flattens the burst into an ellipse.
        const transform = [
          { translateX: upTo(Math.cos(angle) * reach * size) },
          { translateY: upTo(Math.sin(angle) * reach * size * 0.8) },
          { rotate: flight.interpolate({ inputRange: [0, 1], outputRange: ['0rad', `${4 + (angle % 5)}rad`] }) },
        ];
        return <Animated.View key={angle} style={[styles.confetto, { backgroundColor, opacity, transform }]} />;
      })}
      <Animated.View style={{ transform: [{ scale }] }}>{children}</Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  stage: { alignItems: 'center', justifyContent: 'center', pointerEvents: 'none' },
  confetto: { position: 'absolute', width: 9, height: 5, borderRadius: 1.5 },
});
