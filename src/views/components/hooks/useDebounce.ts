import { useEffect, useState } from 'react';

/** The last value that stayed unchanged for `delay` ms; the first one at once. */
export function useDebounce<Value>(value: Value, delay: number) {
  const [settled, setSettled] = useState(() => value);
  useEffect(() => {
    const timer = setTimeout(() => setSettled(() => value), delay);
    return () => clearTimeout(timer);
  }, [value, delay]);
  return settled;
}
