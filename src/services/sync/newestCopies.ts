import { catchError, defer, EMPTY, ignoreElements, merge, type Observable, tap, throwError } from 'rxjs';
import { watchSession } from '#/store/session';
import type { RootState, Thunk } from '#/store/types';
import { ignoreFailure } from '../request/fireAndForget';
import { isRequestError } from '../request/send';
import { SHARED } from './kinds';
import type { NewestCopies } from './outboxKind';

/** Brings in what the learner has done elsewhere, for the slices to join it with what waits here. */
export const fetchNewestCopies = (): Thunk<Observable<unknown>> => (dispatch) =>
  merge(...SHARED.flatMap(({ lists }) => lists).map(({ fetch }) => dispatch(fetch()).pipe(ignoreFailure())));

/**
 * The same for what is about to be sent, as far as it has changed since the last time. It emits nothing, and fails while
 * they cannot be had.
 */
export const fetchCopiesOfWaiting =
  (lists: readonly NewestCopies[]): Thunk<Observable<never>> =>
  (dispatch, getState) =>
    defer(() => {
      const isSameSession = watchSession(getState);
      const due = lists.filter((list) => isDue(list, getState()));
      const requests = due.map((list) => {
        const { fetch, fetchWaiting = fetch, getWaiting } = list;
        const note = () => {
          failures.delete(list);
          if (isSameSession()) lastFetches.set(list, { time: Date.now(), waiting: new Set(getWaiting(getState())) });
        };
        return dispatch(fetchWaiting()).pipe(
          ignoreElements(),
          tap({ complete: note }),
          catchError((error) => (countFailures(list, error) < MAX_FAILURES ? throwError(() => error) : EMPTY)),
        );
      });
      return merge(...requests);
    });

/** For a send that had no answer: by the time that it is repeated, the learner may have gone on elsewhere. */
export const forgetLastFetches = () => lastFetches.clear();

/** What the server refuses is sent again with every pass, which isn't worth a new list each time. */
const PAUSE_WITHOUT_CHANGES_MS = 60_000;
const lastFetches = new Map<NewestCopies, { readonly time: number; readonly waiting: ReadonlySet<unknown> }>();

function isDue(list: NewestCopies, state: RootState) {
  const last = lastFetches.get(list);
  const isFresh = last && Date.now() < last.time + PAUSE_WITHOUT_CHANGES_MS;
  const isKnown = (record: unknown) => isFresh && (list.servesLaterChanges || last.waiting.has(record));
  return !list.getWaiting(state).every(isKnown);
}

/**
 * Sending without a list may put an older copy over a newer one, so a failure holds the learner's work back. But a list
 * that the server fails to give must not do so for ever.
 */
const MAX_FAILURES = 3;
const failures = new Map<NewestCopies, number>();

/** A dropped connection says nothing about the list. */
function countFailures(list: NewestCopies, error: unknown) {
  const isAnswer = !isRequestError(error) || error.status !== undefined;
  const count = (failures.get(list) ?? 0) + Number(isAnswer);
  failures.set(list, count);
  return count;
}
