import type { Observable } from 'rxjs';
import type { RootState, Thunk } from '#/core/store/types';

export function listFetches(_state: RootState): Thunk<Observable<unknown>>[] {
  return [];
}
