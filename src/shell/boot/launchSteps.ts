import { defaultIfEmpty, map, type Observable, of, tap } from 'rxjs';
import { translate } from '#/i18n/translate';
import { getCurrentOwnerMemberId } from '#/models/app-context/selectors';
import type { AppCreationParams } from '#/models/launch/appCreationParams';
import { isStandaloneLaunch } from '#/models/launch/selectors';
import { isUserLogged } from '#/models/user/selectors';
import { hostPage } from '#/platform/browser/hostPage';
import { loginWithToken } from '#/services/auth/loginWithToken';
import { ignoreFailure } from '#/services/request/fireAndForget';
import { ACCOUNT_DISABLED } from '#/services/request/responseHandlers';
import type { RequestError } from '#/services/request/types';
import { defaultErrorToast } from '#/services/toasts/toast';
import { FETCH_LESSON, INIT_USER_FROM_TOKEN, LOGOUT } from '#/store/ActionTypes';
import { resolve } from '#/store/requestActions';
import { getCurrentState, getDispatch } from '#/store/store';
import type { Thunk } from '#/store/types';

/** Makes a standalone launch count as signed in. It is no credential: such a launch sends nothing. */
const STANDALONE_TOKEN = 'placebo-offline-marker';

/**
 * Signs out for a launch that brings its own token, or that opens "/login" or another organisation's page, and after a
 * standalone one. A merge does so itself, once it has succeeded: only then is it known whose the unsent work becomes.
 */
export function logoutUserIfNeeded({ appConfig, memberConfig, urlLaunchParams }: AppCreationParams): Observable<null> {
  const launchOwner = appConfig._ownerMemberId ?? memberConfig?._memberId ?? urlLaunchParams?.userId;
  const state = getCurrentState();
  const storedOwner = getCurrentOwnerMemberId(state);
  const pagePath = hostPage.getPath();
  const isOtherOwnersPage = pagePath !== undefined && storedOwner && launchOwner && storedOwner !== launchOwner;
  const asksForLogin = pagePath === '/login' && !hostPage.isRevisited();

  const bringsLogin = urlLaunchParams?.token && !urlLaunchParams.mergeToken;
  const isNobody = state.userProfile.token === STANDALONE_TOKEN && !isStandaloneLaunch(state);

  if (bringsLogin || isOtherOwnersPage || asksForLogin || isNobody) {
    getDispatch()({ type: LOGOUT, logoutConfig: { fromLaunch: true } });
  }
  return of(null);
}

/** A failure does not stop the boot: the app then starts signed out, and says why. */
export function loginUserIfNeeded({ urlLaunchParams }: AppCreationParams): Observable<null> {
  const { token, mergeToken } = urlLaunchParams ?? {};
  if (!token) return of(null);
  return getDispatch()(loginWithToken({ token, mergeToken })).pipe(
    tap({ error: sayWhy }),
    ignoreFailure(),
    map(() => null),
    defaultIfEmpty(null),
  );
}

function sayWhy({ status, response }: RequestError) {
  // This one has a text of its own.
  if (response?.body?.code === ACCOUNT_DISABLED) return;
  const text = translate(status ? 'global-user:login.authError' : 'global-user:login.networkUnavailable');
  defaultErrorToast({ text, duration: 5000 });
}

export const initStandaloneData = (): Thunk => (dispatch, getState) => {
  if (!isUserLogged(getState())) dispatch({ type: INIT_USER_FROM_TOKEN, token: STANDALONE_TOKEN });
  dispatch({ type: resolve(FETCH_LESSON), payload: hostPage.getInjectedLesson() });
};
