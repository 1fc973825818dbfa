import { type RefObject, useState } from 'react';

/** A ref whose value is made at the first render only. */
export function useLazyRef<Value>(make: () => Value): RefObject<Value> {
  const [ref] = useState(() => ({ current: make() }));
  return ref;
}
