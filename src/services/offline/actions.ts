import { catchError, concat, concatMap, EMPTY, forkJoin, map, type Observable, of, tap } from 'rxjs';
import { compact } from '#/models/helpers/collections';
import { getPrivateLessonFromId } from '#/models/lessons/mergedLessons';
import {
  DOCUMENTS_FOLDER,
  getLocalPath,
  getUnzippedFolderLocalPath,
  OFFLINE_FOLDER,
} from '#/models/offline/localPaths';
import type { UnzipData } from '#/models/offline/offlineFile';
import { getAllUnzipDirs, getLocalPathFromState, getOfflineFiles, getUnzipData } from '#/models/offline/selectors';
import type { Id } from '#/models/types';
import { captureException } from '#/platform/reporting/crashReports';
import {
  CLEAN_ALL_OFFLINE_DATA,
  CLEAN_SCORM_OFFLINE_DATA,
  CLEAN_UNZIPPED,
  DOWNLOAD_LESSON_MEDIAS,
  REMOVE_OFFLINE_FILE_DEFINITLY,
} from '#/store/ActionTypes';
import type { Thunk } from '#/store/types';
import { removeFile, removeFiles } from './fileOperations';

type StreamThunk<Value = unknown> = Thunk<Observable<Value>>;

/** Deletes the local copies of the addresses and yields the local paths that are gone. Their records stay. */
export const removeFilesFromDisk =
  (urls: readonly string[]): StreamThunk<string[]> =>
  (_dispatch, getState) => {
    const files = getOfflineFiles(getState());
    return removeFiles(compact(urls.map((url) => getLocalPath(files, url))));
  };

/** For a copy that fails to load: it is deleted, and its address is never fetched again. */
export const eraseOfflineFile =
  (url: string): StreamThunk =>
  (dispatch, getState) => {
    const path = getLocalPathFromState(getState(), url);
    if (!path) return of(null);
    return removeFile(path).pipe(tap(() => dispatch({ type: REMOVE_OFFLINE_FILE_DEFINITLY, payload: url })));
  };

/** Deletes a package's archive and its unpacked folder. The archive's record stays. */
export const removeScormDataFromDiskAndState =
  (url: string): StreamThunk =>
  (dispatch, getState) => {
    const zipPath = getLocalPathFromState(getState(), url);
    if (!zipPath) return of(null);
    const unzipData = getUnzipData(getState(), zipPath);
    dispatch({ type: CLEAN_UNZIPPED, url: zipPath });
    return forkJoin(pathsOfPackage(zipPath, unzipData).map(removeFile));
  };

/** Goes on past a package that cannot be deleted. That one stays listed, and fails the stream in the end. */
export const deleteAllSCORMFiles = (): StreamThunk => (dispatch, getState) => {
  const packages = Object.entries(getAllUnzipDirs(getState()));
  if (packages.length === 0) return EMPTY;

  const remove = ([zipPath, unzipData]: [string, UnzipData]) =>
    concat(...pathsOfPackage(zipPath, unzipData).map(removeFile)).pipe(
      map(() => zipPath),
      catchError((error) => {
        captureException(error);
        return of(undefined);
      }),
    );
  return forkJoin(packages.map(remove)).pipe(
    tap((outcomes) => {
      const removed = compact(outcomes);
      if (removed.length === packages.length) return void dispatch({ type: CLEAN_SCORM_OFFLINE_DATA });
      for (const url of removed) dispatch({ type: CLEAN_UNZIPPED, url });
      throw new Error('Some packages could not be deleted');
    }),
  );
};

/** With the unpacked packages and the documents that have been read. */
export const destroyAllOfflineFiles = (): StreamThunk => (dispatch, getState) => {
  const packages = Object.entries(getAllUnzipDirs(getState())).flatMap((entry) => pathsOfPackage(...entry));
  return removeFiles([...packages, DOCUMENTS_FOLDER]).pipe(
    concatMap(() => removeFile(OFFLINE_FOLDER)),
    tap(() => dispatch({ type: CLEAN_ALL_OFFLINE_DATA })),
  );
};

function pathsOfPackage(zipPath: string, unzipData: UnzipData | undefined): string[] {
  return unzipData && isInsideCache(unzipData.dir) ? [getUnzippedFolderLocalPath(unzipData), zipPath] : [zipPath];
}

/** The folder's name comes from the server and from the archive: it must not be the cache itself, nor lead out of it. */
function isInsideCache(dir: string) {
  const segments = dir.replace(/%2e/gi, '.').split(/\/|%2f/i);
  return !segments.includes('..') && segments.some((segment) => segment !== '' && segment !== '.');
}

/** Puts the lesson's media at the head of the download queue. */
export const downloadLessonMedias =
  (lessonId: Id): Thunk =>
  (dispatch, getState) => {
    const lesson = getPrivateLessonFromId(getState(), lessonId);
    if (lesson) dispatch({ type: DOWNLOAD_LESSON_MEDIAS, payload: lesson });
  };
