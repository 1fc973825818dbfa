import { map, type Observable, of, switchMap } from 'rxjs';
import type { LoginAnswer } from '#/models/auth/loginAnswer';
import { removeMergeToken } from '#/services/app-context/actions';
import { fetchAll } from '#/services/full-load/fetchAll';
import { LOGIN } from '#/store/ActionTypes';
import { batch } from '#/store/batch';
import { resolve } from '#/store/requestActions';
import type { Thunk } from '#/store/types';
import { logout } from '../app-context/logout';
import { doLoginWithToken } from './actions';
import type { TokenLogin } from './requests';

/**
 * Exchanges a token from a launch address or a single sign-on for a session.
 * With the token of a merge, which belongs to the single sign-on that it was made for, the merged account takes the
 * place of the current one.
 */
export const loginWithToken =
  ({ token, mergeToken }: TokenLogin): Thunk<Observable<unknown>> =>
  (dispatch) => {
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
      dispatch(logout({ fromMerge: { into: answer._id } }));
      dispatch({ type: resolve(LOGIN), payload: answer });
    });
    return dispatch(fetchAll());
  };
