import { useEffect, useEffectEvent } from 'react';
import { runAfterInteractionsWithDelay } from '#/platform/runAfterInteractionsWithDelay';

/** Runs `step` once the screen has settled, plus `delay` ms, unless the component has gone by then. */
export function useSafeAfterAnimationsMount(step: () => void, delay?: number) {
  const run = useEffectEvent(step);
  useEffect(() => runAfterInteractionsWithDelay(() => run(), delay), [delay]);
}
