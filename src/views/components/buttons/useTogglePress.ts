import { useStableCallback } from '../hooks/useStableCallback';
import { useRateLimitedPress } from './useRateLimitedPress';

/** For a button that opens something and closes it again: a double press only opens it. */
export const useTogglePress = (toggle: () => void) =>
  useRateLimitedPress({ onPress: useStableCallback(toggle), throttleTime: 400 });
