import type { StoreEnhancer } from 'redux';

let depth = 0;
const waiting = new Set<() => void>();

/** Dispatches that belong together: the store's subscribers hear of them once, after the last. */
export function batch(dispatchAll: () => void) {
  depth++;
  try {
    dispatchAll();
  } finally {
    if (--depth === 0) notifyWaiting();
  }
}

export const withBatches: StoreEnhancer = (createStore) => (reducer, initialState) => {
  const store = createStore(reducer, initialState);
  return { ...store, subscribe: (listener) => store.subscribe(() => (depth > 0 ? waiting.add(listener) : listener())) };
};

function notifyWaiting() {
  const listeners = [...waiting];
  waiting.clear();
  for (const listener of listeners) listener();
}
