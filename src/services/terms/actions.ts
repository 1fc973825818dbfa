import type { Terms } from '#/models/auth/terms';
import { ACCEPT_TOS_VERSION, FETCH_CGU_CONTENT_AND_CONFIG } from '#/store/ActionTypes';
import type { RequestThunk } from '#/store/types';
import { fsaRequest } from '../request/fsaRequest';
import * as requests from './requests';

export const fetchCguContentAndConfig =
  (locale?: string): RequestThunk<Terms | undefined> =>
  (dispatch, getState) =>
    fsaRequest(dispatch, getState, requests.fetchCguContentAndConfigUrl(locale), FETCH_CGU_CONTENT_AND_CONFIG);

/** The version counts as accepted on this device from the start of the request, whatever its answer. */
export const acceptCgus =
  (version: number | undefined): RequestThunk =>
  (dispatch, getState) => {
    const { _ownerMemberId } = getState().appContextNatif;
    return fsaRequest(dispatch, getState, requests.acceptCgus(version), ACCEPT_TOS_VERSION, {
      version,
      _ownerMemberId,
    });
  };
