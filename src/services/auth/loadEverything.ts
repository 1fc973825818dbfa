import { endWith, filter, forkJoin, ignoreElements, type Observable, timer } from 'rxjs';
import { isUserLogged } from '#/models/user/selectors';
import type { Thunk } from '#/store/types';
import { fetchAll } from '../full-load/fetchAll';

/** The full load behind a loader that shows for `shortestMs` at least. Emits once, unless the learner has left. */
export const loadEverything =
  (shortestMs: number): Thunk<Observable<unknown>> =>
  (dispatch, getState) =>
    forkJoin([dispatch(fetchAll()).pipe(ignoreElements(), endWith(null)), timer(shortestMs)]).pipe(
      filter(() => isUserLogged(getState())),
    );
