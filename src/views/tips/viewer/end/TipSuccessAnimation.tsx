/*
 * Draws the success sign from a single value that runs from 0 to 1 in 1.5 seconds. Each part maps
 * its own slice of that run to a scale, a shift or an opacity, so the parts follow one another
 * without timers of their own.
 */
import { useEffect } from 'react';
import { Animated, Easing, StyleSheet, View } from 'react-native';
import { NATIVE_DRIVER, useAnimationValue } from '#/views/components/animation/animationValues';
import { approvalColor, signAccent, white } from '#/views/components/theme/palette';

/**
 * In degrees, one ray for each entry. The angles also serve as React keys, so they must differ.
 */
const RAY_ANGLES = [0, 45, 90, 135, 180, 225, 270, 315];

/** A disc that grows, a tick that is traced on it, and rays that burst from it. It plays once, when it is mounted. */
export function TipSuccessAnimation() {
  const time = useAnimationValue(0);
  useEffect(() => {
    // The easing bends the shared value itself, so the slices below are not even shares of the
    // time: 0.5 is reached after about 440 of the 1500 milliseconds.
    const playing = Animated.timing(time, {
      toValue: 1,
      duration: 1500,
      easing: Easing.out(Easing.quad),
      useNativeDriver: NATIVE_DRIVER,
    });
    playing.start();
    return () => playing.stop();
  }, [time]);

  // Clamping holds a part at its end values outside its slice. Without it, the inner disc with its
  // slice from 0.25 to 0.55 would start at a scale of about -0.83.
  const during = (inputRange: number[], outputRange = [0, 1]) =>
    time.interpolate({ inputRange, outputRange, extrapolate: 'clamp' });

  // Each ray is turned first and then shifted, so it moves outward along its own direction from 50
  // to 76; in the other order the rays would turn in place at one spot. They come before the disc
  // and so emerge from under it. The disc overshoots to 1.08 and settles at 1.
  return (
    <View aria-hidden style={styles.stage}>
      {RAY_ANGLES.map((angle) => (
        <Animated.View
          key={angle}
          style={[
            styles.ray,
            {
              opacity: during([0.5, 0.7, 0.9, 1], [0, 1, 1, 0]),
              transform: [{ rotate: `${angle}deg` }, { translateX: during([0.5, 1], [50, 76]) }],
            },
          ]}
        />
      ))}
      <Animated.View style={[styles.disc, { transform: [{ scale: during([0, 0.35, 0.45], [0, 1.08, 1]) }] }]} />
      <Animated.View style={[styles.innerDisc, { transform: [{ scale: during([0.25, 0.55]) }] }]} />
      <View style={styles.tick}>
        <Animated.View style={[styles.downstroke, { transform: [{ scaleY: during([0.55, 0.68]) }] }]} />
        <Animated.View style={[styles.upstroke, { transform: [{ scaleX: during([0.68, 0.88]) }] }]} />
      </View>
    </View>
  );
}

const stroke = { position: 'absolute', left: 0, bottom: 0, borderRadius: 4, backgroundColor: approvalColor } as const;

/**
 * The discs of 108 and 92 leave a ring 8 wide. The tick is an L turned by 45 degrees, and the
 * transform origins make its short stroke grow from the top and its long one from the corner where
 * they meet.
 */
const styles = StyleSheet.create({
  stage: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  ray: { position: 'absolute', width: 12, height: 4, borderRadius: 2, backgroundColor: signAccent },
  disc: { position: 'absolute', width: 108, height: 108, borderRadius: 54, backgroundColor: signAccent },
  innerDisc: { position: 'absolute', width: 92, height: 92, borderRadius: 46, backgroundColor: white },
  tick: { width: 50, height: 27, marginBottom: 10, transform: [{ rotate: '-45deg' }] },
  downstroke: { ...stroke, width: 8, height: '100%', transformOrigin: 'top' },
  upstroke: { ...stroke, width: '100%', height: 8, transformOrigin: 'left' },
});
