import { map, type Observable, of } from 'rxjs';
import { getAllFilesWithId, getNonPriorityFiles, getPriorityFiles, sortFilesBySize } from '#/models/offline/fileLists';
import { getLocalPath } from '#/models/offline/localPaths';
import type { OfflineFile } from '#/models/offline/offlineFile';
import { getMaxAllowedCacheSize, getOfflineFiles, getUsedCacheSize } from '#/models/offline/selectors';
import type { Id } from '#/models/types';
import {
  PUT_OFFLINE_FILE_TO_DOWNLOAD_LIST,
  UPDATE_ALLOWED_MAX_FILE_SIZE,
  UPDATE_FILE_PRIORITY,
} from '#/store/ActionTypes';
import type { Thunk } from '#/store/types';
import { fireAndForget } from '../request/fireAndForget';
import { removeFilesFromDisk } from './actions';

/** Sets the cache's limit, in megabytes, and evicts the largest ordinary files down towards it. */
export const updateAllowedMaxFileSize =
  (size: number): Thunk =>
  (dispatch, getState) => {
    dispatch({ type: UPDATE_ALLOWED_MAX_FILE_SIZE, size });
    const largestFirst = sortFilesBySize(getNonPriorityFiles(getOfflineFiles(getState())), 'desc');
    const { evicted } = splitAtLimit(largestFirst, getUsedCacheSize(getState()), size);
    fireAndForget(dispatch(evict(evicted)));
  };

/** A finished lesson's files lose their priority: they become ordinary files, or make room. */
export const removePriorityFromFilesWithId =
  (id: Id): Thunk<Observable<null>> =>
  (dispatch, getState) => {
    const state = getState();
    const smallestFirst = sortFilesBySize(getAllFilesWithId(getPriorityFiles(getOfflineFiles(state)), id), 'asc');
    const { evicted, kept } = splitAtLimit(smallestFirst, getUsedCacheSize(state), getMaxAllowedCacheSize(state));
    if (kept.length === 0) return of(null);

    // The evicted ones too, or they would be fetched again at once.
    dispatch({ type: UPDATE_FILE_PRIORITY, payload: [...kept, ...evicted], newPriority: false });
    return dispatch(evict(evicted));
  };

/** Takes the files' sizes off `used` in turn. The file that brings it down to the limit is the first to be kept. */
function splitAtLimit(files: readonly OfflineFile[], used: number, limit: number) {
  const evicted: string[] = [];
  const kept: string[] = [];
  let total = used;
  for (const { fileUrl, size } of files) {
    total -= size;
    (total <= limit ? kept : evicted).push(fileUrl);
  }
  return { evicted, kept };
}

/** A copy that cannot be deleted keeps its record. */
const evict =
  (urls: readonly string[]): Thunk<Observable<null>> =>
  (dispatch, getState) => {
    if (urls.length === 0) return of(null);
    const files = getOfflineFiles(getState());
    return dispatch(removeFilesFromDisk(urls)).pipe(
      map((paths) => {
        const gone = new Set<string | undefined>(paths);
        const payload = urls.filter((url) => gone.has(getLocalPath(files, url)));
        dispatch({ type: PUT_OFFLINE_FILE_TO_DOWNLOAD_LIST, payload });
        return null;
      }),
    );
  };
