import { createContext, type ReactNode, use, useEffect, useRef, useState } from 'react';

const PageContext = createContext<Map<string, unknown> | undefined>(undefined);

/** Around a page, whose parts keep their state in it. */
export function StateKeeper({ children }: { children: ReactNode }) {
  const [kept] = useState(() => new Map<string, unknown>());
  return <PageContext value={kept}>{children}</PageContext>;
}

/**
 * `useState` for what is half typed or open. Where a page has two layouts, a turned tablet mounts its parts anew, and
 * they go on from there. The page itself forgets it with its end. `key` names what the state belongs to; without one,
 * it is not kept.
 */
export function useKeptState<T>(key: string | undefined, initial: T) {
  const kept = use(PageContext);
  const [value, setValue] = useState(() => (key && kept?.has(key) ? (kept.get(key) as T) : initial));
  const latest = useRef(value);

  // What it belongs to may get another id while somebody writes.
  useEffect(() => {
    if (key) kept?.set(key, latest.current);
  }, [kept, key]);

  // At once, not with the next drawing: a part that ends with its own change must not find the old value again.
  const change = (next: T | ((current: T) => T)) => {
    latest.current = next instanceof Function ? next(latest.current) : next;
    if (key) kept?.set(key, latest.current);
    setValue(latest.current);
  };
  return [value, change] as const;
}
