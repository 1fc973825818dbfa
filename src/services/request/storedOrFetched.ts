import type { Observable } from 'rxjs';
import { defer, map, of } from 'rxjs';
import type { RootState, Thunk } from '#/store/types';

/** Emits what `select` finds in the store. If that is nothing, it fetches once and emits what it finds then. */
export const storedOrFetched =
  <Found>(
    select: (state: RootState) => Found | undefined,
    fetch: Thunk<Observable<unknown>>,
  ): Thunk<Observable<Found | undefined>> =>
  (dispatch, getState) =>
    defer(() => {
      const stored = select(getState());
      return stored ? of(stored) : dispatch(fetch).pipe(map(() => select(getState())));
    });
