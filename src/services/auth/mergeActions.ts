import type { Observable } from 'rxjs';
import { catchError, map, of, switchMap } from 'rxjs';
import { isRecord, optional } from '#/models/helpers/shapes';
import type { Id } from '#/models/types';
import type { UserProfile } from '#/models/user/userProfile';
import { apiRequest } from '#/services/request/apiRequest';
import { rawRequest } from '#/services/request/fsaRequest';
import { path } from '#/services/request/path';
import { isRequestError } from '#/services/request/send';
import { fetchUser, initMergeProcess, sendMergeAccountEmail } from '#/services/user/actions';
import type { RequestThunk, Thunk } from '#/store/types';
import { reloadEverything } from './reloadEverything';

/** Once the learner has followed the link in the e-mail, everything is loaded again. A failed check changes nothing. */
export const checkMergeStatusAndFetchData =
  ({ mergeTokenId }: { mergeTokenId: Id | undefined }): Thunk<Observable<unknown>> =>
  (dispatch, getState) =>
    rawRequest(dispatch, getState, fetchTokenCustomStatus({ tokenId: mergeTokenId ?? '' })).pipe(
      map(({ body }) => {
        if (body?.status === 'success') dispatch(reloadEverything());
        return null;
      }),
      // The token is gone: the profile tells what has become of the merge.
      catchError((error) => (isRequestError(error) && error.status === 404 ? dispatch(fetchUser()) : of(null))),
    );

export const initMergeProcessAndUpdateData =
  (target: { mergeIntoUserId: Id }): RequestThunk<UserProfile> =>
  (dispatch) =>
    dispatch(initMergeProcess(target)).pipe(switchMap(() => dispatch(fetchUser())));

export const sendMergeEmailAndUpdateData = (): RequestThunk<UserProfile> => (dispatch) =>
  dispatch(sendMergeAccountEmail()).pipe(switchMap(() => dispatch(fetchUser())));

const fetchTokenCustomStatus = ({ tokenId }: { tokenId: Id }) =>
  apiRequest<{ status?: string } | undefined>({
    path: path`/token/${tokenId}/custom-status`,
    accepts: optional(isRecord),
  });
