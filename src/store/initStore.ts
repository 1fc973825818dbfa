import { buildReducers } from './buildReducers';
import { sqliteMiddlewares } from './sqlite/mirrors';
import { configureStore, setStore } from './store';
import type { AppStore } from './types';

export function initStore(): AppStore {
  const store = configureStore(sqliteMiddlewares)(buildReducers());
  setStore(store);
  return store;
}
