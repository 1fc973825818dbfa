import { catchError, EMPTY, type MonoTypeOperatorFunction } from 'rxjs';
import { resolve } from '#/store/requestActions';
import type { AppDispatch } from '#/store/types';
import { isAlreadyGone } from './send';

/**
 * For a word on something that others may remove: nobody needs it any more, and the success of `type` takes the record
 * out of its outbox.
 */
export const countGoneAsSent = <Answer>(
  dispatch: AppDispatch,
  type: string,
  record: unknown,
  payload?: unknown,
): MonoTypeOperatorFunction<Answer> =>
  catchError((error) => {
    if (!isAlreadyGone(error)) throw error;
    dispatch({ type: resolve(type), payload, originalData: record });
    return EMPTY;
  });
