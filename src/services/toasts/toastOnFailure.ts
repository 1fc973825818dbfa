import { catchError, EMPTY, type MonoTypeOperatorFunction } from 'rxjs';
import { reportUnlessRequest } from '#/services/request/fireAndForget';
import { defaultErrorToast, type ToastOptions } from './toast';

/** For a request that the learner waits for: a failure is told by the default toast, and ends the stream quietly. */
export const toastOnFailure = <T>(): MonoTypeOperatorFunction<T> =>
  catchError((error) => {
    toastFailure(error);
    return EMPTY;
  });

/** The same as a subscriber's `error`, where `complete` must mean success. */
export function toastFailure(error: unknown, options?: ToastOptions) {
  defaultErrorToast(options);
  reportUnlessRequest(error);
}
