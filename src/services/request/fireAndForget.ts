import { catchError, EMPTY, type MonoTypeOperatorFunction, type Observable, type Subscription } from 'rxjs';
import { captureException } from '#/platform/reporting/crashReports';
import { isRequestError } from './send';

/** Runs a request whose failure action says all there is to say. */
export const fireAndForget = (request: Observable<unknown>): Subscription => request.pipe(ignoreFailure()).subscribe();

/** Ends the stream quietly when a request fails. */
export const ignoreFailure = <T>(): MonoTypeOperatorFunction<T> =>
  catchError((error) => {
    reportUnlessRequest(error);
    return EMPTY;
  });

/** Any error but a failed request is a bug. */
export function reportUnlessRequest(error: unknown) {
  if (!isRequestError(error)) captureException(error);
}
