import { useEffect, useRef } from 'react';
import { Animated, Easing } from 'react-native';
import { NATIVE_DRIVER, useAnimationValue } from '#/views/components/animation/animationValues';

const PULSES = 4;

/** Swings between 0 and 1 for a few seconds after each change of the score. */
export function useScorePulse(score: number) {
  const progress = useAnimationValue(0);
  const shownScore = useRef(score);

  useEffect(() => {
    if (shownScore.current === score) return;
    shownScore.current = score;
    const swingTo = (toValue: number) =>
      Animated.timing(progress, { toValue, duration: 800, easing: Easing.linear, useNativeDriver: NATIVE_DRIVER });
    const pulses = Animated.loop(Animated.sequence([swingTo(1), swingTo(0)]), { iterations: PULSES });
    pulses.start();
    return () => pulses.stop();
  }, [score, progress]);

  return progress;
}
