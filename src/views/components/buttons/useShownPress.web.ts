import { useEffect, useEffectEvent, useState } from 'react';
import type { GestureResponderEvent } from 'react-native';
import type { OnPress, ShownPress } from './useShownPress';

/**
 * A browser draws nothing while a press is handled. So the button dims, and its press is handled once that has been
 * painted. Further presses until then are the same one.
 */
export function useShownPress(onPress: OnPress | undefined, opacity: number): ShownPress {
  const [waiting, setWaiting] = useState<GestureResponderEvent>();

  const handle = useEffectEvent((event: GestureResponderEvent) => {
    setWaiting(undefined);
    onPress?.(event);
  });
  useEffect(() => waiting && afterNextPaint(() => handle(waiting)), [waiting]);

  return {
    press: (event) => setWaiting((first) => first ?? event),
    heldStyle: waiting && { opacity, ...{ transitionProperty: 'none' } },
  };
}

/** A frame's callbacks run before it is painted, and what they schedule after. Returns what calls the step off. */
function afterNextPaint(step: () => void) {
  let timer: ReturnType<typeof setTimeout> | undefined;
  const frame = requestAnimationFrame(() => {
    timer = setTimeout(step);
  });
  return () => {
    cancelAnimationFrame(frame);
    clearTimeout(timer);
  };
}
