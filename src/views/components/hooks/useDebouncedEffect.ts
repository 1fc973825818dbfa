import { type DependencyList, useEffect, useEffectEvent } from 'react';

/** Runs `effect` once the watched values have stayed unchanged for `delay` ms, also after the first render. */
export function useDebouncedEffect(effect: () => unknown, watched: DependencyList = [], delay = 0) {
  const run = useEffectEvent(effect);
  useEffect(() => {
    const timer = setTimeout(() => run(), delay);
    return () => clearTimeout(timer);
  }, [...watched, delay]);
}
