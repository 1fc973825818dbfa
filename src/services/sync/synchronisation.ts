import dayjs from 'dayjs';
import {
  catchError,
  concat,
  defer,
  EMPTY,
  merge,
  type Observable,
  of,
  repeat,
  retry,
  type Subscription,
  tap,
  throwError,
} from 'rxjs';
import { captureException, captureMessage } from '#/platform/reporting/crashReports';
import { fireAndForget } from '#/services/request/fireAndForget';
import { repeatObs } from '#/services/request/repeatObs';
import { isRequestError, wouldMeetAll } from '#/services/request/send';
import { fetchUser } from '#/services/user/actions';
import { watchSession } from '#/store/session';
import type { Thunk } from '#/store/types';
import { KINDS, SHARED, UNSHARED_KINDS } from './kinds';
import { fetchCopiesOfWaiting, forgetLastFetches } from './newestCopies';
import type { PendingSend, SharedKinds } from './outboxKind';

const PAUSE_BETWEEN_PASSES_MS = 3000;

let loop: Subscription | undefined;
const last: { pass?: number; need?: number; success?: number; error?: unknown } = {};
/** Of the pass under way, or the last one. */
let outcome = { hasSent: false, isBlocked: false };

/** Starts the one sender of all that was made on the device. Passes never overlap. */
export const startSynchronisation = (): Thunk<Subscription> => (dispatch) => {
  const pause = () => repeatObs(of(null), PAUSE_BETWEEN_PASSES_MS);
  // The profile that a start brings lacks the points of what was still waiting.
  let isCatchingUp = true;
  const catchUp = () => {
    // What the server refuses would wait for ever.
    isCatchingUp &&= outcome.hasSent || outcome.isBlocked;
    if (isCatchingUp && outcome.hasSent) fireAndForget(dispatch(fetchUser()));
  };
  loop ??= dispatch(syncTempData())
    .pipe(tap({ error: noteFailure, complete: catchUp }), repeat({ delay: pause }), retry({ delay: pause }))
    .subscribe();
  return loop;
};

/** Abandons the pass under way. Its records stay pending, and the server knows a repeat by its client id. */
export const stopSynchronisation = (): Thunk => () => {
  loop?.unsubscribe();
  loop = undefined;
};

export const resetSynchronisation = (): Thunk<Subscription> => (dispatch) => {
  dispatch(stopSynchronisation());
  return dispatch(startSynchronisation());
};

/** One pass for each subscription: the kinds side by side, the records of a kind one after another. */
export const syncTempData = (): Thunk<Observable<unknown>> => (dispatch, getState) =>
  defer(() => {
    last.pass = Date.now();
    outcome = { hasSent: false, isBlocked: false };
    // The copies of one organisation say nothing about what waits in another.
    const isSameSession = watchSession(getState);
    const shared = SHARED.map(({ kinds, lists }) => {
      const send = defer(() => (isSameSession() ? dispatch(sendAll(kinds)) : EMPTY));
      return concat(dispatch(fetchCopiesOfWaiting(lists)), send).pipe(catchError(endQuietly));
    });
    return merge(dispatch(sendAll(UNSHARED_KINDS)), ...shared);
  });

const sendAll =
  (kinds: SharedKinds['kinds']): Thunk<Observable<unknown>> =>
  (dispatch) =>
    defer(() => {
      const lists = dispatch(getSynchronisationActions(kinds)).filter((sends) => sends.length > 0);
      if (lists.length === 0) return EMPTY;
      last.need = Date.now();
      return merge(...lists.map(sendInTurn));
    });

/** For each kind, the requests of its pending records: built and announced, but not sent yet. */
export const getSynchronisationActions =
  (kinds: SharedKinds['kinds'] = KINDS): Thunk<PendingSend[][]> =>
  (dispatch) =>
    kinds.map((gather) => dispatch(gather));

export const getLastSyncDate = () => formatTime(last.pass);
export const getLastNeedSyncDate = () => formatTime(last.need);
export const getLastSuccessSyncDate = () => formatTime(last.success);
export const getLastSyncError = () => last.error;

/** A record that the server refuses stays pending, and holds back only the later records of its own subject. */
function sendInTurn(sends: readonly PendingSend[]) {
  const heldBack = new Set<string | undefined>();

  const attempt = ({ request, subject }: PendingSend) =>
    defer(() => (subject !== undefined && heldBack.has(subject) ? EMPTY : request)).pipe(
      tap(() => {
        last.success = Date.now();
        outcome.hasSent = true;
      }),
      catchError((error) => {
        noteFailure(error);
        if (wouldMeetAll(error)) {
          forgetLastFetches();
          return throwError(() => error);
        }
        heldBack.add(subject);
        return EMPTY;
      }),
    );

  return concat(...sends.map(attempt)).pipe(catchError(() => of({})));
}

function endQuietly(error: unknown) {
  last.need = Date.now();
  noteFailure(error);
  return EMPTY;
}

function noteFailure(error: unknown) {
  last.error = error;
  if (wouldMeetAll(error)) outcome.isBlocked = true;
  if (isRequestError(error)) return;
  captureMessage('Exception caught in polling');
  captureException(error);
}

const formatTime = (time: number | undefined) =>
  time === undefined ? 'No synchronisation date' : dayjs(time).format('LTS');
