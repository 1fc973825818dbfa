import { useSyncExternalStore } from 'react';

const MINUTE_MS = 60_000;

/** The present, rounded up to the minute: a clock that memoised selectors can take. */
export const useMinute = () => useSyncExternalStore(subscribe, readMinute);

const readMinute = () => Math.ceil(Date.now() / MINUTE_MS) * MINUTE_MS;

function subscribe(onChange: () => void) {
  const timer = setInterval(onChange, MINUTE_MS);
  return () => clearInterval(timer);
}
