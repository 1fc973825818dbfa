import { concat, defer, type Observable, of, repeat, retry, type Subscription, tap } from 'rxjs';
import { getLocalUploadFiles, getRemainingFilesToUpload } from '#/models/tips/editing/uploads';
import { repeatObs } from '#/services/request/repeatObs';
import type { Thunk } from '#/store/types';
import { uploadFile } from './uploadFile';

const PAUSE_BETWEEN_PASSES_MS = 3000;
const LONGEST_WAIT_MS = 60_000;

let loop: Subscription | undefined;

/** Starts the one sender of tips' files: one at a time, pass after pass. Further calls do nothing. */
export const startTipUploadProcess = (): Thunk => (dispatch) => {
  const pause = () => repeatObs(of(null), PAUSE_BETWEEN_PASSES_MS);
  loop ??= dispatch(uploadWaitingFiles())
    .pipe(repeat({ delay: pause }), retry({ delay: pause }))
    .subscribe();
};

/** Abandons the file under way. Its entry stays, and is sent whole by the next start. */
export const stopTipUploadProcess = (): Thunk => () => {
  loop?.unsubscribe();
  loop = undefined;
};

/** One pass for each subscription. A file that fails again and again is sent whole each time, so ever less often. */
export const uploadWaitingFiles = (): Thunk<Observable<unknown>> => (dispatch, getState) => {
  const waits = new Map<string, { readonly ms: number; readonly end: number }>();

  const noteOutcome = (path: string) => {
    if (getLocalUploadFiles(getState())[path]?.status !== 'error') return void waits.delete(path);
    const ms = Math.min(2 * (waits.get(path)?.ms ?? PAUSE_BETWEEN_PASSES_MS / 2), LONGEST_WAIT_MS);
    waits.set(path, { ms, end: Date.now() + ms });
  };

  return defer(() => {
    const due = getRemainingFilesToUpload(getState()).filter(
      ({ sourceFilePath }) => Date.now() >= (waits.get(sourceFilePath)?.end ?? 0),
    );
    return concat(
      ...due.map(({ sourceFilePath }) =>
        dispatch(uploadFile(sourceFilePath)).pipe(tap({ complete: () => noteOutcome(sourceFilePath) })),
      ),
    );
  });
};
