import type { Terms } from '#/models/auth/terms';
import type { TosAcceptance } from '#/models/user/userProfile';
import { ACCEPT_TOS_VERSION, FETCH_CGU_CONTENT_AND_CONFIG } from '#/store/ActionTypes';
import type { RequestThunk, Thunk } from '#/store/types';
import { fsaRequest } from '../request/fsaRequest';
import * as requests from './requests';

export const fetchCguContentAndConfig =
  (locale?: string): RequestThunk<Terms | undefined> =>
  (dispatch, getState) =>
    fsaRequest(dispatch, getState, requests.fetchCguContentAndConfigUrl(locale), FETCH_CGU_CONTENT_AND_CONFIG);

/** Counts on this device at once. The synchronisation tells the server. */
export const acceptCgus =
  (version: number | undefined): Thunk =>
  (dispatch, getState) => {
    const acceptance = { version, _ownerMemberId: getState().appContextNatif._ownerMemberId };
    dispatch({ type: ACCEPT_TOS_VERSION, payload: acceptance, originalData: acceptance });
  };

export const sendTermsAcceptance =
  (acceptance: TosAcceptance): RequestThunk =>
  (dispatch, getState) =>
    fsaRequest(dispatch, getState, requests.acceptCgus(acceptance.version), ACCEPT_TOS_VERSION, acceptance);
