import { map, type Observable, of, switchMap } from 'rxjs';
import { getMergeTokenValue } from '#/models/app-context/selectors';
import type { LoginAnswer } from '#/models/auth/loginAnswer';
import { removeMergeToken } from '#/services/app-context/actions';
import { fetchAll } from '#/services/full-load/fetchAll';
import { LOGIN } from '#/store/ActionTypes';
import { batch } from '#/store/batch';
import { resolve } from '#/store/requestActions';
import type { Thunk } from '#/store/types';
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
      dispatch(logout({ fromMerge: true }));
      dispatch({ type: resolve(LOGIN), payload: answer });
    });
    return dispatch(fetchAll());
  };
