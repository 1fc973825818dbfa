import { concatWith, filter, type Observable, switchMap, timer } from 'rxjs';
import type { LoginAnswer } from '#/models/auth/loginAnswer';
import { fetchAllDesigns } from '#/services/config/actions';
import { ignoreFailure } from '#/services/request/fireAndForget';
import type { RequestThunk, Thunk } from '#/store/types';

/** Long enough for the button's spinner to be seen, however fast the server is. */
export const REQUEST_DELAY_MS = 500;

const CONFIG_DELAY_MS = 50;

/**
 * Signs in or creates the account, then fetches the designs. It completes when the configuration is due, and fails
 * only if the sign-in does: the full load asks for the designs again.
 */
export const openSession =
  (request: RequestThunk<LoginAnswer | undefined>, delayMs = REQUEST_DELAY_MS): Thunk<Observable<unknown>> =>
  (dispatch) =>
    timer(delayMs).pipe(
      switchMap(() => dispatch(request)),
      filter(({ body }) => Boolean(body)),
      switchMap(() => dispatch(fetchAllDesigns()).pipe(ignoreFailure())),
      concatWith(timer(CONFIG_DELAY_MS)),
    );
