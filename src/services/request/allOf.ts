import { catchError, concat, defer, EMPTY, merge, type Observable, throwError } from 'rxjs';

/** Runs the requests side by side and lets each come to its end. Then it fails with the first failure, if any. */
export const allOf = (...requests: Observable<unknown>[]): Observable<unknown> =>
  defer(() => {
    const failures: unknown[] = [];
    const noteFailure = catchError((error) => {
      failures.push(error);
      return EMPTY;
    });
    const verdict = defer(() => (failures.length > 0 ? throwError(() => failures[0]) : EMPTY));
    return concat(merge(...requests.map(noteFailure)), verdict);
  });
