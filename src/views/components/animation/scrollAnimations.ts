import { Animated } from 'react-native';
import { NATIVE_DRIVER } from './animationValues';

type ScrollAnimation = { animatedValue: Animated.Value; type: 'x' | 'y'; useNativeDriver?: boolean };

/** An `onScroll` that writes the offset into `animatedValue`. The list must be an animated one. */
export function useScrollAnimation({ animatedValue, type, useNativeDriver = true }: ScrollAnimation) {
  'use memo';
  return Animated.event([{ nativeEvent: { contentOffset: { [type]: animatedValue } } }], {
    useNativeDriver: useNativeDriver && NATIVE_DRIVER,
  });
}

/** For a header that slides away: a browser shows it for as long as the keyboard's focus is in it. */
export const slidesAway = { dataSet: { slidesAway: '' } };

type SlideAway = { animationValue?: Animated.Value; from: number; to: number; translateValue: number };

/** Slides a header away while its list scrolls down, and back as soon as it scrolls up. It also takes `slidesAway`. */
export function useScrollTranslateYAnimation({ animationValue, from, to, translateValue }: SlideAway) {
  'use memo';
  if (!animationValue) return null;
  // On ios a list that is pulled beyond its top springs back, which is no scrolling down.
  const offset = animationValue.interpolate({ inputRange: [0, 1], outputRange: [0, 1], extrapolateLeft: 'clamp' });
  const translateY = Animated.diffClamp(offset, from, to).interpolate({
    inputRange: [from, to],
    outputRange: [from, translateValue],
    extrapolate: 'clamp',
  });
  return { transform: [{ translateY }] };
}
