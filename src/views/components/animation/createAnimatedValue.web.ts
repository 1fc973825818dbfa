/*
 * Wraps an `Animated.Value` so that its listener also learns whether the value is playing. The
 * value's own methods are replaced on the same object, while one inner listener stays attached and
 * forwards each change.
 */
import { Animated } from 'react-native';

type Listener = (change: { value: number; isPlaying: boolean }) => void;

/** A value with one listener, which is told whether a change is a step of an animation or was set directly. */
export function createAnimatedValue(initialValue: number) {
  const animated = new Animated.Value(initialValue);
  // Bound before `Object.assign` replaces the methods, or the new ones would call themselves.
  const setValue = animated.setValue.bind(animated);
  const stopAnimation = animated.stopAnimation.bind(animated);
  let listener: Listener | undefined;
  let lastValue = initialValue;
  let setDirectlyTo: number | undefined;

  animated.addListener(({ value }) => {
    // After `setValue(5)` the change to 5 matches and counts as set directly; an animation step
    // finds `undefined` here and counts as playing.
    const isPlaying = value !== setDirectlyTo;
    lastValue = value;
    setDirectlyTo = undefined;
    listener?.({ value, isPlaying });
  });

  const clearListener = () => {
    listener = undefined;
  };

  return Object.assign(animated, {
    addListener(next: Listener) {
      listener = next;
      return 'listener';
    },
    removeListener: clearListener,
    removeAllListeners: clearListener,
    setValue(value: number) {
      setDirectlyTo = value;
      setValue(value);
    },
    stopAnimation(onStop?: (value: number) => void) {
      stopAnimation(onStop);
      listener?.({ value: lastValue, isPlaying: false });
    },
  });
}
