import { type MonoTypeOperatorFunction, retry, throwError, timer } from 'rxjs';
import { wouldMeetAll } from './send';

const RETRY_DELAY_MS = 2000;

/** Sends a request again for as long as the server is out of reach. What it refuses still fails. */
export const untilAnswered = <T>(mayPass = wouldMeetAll): MonoTypeOperatorFunction<T> =>
  retry({ delay: (error) => (mayPass(error) ? timer(RETRY_DELAY_MS) : throwError(() => error)) });
