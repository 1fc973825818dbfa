import { useLayoutEffect, useRef, useState } from 'react';

/** A function that never changes, and calls the `callback` of the latest render. */
export function useStableCallback(callback: () => void) {
  const latest = useRef(callback);
  useLayoutEffect(() => {
    latest.current = callback;
  });
  const [stable] = useState(() => () => latest.current());
  return stable;
}
