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

/** How often each address has failed. Those that have not go first: a host that is gone must not hold up the others. */
type Failures = Map<string, number>;

/** An address whose server is in trouble stays queued, and is left alone until the app is started again. */
const UNTIL_NEXT_START = Number.POSITIVE_INFINITY;

/**
 * Fetches what the queues hold, batch after batch, for as long as it is subscribed to. After its 30th failed batch an
 * address has one try: whatever has failed is left alone until the next start, and holds up nothing that comes later.
 */
export const startDownloadProcess = (): Thunk<Observable<never>> => (dispatch, getState) => {
  const failures: Failures = new Map();
  const countFailures = ({ fileUrl }: QueueEntry) => failures.get(fileUrl) ?? 0;
  let allowedFailures = UNTIL_NEXT_START;

  const nextBatch = defer(() => {
    const entries = getNextFilesToDownload(getState(), BATCH_SIZE + failures.size)
      .filter((entry) => countFailures(entry) < allowedFailures)
      .sort((one, other) => countFailures(one) - countFailures(other))
      .slice(0, BATCH_SIZE);
    return entries.length > 0 ? dispatch(fetchBatch(entries, failures)) : timer(IDLE_MS);
  });

  const backOff = (_error: unknown, failedBatches: number) => {
    if (failedBatches >= MAX_FAILED_BATCHES) allowedFailures = 1;
    return timer(Math.min(failedBatches, MAX_FAILED_BATCHES) * BACK_OFF_STEP_MS);
  };

  return concat(nextBatch, endOfInteractions).pipe(ignoreElements(), repeat(), retry({ delay: backOff }));
};

/** Ends only when all of its downloads have, so that batches never overlap. A failed one keeps what did arrive. */
const fetchBatch =
  (entries: readonly QueueEntry[], failures: Failures): Thunk<Promise<void>> =>
  async (dispatch, getState) => {
    const files: DownloadedFile[] = [];
    const errors: unknown[] = [];

    await Promise.all(
      entries.map(async (entry) => {
        try {
          files.push(await lastValueFrom(fetchFileWithoutDispatch(entry)));
        } catch (error) {
          const { fileUrl } = entry;
          if (!(error instanceof FileRefusal)) {
            errors.push(error);
            failures.set(fileUrl, (failures.get(fileUrl) ?? 0) + 1);
          } else if (error.code === 404) dispatch({ type: reject(FETCH_FILE), payload: { url: fileUrl } });
          else failures.set(fileUrl, UNTIL_NEXT_START);
        }
      }),
    );

    // A logout may have wiped the cache meanwhile, and a record must not outlive its file.
    const isThere = await Promise.all(files.map(isOnDisk));
    const wanted = files.filter(({ fileUrl }, index) => isThere[index] && isWaitingForDownload(getState(), fileUrl));
    if (wanted.length > 0 || errors.length === 0) dispatch({ type: resolve(FETCH_FILES), payload: wanted });
    await discardDownloads(files.filter((file) => !wanted.includes(file)));
    if (errors.length > 0) throw errors[0];
  };

const endOfInteractions = new Observable<never>((subscriber) =>
  runAfterInteractionsWithDelay(() => subscriber.complete()),
);
