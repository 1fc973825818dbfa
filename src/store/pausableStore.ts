import type { Store } from 'redux';

/** A view of a store that can stop following it. What is dispatched always reaches the store itself. */
export function createPausableStore<State extends object>(store: Store<State>) {
  const listeners = new Set<() => void>();
  let heldState: State | undefined;

  const view: Store<State> = {
    ...store,
    getState: () => heldState ?? store.getState(),
    subscribe(listener) {
      listeners.add(listener);
      const unsubscribe = store.subscribe(() => heldState ?? listener());
      return () => {
        listeners.delete(listener);
        unsubscribe();
      };
    },
  };

  /** Returns what makes the view catch up. */
  function pause() {
    heldState = store.getState();
    return () => {
      heldState = undefined;
      for (const listener of listeners) listener();
    };
  }

  return { view, pause };
}
