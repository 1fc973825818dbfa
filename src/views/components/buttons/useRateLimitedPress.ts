import { useEffect, useRef } from 'react';
import type { GestureResponderEvent } from 'react-native';

export type RateLimitedPress = {
  onPress?: (event: GestureResponderEvent) => void;
  /** After any press, handled or not, further ones are ignored for so many ms. Wins over `throttleTime`. */
  debounceTime?: number;
  /** After a handled press, further ones are ignored for so many ms. */
  throttleTime?: number;
  disabled?: boolean;
  isLoading?: boolean;
};

export function useRateLimitedPress({ onPress, debounceTime, throttleTime, disabled, isLoading }: RateLimitedPress) {
  const quietUntil = useRef(0);

  // A button that does something else starts afresh.
  useEffect(() => {
    quietUntil.current = 0;
  }, [onPress, debounceTime, throttleTime, disabled, isLoading]);

  return (event: GestureResponderEvent) => {
    if (disabled || isLoading) return;
    const now = performance.now();
    const isTooSoon = now < quietUntil.current;
    if (debounceTime !== undefined) quietUntil.current = now + debounceTime;
    else if (throttleTime !== undefined && !isTooSoon) quietUntil.current = now + throttleTime;
    if (!isTooSoon) onPress?.(event);
  };
}
