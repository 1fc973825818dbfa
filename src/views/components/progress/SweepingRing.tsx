import { type ComponentProps, useEffect, useState } from 'react';
import { Animated, Easing } from 'react-native';
import { useAnimationValue } from '../animation/animationValues';
import { Ring } from './Ring';

/** A `Ring` with round ends, which runs up to its fill. */
export function SweepingRing({ fill, ...ring }: ComponentProps<typeof Ring>) {
  const value = useAnimationValue(0);
  const [drawn, setDrawn] = useState(0);

  useEffect(() => {
    const listener = value.addListener((step) => setDrawn(step.value));
    const easing = Easing.out(Easing.ease);
    Animated.timing(value, { toValue: fill || 0, duration: 500, easing, useNativeDriver: false }).start();
    return () => {
      value.stopAnimation();
      value.removeListener(listener);
    };
  }, [value, fill]);

  // A round end would draw a dot where there is nothing.
  return <Ring {...ring} fill={drawn} hasRoundEnds={drawn > 0} />;
}
