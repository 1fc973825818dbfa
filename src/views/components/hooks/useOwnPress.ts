import { useEffect, useRef } from 'react';
import type { GestureResponderEvent } from 'react-native';

const DOUBLE_PRESS_MS = 400;

type OnPress = (event: GestureResponderEvent) => void;

/**
 * For the buttons of steps that follow one another: the second half of a double press falls on the next step, and
 * must not choose or send anything there.
 */
export function useOwnPress(onPress: OnPress | undefined): OnPress {
  const shownAt = useRef(0);
  useEffect(() => {
    shownAt.current = performance.now();
  }, []);

  return (event) => {
    const isNew = performance.now() - shownAt.current < DOUBLE_PRESS_MS;
    if (!(isNew && event && isSecondOfTwo(event))) onPress?.(event);
  };
}

/** A browser counts the clicks. On a phone, nobody has read a new button that fast. */
const isSecondOfTwo = ({ nativeEvent }: GestureResponderEvent) =>
  !('detail' in nativeEvent) || Number(nativeEvent.detail) > 1;
