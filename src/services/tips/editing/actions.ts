import { catchError, type Observable, of, tap, throwError } from 'rxjs';
import type { Tip } from '#/models/tips/tip';
import type { Id } from '#/models/types';
import { fsaRequest, rawRequest } from '#/services/request/fsaRequest';
import { isAlreadyGone } from '#/services/request/send';
import { RefreshCreator } from '#/services/request/throttles';
import {
  CREATE_OR_UPDATE_TIP,
  DELETE_TIP,
  FETCH_DELETED_TIPS,
  FETCH_EDIT_TIPS,
  FETCH_USERS_THAT_CAN_CREATE_TIPS,
  GET_SIGNED_REQUEST_URL,
  PUBLISH_TIP,
  RESTORE_DELETED_TIPS,
  UNPUBLISH_TIP,
} from '#/store/ActionTypes';
import { resolve } from '#/store/requestActions';
import type { RequestThunk, Thunk } from '#/store/types';
import * as requests from './requests';

/** Sends one local tip that is ready. */
export const createorUpdateTip =
  (tip: Tip): RequestThunk<Tip> =>
  (dispatch, getState) =>
    fsaRequest(dispatch, getState, requests.createTipsUrl(tip), CREATE_OR_UPDATE_TIP, tip);

export const publishTip =
  (tip: Tip): RequestThunk =>
  (dispatch, getState) =>
    fsaRequest(dispatch, getState, requests.getPublishTipUrl(tip), PUBLISH_TIP, tip);

export const unpublishTip =
  (tip: Tip): RequestThunk =>
  (dispatch, getState) =>
    fsaRequest(dispatch, getState, requests.getUnpublishTipUrl(tip), UNPUBLISH_TIP, tip);

export const deleteTip =
  (tip: Tip): RequestThunk =>
  (dispatch, getState) =>
    fsaRequest(dispatch, getState, requests.getDeleteTipUrl(tip), DELETE_TIP, tip);

/** Takes back a tip whose publication may have reached the server before its deletion. */
export const withdrawTip =
  (tip: Tip): Thunk<Observable<unknown>> =>
  (dispatch, getState) =>
    rawRequest(dispatch, getState, requests.getDeleteTipUrl(tip)).pipe(
      catchError((error) => (isAlreadyGone(error) ? of({}) : throwError(() => error))),
      tap(() => dispatch({ type: resolve(DELETE_TIP), payload: undefined, originalData: tip })),
    );

export const fetchDeletedTips = (): RequestThunk<Tip[]> => (dispatch, getState) =>
  fsaRequest(dispatch, getState, requests.getDeletedTipsUrl(), FETCH_DELETED_TIPS);

export const massRestoreDeletedTips =
  (tipIds: Iterable<Id>): RequestThunk<Tip[]> =>
  (dispatch, getState) =>
    fsaRequest(dispatch, getState, requests.massRestoreDeletedTipsUrl(tipIds), RESTORE_DELETED_TIPS);

export const fetchEditTips = (): RequestThunk<Tip[]> => (dispatch, getState) =>
  fsaRequest(dispatch, getState, requests.getFetchTipsByUserIdUrl(), FETCH_EDIT_TIPS, {
    known: getState().memberTips.tips,
  });

const editTipsGate = RefreshCreator({ timeInSeconds: 180 });

export const refreshEditTips = (): Thunk<Observable<unknown>> => (dispatch) =>
  editTipsGate({ func: () => dispatch(fetchEditTips()) });

export const fetchUsersThatCanCreateTips =
  ({ search }: { search?: string } = {}): RequestThunk =>
  (dispatch, getState) =>
    fsaRequest(
      dispatch,
      getState,
      requests.fetchUsersThatCanCreateTipsApiPoint(search),
      FETCH_USERS_THAT_CAN_CREATE_TIPS,
    );

export const getLargeFileSignedRequest =
  (fileName: string, mimeType: string): RequestThunk<requests.SignedUpload> =>
  (dispatch, getState) =>
    fsaRequest(dispatch, getState, requests.getLargeFileSignedRequestUrl(fileName, mimeType), GET_SIGNED_REQUEST_URL);
