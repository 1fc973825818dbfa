/*
 * Starts loading the configuration without waiting for it, and only if the state already holds a
 * logged user.
 */
import { isUserLogged } from '#/models/user/selectors';
import { fetchConfig } from '#/services/config/actions';
import { fireAndForget } from '#/services/request/fireAndForget';
import type { Thunk } from '#/store/types';

export const afterLogin = (): Thunk => (dispatch, getState) => {
  if (isUserLogged(getState())) fireAndForget(dispatch(fetchConfig()));
};
