import { initStore } from '#/core/store/initStore';
import { REHYDRATE } from '#/core/store/rehydrate';
import type { AppStore } from '#/core/store/types';

/** A new store, restored from the state of this one as it would come back from the device. */
export function restart(store: AppStore) {
  const restarted = initStore();
  restarted.dispatch({ type: REHYDRATE, payload: JSON.parse(JSON.stringify(store.getState())) });
  return restarted;
}
