import { combineReducers, type Reducer } from 'redux';
import { sliceReducers } from './sliceReducers';
import type { RootState } from './types';
import { keepingUnsentWork } from './unsentWork';

export function buildReducers(): Reducer<RootState> {
  // Each reducer is typed with the actions that it knows, and leaves its slice alone on all others.
  return keepingUnsentWork(combineReducers<object>(sliceReducers) as Reducer);
}
