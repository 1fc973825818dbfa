import { applyMiddleware, legacy_createStore, type Middleware, type Reducer, type Store } from 'redux';
import { thunk } from 'redux-thunk';
import { withBatches } from './batch';
import { announcingSessionEnds } from './session';
import type { AppDispatch, AppStore, RootState } from './types';

let currentStore: (AppStore & Store<RootState>) | undefined;

/** Thunks go no further than the first middleware: the given ones see plain actions only. */
export const configureStore =
  (middlewares: readonly Middleware<object, RootState>[] = []) =>
  (reducer: Reducer<RootState>) =>
    applyMiddleware(thunk, announcingSessionEnds, ...middlewares)(withBatches(legacy_createStore))(
      reducer,
    ) as AppStore & Store<RootState>;

export function setStore(store: AppStore & Store<RootState>) {
  currentStore = store;
}

/** The app's one store, for code outside the components. It exists from the first step of the boot. */
export function getStore() {
  if (!currentStore) throw new Error('The store is read before the boot has created it');
  return currentStore;
}

export const getDispatch = (): AppDispatch => getStore().dispatch;

export const getCurrentState = (): RootState => getStore().getState();
