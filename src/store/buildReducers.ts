import { combineReducers, type Reducer } from 'redux';
import { droppingServerCopies } from './serverCopies';
import { sliceReducers } from './sliceReducers';
import type { RootState } from './types';
import { keepingUnsentWork } from './unsentWork';

export function buildReducers(): Reducer<RootState> {
  // Each reducer is typed with the actions that it knows, and leaves its slice alone on all others.
  return keepingUnsentWork(droppingServerCopies(combineReducers<object>(sliceReducers) as Reducer));
}
