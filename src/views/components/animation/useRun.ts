import { useEffect, useEffectEvent } from 'react';
import { Animated, Easing } from 'react-native';
import { NATIVE_DRIVER, useAnimationValue } from './animationValues';

/** Runs from 0 to 1, once. It ends by the clock, since a hidden page draws no frames, and not at all once it is gone. */
export function useRun(duration: number, onEnd?: () => void, delay = 0) {
  const progress = useAnimationValue(0);
  const end = useEffectEvent(() => onEnd?.());

  useEffect(() => {
    const run = Animated.timing(progress, { ...STEADILY, duration, delay });
    run.start();
    const timer = setTimeout(() => end(), delay + duration);
    return () => {
      run.stop();
      clearTimeout(timer);
    };
  }, [progress, duration, delay]);

  return progress;
}

/** Runs from 0 to 1, over and over. */
export function useLoop(duration: number) {
  const progress = useAnimationValue(0);
  useEffect(() => {
    const loop = Animated.loop(Animated.timing(progress, { ...STEADILY, duration }));
    loop.start();
    return () => loop.stop();
  }, [progress, duration]);
  return progress;
}

export const keyframes = (progress: Animated.Value, inputRange: number[], outputRange: number[]) =>
  progress.interpolate({ inputRange, outputRange, extrapolate: 'clamp' });

const STEADILY = { toValue: 1, easing: Easing.linear, isInteraction: false, useNativeDriver: NATIVE_DRIVER };
