import { Animated } from 'react-native';
import { NATIVE_DRIVER } from '../animation/animationValues';

/** The props that make a `UniversalFlatlist` write its vertical offset into `offset`. None without one. */
export const scrollFeed = (offset: Animated.Value | undefined) =>
  offset && {
    useAnimations: true,
    scrollEventThrottle: 16,
    onScroll: Animated.event([{ nativeEvent: { contentOffset: { y: offset } } }], { useNativeDriver: NATIVE_DRIVER }),
  };
