import { forkJoin, type Observable, tap, timer } from 'rxjs';
import type { LoginAnswer } from '#/models/auth/loginAnswer';
import { LOGIN } from '#/store/ActionTypes';
import { reject, resolve } from '#/store/requestActions';
import type { Thunk } from '#/store/types';
import { rawRequest } from '../request/fsaRequest';
import type { RequestSpec } from '../request/types';

/** The session takes its login's loader away, so it opens only once that has stood for `leastMs`. */
export const logInBehindLoader =
  (login: RequestSpec<LoginAnswer | undefined>, leastMs: number): Thunk<Observable<unknown>> =>
  (dispatch, getState) => {
    dispatch({ type: LOGIN });
    return forkJoin([rawRequest(dispatch, getState, login), timer(leastMs)]).pipe(
      tap({
        next: ([{ body }]) => dispatch({ type: resolve(LOGIN), payload: body }),
        error: (payload) => dispatch({ type: reject(LOGIN), payload }),
      }),
    );
  };
