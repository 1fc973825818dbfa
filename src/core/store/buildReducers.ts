import { combineReducers, type Reducer } from 'redux';
import { sliceReducers } from './sliceReducers';
import type { RootState } from './types';

export function buildReducers(): Reducer<RootState> {
  // Each reducer is typed with the actions that it knows, and leaves its slice alone on all others.
  return combineReducers<object>(sliceReducers) as Reducer;
}
