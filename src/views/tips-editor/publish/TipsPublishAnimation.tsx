/*
 * Plays a looping celebration in which a disc with a bulb pulses while confetti flies outwards,
 * falls a little and fades. One animated value runs linearly from 0 to 1, and the opacity, shifts,
 * rotations and scale are all interpolated from it, so they can't drift apart. The confetti is
 * computed once, at module load, without randomness, so it looks the same on each render.
 */
import Lightbulb from 'lucide-react-native/icons/lightbulb';
import { useEffect } from 'react';
import { Animated, Easing, StyleSheet, View } from 'react-native';
import { NATIVE_DRIVER, useAnimationValue } from '#/views/components/animation/animationValues';
import { lineIcon } from '#/views/components/icons/icon';
import { approvalColor, cyan60, medalGold, signAccent, white } from '#/views/components/theme/palette';

/**
 * Milliseconds for one turn of the loop. The fractions used below scale with it: 0.1 is reached
 * after 230 ms, 0.95 after 2185 ms.
 */
const DURATION = 2300;

/**
 * Dealt out in turn to the 15 pieces, so each of the five colours appears three times. Angles go
 * from 7 to 343 degrees in steps of 24 and stay distinct, which lets them serve as keys. Distances
 * lie between 70 and 109: piece 1 gets 70 + 37 = 107, piece 2 gets 70 + 74 % 40 = 104.
 */
const COLORS = [medalGold, signAccent, approvalColor, cyan60, '#F67280'];

/** Each piece of confetti: the angle at which it is thrown, and how far. */
const CONFETTI = Array.from({ length: 15 }, (_, index) => ({
  angle: ((index * 24 + 7) * Math.PI) / 180,
  distance: 70 + ((index * 37) % 40),
  color: COLORS[index % COLORS.length],
}));

const BulbIcon = lineIcon(Lightbulb);

/** A bulb that lights up amid confetti, over and over. */
export function TipsPublishAnimation({ color }: { color: string | undefined }) {
  const time = useAnimationValue(0);
  // The loop runs until it is stopped, so the cleanup has to end it on unmount.
  useEffect(() => {
    const playing = Animated.loop(
      Animated.timing(time, {
        toValue: 1,
        duration: DURATION,
        easing: Easing.linear,
        useNativeDriver: NATIVE_DRIVER,
      }),
    );
    playing.start();
    return () => playing.stop();
  }, [time]);

  // Clamping holds the end values outside the given range. Without it, opacity before 0.1 would be
  // extrapolated below 0.
  const during = (inputRange: number[], outputRange: number[]) =>
    time.interpolate({ inputRange, outputRange, extrapolate: 'clamp' });

  return (
    <View aria-hidden style={styles.stage}>
      {CONFETTI.map(({ angle, distance, color: paper }, index) => {
        const x = Math.cos(angle) * distance;
        // Flattens the circle of the burst to an ellipse three quarters as high. The extra 30
        // added to y later pulls the pieces down, as y grows downwards.
        const y = Math.sin(angle) * distance * 0.75;
        return (
          <Animated.View
            key={angle}
            style={[
              styles.confetti,
              { backgroundColor: paper },
              index % 3 === 0 && styles.round,
              {
                opacity: during([0.1, 0.2, 0.75, 0.95], [0, 1, 1, 0]),
                transform: [
                  { translateX: during([0.1, 0.4, 1], [0, x, x * 1.1]) },
                  { translateY: during([0.1, 0.4, 1], [0, y, y + 30]) },
                  { rotate: time.interpolate({ inputRange: [0, 1], outputRange: ['0deg', `${360 + index * 40}deg`] }) },
                ],
              },
            ]}
          />
        );
      })}
      <Animated.View
        style={[
          styles.disc,
          { backgroundColor: color, transform: [{ scale: during([0, 0.1, 0.2, 0.3, 1], [1, 0.92, 1.12, 1, 1]) }] },
        ]}
      >
        <BulbIcon fill={white} style={styles.bulb} />
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  stage: { flex: 1, alignItems: 'center', justifyContent: 'center', overflow: 'hidden' },
  confetti: { position: 'absolute', width: 8, height: 13, borderRadius: 1 },
  round: { height: 8, borderRadius: 4 },
  disc: { width: 84, height: 84, borderRadius: 42, alignItems: 'center', justifyContent: 'center' },
  bulb: { width: 46, height: 46 },
});
