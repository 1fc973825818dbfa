import { SAVE_FCM_TOKEN } from '#/store/ActionTypes';
import type { RequestThunk } from '#/store/types';
import { apiRequest } from '../request/apiRequest';
import { fsaRequest } from '../request/fsaRequest';
import { path } from '../request/path';

/** The store keeps the key from the start of the request, so that the logout can withdraw it. */
export const saveFcmToken =
  (token: string): RequestThunk =>
  (dispatch, getState) =>
    fsaRequest(dispatch, getState, updateFcmToken(token), SAVE_FCM_TOKEN, { token });

const updateFcmToken = (key: string) =>
  apiRequest({ method: 'POST', scope: 'users', path: path`/me/pnkeys`, body: { key, type: 'fcm', userAgent: 'todo' } });
