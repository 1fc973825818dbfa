import { concat, defer, ignoreElements, lastValueFrom, Observable, repeat, retry, timer } from 'rxjs';
import type { DownloadedFile, QueueEntry } from '#/models/offline/offlineFile';
import { getNextFilesToDownload, isWaitingForDownload } from '#/models/offline/selectors';
import { runAfterInteractionsWithDelay } from '#/platform/runAfterInteractionsWithDelay';
import { FETCH_FILE, FETCH_FILES } from '#/store/ActionTypes';
import { reject, resolve } from '#/store/requestActions';
import type { Thunk } from '#/store/types';
import { discardDownloads, FileRefusal, fetchFileWithoutDispatch, isOnDisk } from './fetchFile';

const BATCH_SIZE = 10;
const IDLE_MS = 5000;
const BACK_OFF_STEP_MS = 250;
const MAX_FAILED_BATCHES = 30;

/** Fetches what the queues hold, batch after batch, for as long as it is subscribed to. Its 30th failed batch fails it. */
export const startDownloadProcess = (): Thunk<Observable<never>> => (dispatch, getState) => {
  // Addresses whose server is in trouble. They stay queued for the next start, and hold up no others until then.
  const postponed = new Set<string>();

  const nextBatch = defer(() => {
    const entries = getNextFilesToDownload(getState(), BATCH_SIZE + postponed.size)
      .filter(({ fileUrl }) => !postponed.has(fileUrl))
      .slice(0, BATCH_SIZE);
    return entries.length > 0 ? dispatch(fetchBatch(entries, postponed)) : timer(IDLE_MS);
  });

  return concat(nextBatch, endOfInteractions).pipe(
    ignoreElements(),
    repeat(),
    retry({ count: MAX_FAILED_BATCHES - 1, delay: (_error, failures) => timer(failures * BACK_OFF_STEP_MS) }),
  );
};

/** Ends only when all of its downloads have, so that batches never overlap. A failed one keeps what did arrive. */
const fetchBatch =
  (entries: readonly QueueEntry[], postponed: Set<string>): Thunk<Promise<void>> =>
  async (dispatch, getState) => {
    const files: DownloadedFile[] = [];
    const failures: unknown[] = [];

    await Promise.all(
      entries.map(async (entry) => {
        try {
          files.push(await lastValueFrom(fetchFileWithoutDispatch(entry)));
        } catch (error) {
          if (!(error instanceof FileRefusal)) failures.push(error);
          else if (error.code === 404) dispatch({ type: reject(FETCH_FILE), payload: { url: entry.fileUrl } });
          else postponed.add(entry.fileUrl);
        }
      }),
    );

    // A logout may have wiped the cache meanwhile, and a record must not outlive its file.
    const isThere = await Promise.all(files.map(isOnDisk));
    const wanted = files.filter(({ fileUrl }, index) => isThere[index] && isWaitingForDownload(getState(), fileUrl));
    if (wanted.length > 0 || failures.length === 0) dispatch({ type: resolve(FETCH_FILES), payload: wanted });
    await discardDownloads(files.filter((file) => !wanted.includes(file)));
    if (failures.length > 0) throw failures[0];
  };

const endOfInteractions = new Observable<never>((subscriber) =>
  runAfterInteractionsWithDelay(() => subscriber.complete()),
);
