import { defer, from, map, type Observable, switchMap } from 'rxjs';
import { dataURLtoFile } from '#/models/helpers/dataURLtoFile';
import { toCdnUrl } from '#/models/user/accountSettings';
import type { PickedImage } from '#/platform/pictures/imagePicker';
import { fileSystem } from '#/platform/storage/fileSystem';
import { GET_UPLOAD_PROFILE_PICTURE } from '#/store/ActionTypes';
import type { RequestThunk, Thunk } from '#/store/types';
import { fsaRequest } from '../request/fsaRequest';
import type { ApiResponse, RequestError } from '../request/types';
import { updateUserProfile } from './actions';
import { getUploadPicSignedUrl, type SignedUpload } from './requests';

/** Three steps: ask for a signed address, put the file there, save its public address. A failure ends it. */
export const changeProfilePicture =
  ({ url, path }: PickedImage): Thunk<Observable<unknown>> =>
  (dispatch) => {
    if (url) return dispatch(updateUserProfile({ fields: { thumbnail_url: url } }));

    const upload = ({ signedRequest }: SignedUpload) =>
      path.startsWith('data:')
        ? dispatch(uploadProfilePicture(dataURLtoFile(path), { signedRequest }))
        : uploadProfileImage({ signedRequest, contentType: 'image/jpg', sourceFilePath: path });
    return dispatch(getUploadPicUrl()).pipe(
      switchMap(({ body }) => upload(body).pipe(switchMap(() => dispatch(saveProfilePicture(body.url))))),
    );
  };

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
  return toResponse(fetch(signedRequest, { method: 'PUT', headers: storageHeaders(file.type), body: file }));
}

/** The same for a file on a device, where the system carries on with it in the background. */
export const uploadProfileImage = (file: { signedRequest: string; contentType: string; sourceFilePath: string }) =>
  defer(() => toResponse(fileSystem.upload(file.sourceFilePath, file.signedRequest, storageHeaders(file.contentType))));

const storageHeaders = (contentType: string) => ({ 'Content-Type': contentType, 'x-amz-acl': 'public-read' });

const toResponse = (upload: Promise<{ readonly status: number }>): Observable<ApiResponse> =>
  from(upload.catch(() => undefined)).pipe(
    map((answer) => {
      if (answer && answer.status >= 200 && answer.status < 300) return { status: answer.status, body: undefined };
      const message = answer ? `HTTP ${answer.status}` : 'The storage did not answer';
      throw { status: answer?.status, message, isNetworkError: true } satisfies RequestError;
    }),
  );
