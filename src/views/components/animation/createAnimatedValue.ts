/*
 * Makes a plain `Animated.Value` that starts at the given number.
 */
import { Animated } from 'react-native';

export const createAnimatedValue = (initialValue: number) => new Animated.Value(initialValue);
