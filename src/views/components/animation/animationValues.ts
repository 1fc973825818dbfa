import { useState } from 'react';
import { Animated, Platform } from 'react-native';

/** What to pass as `useNativeDriver` for opacity and transforms: a browser has no such driver. */
export const NATIVE_DRIVER = Platform.OS !== 'web';

export function useAnimationValue(start = 0) {
  const [value] = useState(() => new Animated.Value(start));
  return value;
}

export function useAnimationValueXY(start = { x: 0, y: 0 }) {
  const [value] = useState(() => new Animated.ValueXY(start));
  return value;
}
