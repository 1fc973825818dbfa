/*
 * Works out from the store what the offline downloader may still take and how far it has come. The
 * limit, less the space in use, gives the room left, and a room of 0 means full. That flag then
 * shapes both the next batch and the progress: a full cache holds back the ordinary queue and
 * counts as finished, while the priority queue is still handed out.
 */
import type { RootState } from '#/store/types';
import { getDesign } from '../design/selectors';
import { createSelector } from '../helpers/createSelector';
import { getLocalPath } from './localPaths';
import type { QueueEntry } from './offlineFile';

export const getOfflineFiles = (state: RootState) => state.offlineFiles.files;

export const getLocalPathFromState = (state: RootState, url: string | null | undefined) =>
  getLocalPath(getOfflineFiles(state), url);

export const getAllUnzipDirs = (state: RootState) => state.files.unzippedDirs;

export const getUnzipData = (state: RootState, zipLocalPath: string) => getAllUnzipDirs(state)[zipLocalPath];

/** The limit that the user chose, in megabytes like all sizes here. */
export const getOfflineCacheSize = (state: RootState) => state.files.offlineCacheSize;

/**
 * `??` keeps a chosen 0, which leaves no room, and falls back to the design on null or undefined.
 * With neither, the limit is 0 and the cache counts as full.
 */
export const getMaxAllowedCacheSize = (state: RootState): number =>
  getOfflineCacheSize(state) ?? getDesign(state)?.offlineCacheSize ?? 0;

export const getUsedCacheSize = (state: RootState) => state.offlineFiles.cacheSizeUsed;

/**
 * Kept at 0 or above, because `isAtMaxCacheSize` compares with exactly 0: a limit of 500 with 620
 * in use gives 0, not -120.
 */
export const getCachedSizeLeft = (state: RootState) =>
  Math.max(getMaxAllowedCacheSize(state) - getUsedCacheSize(state), 0);

export const isAtMaxCacheSize = (state: RootState) => getCachedSizeLeft(state) === 0;

const getPriorityQueue = (state: RootState) => state.offlineFiles.priorityFilesToDownload;

const getOrdinaryQueue = (state: RootState) => state.offlineFiles.filesToDownload;

/**
 * Both queues are keyed by URL, so the key alone decides, whatever its entry holds.
 */
export const isWaitingForDownload = (state: RootState, url: string) =>
  url in getPriorityQueue(state) || url in getOrdinaryQueue(state);

/** Priority files first; a full cache takes no others. */
export const getNextFilesToDownload = createSelector(
  [getPriorityQueue, getOrdinaryQueue, isAtMaxCacheSize, (_: RootState, count: number) => count],
  (priority, ordinary, isFull, count): readonly QueueEntry[] =>
    [...Object.values(priority), ...(isFull ? [] : Object.values(ordinary))].slice(0, count),
);

/** From 0 to 100; undefined while nothing is stored and nothing waits. */
export const getDownloadFilesProgress = createSelector(
  [getOfflineFiles, getOrdinaryQueue, isAtMaxCacheSize],
  (files, queue, isFull) => {
    // Must come before the count: ordinary files that wait behind a full cache would otherwise
    // hold the figure below 100.
    if (isFull) return 100;
    const stored = Object.keys(files).length;
    const total = stored + Object.keys(queue).length;
    // With 3 files stored and 1 queued this gives 75. The check for 0 avoids 0 / 0, which is NaN.
    return total === 0 ? undefined : (stored / total) * 100;
  },
);
