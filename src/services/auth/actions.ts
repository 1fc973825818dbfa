import { CHECK_LOGIN, CHECK_LOGIN_WITH_LMS, FACEBOOK_LOGIN, LOGIN, LOGOUT } from '#/store/ActionTypes';
import * as requests from './requests';
import { runAs } from './runAs';

export const checkLogin = runAs(CHECK_LOGIN, requests.checkLogin);
export const checkLoginWithLms = runAs(CHECK_LOGIN_WITH_LMS, requests.checkLoginWithLmsUrl);

export const doLoginMobile = runAs(LOGIN, requests.loginMobile);
export const doLoginExtData = runAs(LOGIN, requests.loginExtData);
export const doLoginWbt = runAs(LOGIN, requests.loginWbt);
export const doLoginCrossKn = runAs(LOGIN, requests.loginCross);
export const doLoginZEFT2 = runAs(LOGIN, requests.loginZEFT);
export const doLoginGoogle = runAs(LOGIN, requests.loginGoogleToken);
export const doLoginLdap = runAs(LOGIN, requests.loginLdap);
export const doLogin = runAs(LOGIN, requests.login);
export const doFacebookLogin = runAs(FACEBOOK_LOGIN, requests.facebookLogin);

/** Under another `dispatchedAction`, the answer opens no session. */
export const doLoginWithToken = ({
  dispatchedAction = LOGIN,
  ...tokens
}: requests.TokenLogin & { dispatchedAction?: string }) => runAs(dispatchedAction, requests.loginWithToken)(tokens);

/** Its start action is `LOGOUT` itself: the store has forgotten the token by the time the request is built. */
export const doLogout = runAs(LOGOUT, requests.logout);
