/*
 * Turns failed outcomes into store actions and, for a lost session, a toast. Both handlers see the
 * same outcome and do nothing on a success, which has no `error`. They may both act on one
 * failure: a 503 dispatches SERVICE_TEMPORAY_UNAVAILABLE and then NETWORK_ERROR.
 */
import { translate } from '#/i18n/translate';
import { TOAST_TYPE, toast } from '#/services/toasts/toast';
import {
  LOGOUT,
  MUST_AGREE_WITH_TOS,
  NETWORK_ERROR,
  SERVICE_TEMPORAY_UNAVAILABLE,
  SET_ERROR_CODES_CONTAINER_CODE,
} from '#/store/ActionTypes';
import { bearer } from './apiRequest';
import { MUST_AGREE } from './send';
import type { ResponseHandler } from './types';

export const ACCOUNT_DISABLED = '00001';

/** Statuses that say something about the request. All others say that the server is out of reach. */
const DELIBERATE_STATUSES: readonly (number | undefined)[] = [400, 401, 402, 403, 404, 405, 409, 410, 500];

export const authErrorHandler: ResponseHandler = (dispatch, getState, { error }, request) => {
  const body = error?.response?.body;
  switch (error?.status) {
    case 503:
      dispatch({ type: SERVICE_TEMPORAY_UNAVAILABLE, res: error.response });
      break;
    case 403:
      if (body?.code === MUST_AGREE) dispatch({ type: MUST_AGREE_WITH_TOS, params: body.params });
      break;
    case 401: {
      const isDisabled = body?.code === ACCOUNT_DISABLED;
      if (isDisabled) dispatch({ type: SET_ERROR_CODES_CONTAINER_CODE, code: ACCOUNT_DISABLED });
      // A late refusal of an old token says nothing about whoever has signed in since.
      const { token } = getState().userProfile;
      // A refused POST does not log out, nor does a request that carried no token or another one.
      // The caller gets the error in all these cases.
      if (request.method !== 'POST' && token && request.headers.authorization === bearer(token)) {
        dispatch({ type: LOGOUT, logoutConfig: { keepDesign: true, fromAuthError: true } });
        // A disabled account gets no invitation to log in again; its code has been dispatched
        // above instead.
        if (!isDisabled) {
          const text = translate('global-user:sharedDevice.needLoginModal.description');
          toast({ type: TOAST_TYPE.WARNING, text, duration: 8000 });
        }
      }
      break;
    }
  }
};

export const networkErrorHandler: ResponseHandler = (dispatch, _getState, { error }) => {
  // A timeout has no status, and `undefined` is not in the list, so it counts as out of reach, as
  // do 429 and 502. A 404 does not.
  if (error && !DELIBERATE_STATUSES.includes(error.status)) dispatch({ type: NETWORK_ERROR });
};

export const DEFAULT_HANDLERS = [authErrorHandler, networkErrorHandler];
