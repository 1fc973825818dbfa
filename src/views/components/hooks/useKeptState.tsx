import { createContext, type ReactNode, use, useEffect, useState } from 'react';

type Cell<T> = { read(): T; write(value: T): void };

const PageContext = createContext<Map<string, Cell<unknown>> | undefined>(undefined);

/** Around a page, whose parts keep their state in it. */
export function StateKeeper({ children }: { children: ReactNode }) {
  const [cells] = useState(() => new Map<string, Cell<unknown>>());
  return <PageContext value={cells}>{children}</PageContext>;
}

/**
 * `useState` for what is half typed or open. Where a page has two layouts, a turned tablet mounts its parts anew, and
 * they go on from there. The page itself forgets it with its end. `key` names what the state belongs to; without one,
 * it is not kept.
 */
export function useKeptState<T>(key: string | undefined, initial: T) {
  const page = use(PageContext);
  const [cell] = useState(() => ((key && page?.get(key)) as Cell<T> | undefined) ?? createCell(initial));
  const [value, setValue] = useState(cell.read);

  // What it belongs to may get another id while somebody writes.
  useEffect(() => {
    if (key) page?.set(key, cell as Cell<unknown>);
  }, [page, key, cell]);

  // At once, not with the next drawing: a part that ends with its own change must not find the old value again.
  const change = (next: T | ((current: T) => T)) => {
    cell.write(next instanceof Function ? next(cell.read()) : next);
    setValue(cell.read);
  };
  return [value, change] as const;
}

function createCell<T>(value: T): Cell<T> {
  let current = value;
  return {
    read: () => current,
    write(next) {
      current = next;
    },
  };
}
