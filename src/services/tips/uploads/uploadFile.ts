import { catchError, concat, defer, EMPTY, ignoreElements, Observable, of, switchMap, tap, throttleTime } from 'rxjs';
import { getMimeTypeFromFileName } from '#/models/offline/mimeTypes';
import { isDataUrl } from '#/models/tips/editing/tipFiles';
import { getLocalUploadFiles } from '#/models/tips/editing/uploads';
import { getFileNameFromUrl, getFilePathWithoutPrefix } from '#/platform/storage/filePaths';
import { fileSystem } from '#/platform/storage/fileSystem';
import { isRequestError, wouldMeetAll } from '#/services/request/send';
import type { Thunk } from '#/store/types';
import { getLargeFileSignedRequest } from '../editing/actions';
import {
  tipFileUploadError,
  tipFileUploadProgress,
  tipFileUploadSuccess,
  tipStartFileUpload,
} from '../editing/uploadActions';
import { findStoredFile } from './findStoredFile';

const PROGRESS_INTERVAL_MS = 250;

/**
 * Yields the file's final address. A refusal marks its entry and yields nothing; only what every other file would
 * meet too, such as a lost network, fails it.
 */
export const uploadFile =
  (sourceFilePath: string): Thunk<Observable<{ url: string }>> =>
  (dispatch, getState) =>
    defer(() => {
      const isWanted = () => sourceFilePath in getLocalUploadFiles(getState());
      if (!isWanted()) return EMPTY;

      const { name, mimeType } = describeFile(sourceFilePath);
      dispatch(tipStartFileUpload({ sourceFilePath }));
      return dispatch(getLargeFileSignedRequest(name, mimeType)).pipe(
        switchMap(({ body: { signedRequest, url } }) =>
          concat(
            putFile(sourceFilePath, signedRequest, mimeType, isWanted).pipe(
              throttleTime(PROGRESS_INTERVAL_MS),
              tap((progress) => dispatch(tipFileUploadProgress({ sourceFilePath, progress }))),
              ignoreElements(),
            ),
            defer(() => {
              dispatch(tipFileUploadSuccess({ sourceFilePath, finalUrl: url }));
              return of({ url });
            }),
          ),
        ),
        catchError((error) => {
          if (wouldMeetAll(error)) throw error;
          dispatch(tipFileUploadError({ sourceFilePath, error: toReason(error) }));
          return EMPTY;
        }),
      );
    });

function describeFile(path: string) {
  if (isDataUrl(path)) {
    const mimeType = path.slice('data:'.length, path.indexOf(';'));
    return { name: `cover.${mimeType.replace(/^.*\//, '')}`, mimeType };
  }
  const name = getFileNameFromUrl(getFilePathWithoutPrefix(path));
  return { name, mimeType: getMimeTypeFromFileName(name) };
}

/** Yields the percentage that has been sent, and completes once the storage has the file. */
const putFile = (path: string, signedRequest: string, mimeType: string, isWanted: () => boolean) =>
  new Observable<number>((subscriber) => {
    const transfer = new AbortController();
    const headers = { 'content-type': mimeType, 'x-amz-acl': 'public-read' };
    const onProgress = (fraction: number) => {
      if (isWanted()) subscriber.next(Math.round(fraction * 100));
      else transfer.abort();
    };
    findStoredFile(path)
      .then((file) => fileSystem.upload(file, signedRequest, headers, { onProgress, signal: transfer.signal }))
      .then(({ status }) => {
        if (status >= 200 && status < 300) subscriber.complete();
        else subscriber.error(new StorageRefusal(status));
      })
      .catch((error) => subscriber.error(error));
    return () => transfer.abort();
  });

class StorageRefusal extends Error {
  constructor(readonly status: number) {
    super(`HTTP ${status}`);
  }
}

const toReason = (error: unknown) =>
  error instanceof StorageRefusal || isRequestError(error) ? error.status : String(error);
