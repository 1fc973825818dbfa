import { map, type Observable, of, switchMap } from 'rxjs';
import { removeMergeToken } from '#/core/app-context/actions';
import { getMergeTokenValue } from '#/core/app-context/selectors';
import { batch } from '#/core/store/batch';
import type { Thunk } from '#/core/store/types';
import type { LoginAnswer } from '#/models/auth/loginAnswer';
import { LOGIN } from '#/services/ActionTypes';
import { fetchAll } from '#/services/full-load/fetchAll';
import { resolve } from '#/services/request/requestActions';
import { logout } from '../app-context/logout';
import { doLoginWithToken } from './actions';

/**
 * Exchanges a token from a launch address or a single sign-on for a session.
 * While an account merge is pending, the merged account takes the place of the current one.
 */
export const loginWithToken =
  ({ token }: { token: string }): Thunk<Observable<unknown>> =>
  (dispatch, getState) => {
    const mergeToken = getMergeTokenValue(getState());
    if (!mergeToken) return dispatch(doLoginWithToken({ token })).pipe(map(() => null));

    // No reducer knows this type, so a refusal leaves the current account as it is.
    const dispatchedAction = `TRASH_ACTION_${Date.now()}`;
    return dispatch(doLoginWithToken({ token, mergeToken, dispatchedAction })).pipe(
      switchMap(({ body }) => (body ? dispatch(completeMerge(body)) : of(null))),
    );
  };

const completeMerge =
  (answer: LoginAnswer): Thunk<Observable<unknown>> =>
  (dispatch) => {
    // No screen may render the store between the two accounts.
    batch(() => {
      dispatch(removeMergeToken());
      dispatch(logout());
      dispatch({ type: resolve(LOGIN), payload: answer });
    });
    return dispatch(fetchAll());
  };
