import { concatMap, identity, type Observable, repeat, timer } from 'rxjs';
import { ignoreFailure } from './fireAndForget';

type Polling<T> = { observableFn: () => Observable<T>; interval: number; keepPollingOnError?: boolean };

/** Waits `interval` ms both before and after each run: the next one starts twice that long after the last has ended. */
export const pollingOnComplete = <T>({ observableFn, interval, keepPollingOnError }: Polling<T>): Observable<T> =>
  timer(interval).pipe(
    concatMap(() => observableFn()),
    keepPollingOnError ? ignoreFailure() : identity,
    repeat({ delay: interval }),
  );
