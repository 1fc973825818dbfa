import { merge, type Observable, tap } from 'rxjs';
import { ignoreFailure } from '#/services/request/fireAndForget';
import { MaxRefresh } from '#/services/request/throttles';
import { GLOBAL_LOADING } from '#/store/action-types/AppContextActionTypes';
import { rejectLoading, resolve } from '#/store/requestActions';
import type { Thunk } from '#/store/types';
import { listFetches } from './listFetches';

/** Fills the store in one burst of requests. Any of them may fail: the stream completes all the same. */
export const fetchAll = (): Thunk<Observable<unknown>> => (dispatch, getState) => {
  const fetches = listFetches(getState());
  dispatch({ type: GLOBAL_LOADING });
  const requests = fetches.map((fetch) => dispatch(fetch).pipe(ignoreFailure()));

  const endLoading = (type: string) => () => requestAnimationFrame(() => dispatch({ type }));
  return merge(...requests).pipe(
    tap({
      complete: endLoading(resolve(GLOBAL_LOADING)),
      error: endLoading(rejectLoading(GLOBAL_LOADING)),
      // At once: another organisation's load may begin within the same frame.
      unsubscribe: () => dispatch({ type: rejectLoading(GLOBAL_LOADING) }),
    }),
  );
};

const gate = MaxRefresh(300);

export const refreshAll =
  ({ cacheKey }: { cacheKey?: unknown } = {}): Thunk<Observable<unknown>> =>
  (dispatch) =>
    gate(() => dispatch(fetchAll()), cacheKey);
