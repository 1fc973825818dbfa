import { isUserLogged } from '#/models/user/selectors';
import { goToLogin } from '#/navigation/actions/auth';
import { goToDefaultHomeRoute } from '#/navigation/actions/drawer';
import type { Thunk } from '#/store/types';

let isRedirecting = false;

/** Sends an action that no navigator knows to a safe place. When that is unknown too, the matter rests there. */
export const handleUnhandledAction = (): Thunk => (dispatch, getState) => {
  if (isRedirecting) return;
  isRedirecting = true;
  try {
    dispatch(isUserLogged(getState()) ? goToDefaultHomeRoute() : goToLogin());
  } finally {
    isRedirecting = false;
  }
};
