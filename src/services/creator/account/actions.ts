import { fsaRequest } from '#/services/request/fsaRequest';
import { fetchUserUrl } from '#/services/user/requests';
import {
  FETCH_INTERFACE_CONTEXT,
  FETCH_MEMBER_CONFIG,
  FETCH_MEMBER_OPTIONS,
  FETCH_USER_PROFILE,
} from '#/store/ActionTypes';
import type { RequestThunk } from '#/store/types';
import * as requests from './requests';

export const fetchMemberProfile = (): RequestThunk => (dispatch, getState) =>
  fsaRequest(dispatch, getState, fetchUserUrl(), FETCH_USER_PROFILE);

export const fetchConfig = (): RequestThunk => (dispatch, getState) =>
  fsaRequest(dispatch, getState, requests.fetchConfig(), FETCH_MEMBER_CONFIG);

export const fetchOptions = (): RequestThunk => (dispatch, getState) =>
  fsaRequest(dispatch, getState, requests.getOptions(), FETCH_MEMBER_OPTIONS);

/** What the back office remembers of its screens for this member: filters, list views, pickers. */
export const fetchInterfaceContext = (): RequestThunk => (dispatch, getState) =>
  fsaRequest(dispatch, getState, requests.fetchInterfaceContextUrl(), FETCH_INTERFACE_CONTEXT);
