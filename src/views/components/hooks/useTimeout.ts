import { useEffect, useState } from 'react';

/** Each start adds a timer. Stopping, a new `delay` and unmounting clear all that are pending. */
export function useTimeout(delay: number) {
  const [timers] = useState(() => new Set<ReturnType<typeof setTimeout>>());

  // A new delay drops the timers of the old one.
  useEffect(() => () => clearAll(timers), [timers, delay]);

  const startTimeout = (action: () => void) => {
    const timer = setTimeout(() => {
      timers.delete(timer);
      action();
    }, delay);
    timers.add(timer);
  };
  const stopTimeout = () => clearAll(timers);

  return { startTimeout, stopTimeout };
}

function clearAll(timers: Set<ReturnType<typeof setTimeout>>) {
  for (const timer of timers) clearTimeout(timer);
  timers.clear();
}
