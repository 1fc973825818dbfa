import { from, map, type Observable } from 'rxjs';
import { toCdnUrl } from '#/models/user/accountSettings';
import { GET_UPLOAD_PROFILE_PICTURE } from '#/store/ActionTypes';
import type { RequestThunk } from '#/store/types';
import { fsaRequest } from '../request/fsaRequest';
import type { ApiResponse, RequestError } from '../request/types';
import { updateUserProfile } from './actions';
import { getUploadPicSignedUrl, type SignedUpload } from './requests';

// A new picture takes three steps: ask for a signed address, put the file there, save its public address.

export const getUploadPicUrl =
  (mimeType?: string): RequestThunk<SignedUpload> =>
  (dispatch, getState) =>
    fsaRequest(dispatch, getState, getUploadPicSignedUrl(mimeType), GET_UPLOAD_PROFILE_PICTURE);

export const uploadProfilePicture =
  (file: Blob, upload: Pick<SignedUpload, 'signedRequest'>): RequestThunk =>
  () =>
    uploadProfilePictureUrl(file, upload);

/** `null` removes the picture. */
export const saveProfilePicture = (url: string | null) =>
  updateUserProfile({ fields: { thumbnail_url: url && toCdnUrl(url) } });

/** Starts at once. It goes to the storage, not to the API: no token is sent, and a refusal signs nobody out. */
export function uploadProfilePictureUrl(
  file: Blob,
  { signedRequest }: Pick<SignedUpload, 'signedRequest'>,
): Observable<ApiResponse> {
  const headers = { 'Content-Type': file.type, 'x-amz-acl': 'public-read' };
  const upload = fetch(signedRequest, { method: 'PUT', headers, body: file }).catch(() => undefined);
  return from(upload).pipe(
    map((answer) => {
      if (answer?.ok) return { status: answer.status, body: undefined };
      const message = answer ? `HTTP ${answer.status}` : 'The storage did not answer';
      throw { status: answer?.status, message, isNetworkError: true } satisfies RequestError;
    }),
  );
}
