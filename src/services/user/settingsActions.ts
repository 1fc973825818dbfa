import { switchMap, timer } from 'rxjs';
import { INVALIDATE_CACHE } from '#/store/action-types/MemberActionTypes';
import type { RequestThunk, Thunk } from '#/store/types';
import { fetchAll } from '../full-load/fetchAll';
import { changePreferedLocale } from '../language/actions';
import { fireAndForget } from '../request/fireAndForget';
import { rawRequest } from '../request/fsaRequest';
import { toastFailure } from '../toasts/toastOnFailure';
import { disableUser } from './requests';

const RELOAD_DELAY_MS = 10;

export const deactivateAccount = (): RequestThunk => (dispatch, getState) =>
  rawRequest(dispatch, getState, disableUser());

/** The next fetch of the lessons brings all of them, not only those that have changed. */
export const invalidateCache = (): Thunk => (dispatch) => {
  dispatch({ type: INVALIDATE_CACHE });
};

/** Changes the language of the interface, and loads all content again in it. */
export const switchLanguage =
  (code: string): Thunk =>
  (dispatch) => {
    const reload = () => {
      dispatch(invalidateCache());
      return dispatch(fetchAll());
    };
    dispatch(changePreferedLocale(code)).subscribe({ error: toastFailure });
    fireAndForget(timer(RELOAD_DELAY_MS).pipe(switchMap(reload)));
  };
