import { type MonoTypeOperatorFunction, pipe, tap } from 'rxjs';
import { ignoreFailure } from '#/services/request/fireAndForget';
import { defaultErrorToast } from './toast';

/** For a request that the learner waits for: a failure is told by the default toast, and ends the stream quietly. */
export const toastOnFailure = <T>(): MonoTypeOperatorFunction<T> =>
  pipe(tap({ error: () => defaultErrorToast() }), ignoreFailure());
