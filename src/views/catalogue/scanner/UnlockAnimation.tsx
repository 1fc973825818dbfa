/*
 * Draws a padlock from plain views and moves it by one clock that runs from 0 to 1. The rotation,
 * the lift of the shackle and the opacity are all read from that clock, so they cannot drift
 * apart. The effect starts the clock once interactions are over, and onEnd is called when it has
 * run its full course.
 */
import { useEffect, useEffectEvent } from 'react';
import { Animated, Easing, StyleSheet, View } from 'react-native';
import { runAfterInteractionsWithDelay } from '#/platform/runAfterInteractionsWithDelay';
import { NATIVE_DRIVER, useAnimationValue } from '#/views/components/animation/animationValues';
import { darkGrey200, white } from '#/views/components/theme/palette';

/** A padlock shakes, springs open and fades, once. */
export function UnlockAnimation({ color, onEnd }: { color: string; onEnd: () => void }) {
  const clock = useAnimationValue(0);
  // Reaches the latest onEnd without being a dependency; a parent that passes a new function at
  // each render would otherwise restart the animation.
  const end = useEffectEvent(onEnd);

  useEffect(() => {
    // Linear easing keeps the fractions below proportional to time: 0.4 is 640 ms and 0.85 is 1360
    // ms.
    const play = Animated.timing(clock, {
      toValue: 1,
      duration: 1600,
      easing: Easing.linear,
      useNativeDriver: NATIVE_DRIVER,
    });
    // A stopped clock reports finished as false, so an unmount midway does not call onEnd.
    const callOff = runAfterInteractionsWithDelay(() => play.start(({ finished }) => finished && end()));
    // callOff serves an unmount before the start, stop one after it.
    return () => {
      callOff();
      play.stop();
    };
  }, [clock]);

  const opacity = clock.interpolate({ inputRange: [0, 0.85, 1], outputRange: [1, 1, 0] });
  const rotate = clock.interpolate({
    inputRange: [0, 0.1, 0.2, 0.3, 0.4, 1],
    outputRange: ['0deg', '-8deg', '8deg', '-5deg', '0deg', '0deg'],
  });
  const lift = clock.interpolate({ inputRange: [0, 0.45, 0.55, 0.62, 1], outputRange: [0, 0, -24, -19, -19] });

  return (
    <Animated.View aria-hidden testID="unlock-animation" style={[styles.stage, { opacity, transform: [{ rotate }] }]}>
      <Animated.View style={[styles.shackle, { transform: [{ translateY: lift }] }]}>
        <View style={styles.longLeg} />
      </Animated.View>
      <View style={[styles.body, { backgroundColor: color }]}>
        <View style={styles.keyhole} />
      </View>
    </Animated.View>
  );
}

/**
 * The long leg reaches 27 below the shackle, behind the body. With the shackle settled 19 up, its
 * tip is still 12 inside, so the lock looks open on one side only.
 */
const styles = StyleSheet.create({
  stage: { width: 200, height: 200, alignItems: 'center', justifyContent: 'center' },
  shackle: {
    width: 62,
    height: 48,
    marginBottom: -4,
    borderWidth: 10,
    borderBottomWidth: 0,
    borderTopLeftRadius: 31,
    borderTopRightRadius: 31,
    borderColor: darkGrey200,
  },
  longLeg: { position: 'absolute', top: 37, left: -10, width: 10, height: 28, backgroundColor: darkGrey200 },
  body: { width: 92, height: 74, alignItems: 'center', justifyContent: 'center', borderRadius: 14 },
  keyhole: { width: 12, height: 28, borderRadius: 6, backgroundColor: white },
});
