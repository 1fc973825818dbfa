import { useEffect, useEffectEvent, useState } from 'react';
import { Animated, type EasingFunction } from 'react-native';
import { useAnimationValue } from './animationValues';

type Run = { toValue: number; duration: number; easing: EasingFunction; onEnd?: () => void };

/** Runs from 0 to `toValue`, then on to each new one. For drawings that no style can move: each step renders anew. */
export function useRunningNumber({ toValue, duration, easing, onEnd }: Run) {
  const value = useAnimationValue(0);
  const [current, setCurrent] = useState(0);
  const start = useEffectEvent(() =>
    Animated.timing(value, { toValue, duration, easing, useNativeDriver: false }).start(
      ({ finished }) => finished && onEnd?.(),
    ),
  );

  useEffect(() => {
    const listener = value.addListener((step) => setCurrent(step.value));
    start();
    return () => {
      value.stopAnimation();
      value.removeListener(listener);
    };
  }, [value, toValue]);

  return current;
}
