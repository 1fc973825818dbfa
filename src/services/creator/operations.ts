import type { Observable } from 'rxjs';
import { getMemberLoggedId } from '#/models/creator/account/memberSelectors';
import { compact } from '#/models/helpers/collections';
import type { Id } from '#/models/types';
import { fsaRequest, rawRequest } from '#/services/request/fsaRequest';
import { RefreshCreator } from '#/services/request/throttles';
import type { RequestSpec } from '#/services/request/types';
import type { RequestThunk, Thunk } from '#/store/types';

// The shapes of the back office's thunks. Each takes the arguments of the function that it is given.

/** Runs a request under an action type. `getData` gives what its three actions carry as `originalData`. */
export const operation =
  <Args extends unknown[], Body>(
    type: string,
    build: (...args: Args) => RequestSpec<Body>,
    getData?: NoInfer<(...args: Args) => unknown>,
  ) =>
  (...args: Args): RequestThunk<Body> =>
  (dispatch, getState) =>
    fsaRequest(dispatch, getState, build(...args), type, getData?.(...args));

/** Runs a request of which the store hears nothing. */
export const rawOperation =
  <Args extends unknown[], Body>(build: (...args: Args) => RequestSpec<Body>) =>
  (...args: Args): RequestThunk<Body> =>
  (dispatch, getState) =>
    rawRequest(dispatch, getState, build(...args));

/** Skips the fetch, and emits `undefined`, for a while after it has succeeded with equal arguments. */
export function throttled<Args extends unknown[], Value>(
  timeInSeconds: number,
  fetch: (...args: Args) => Thunk<Observable<Value>>,
) {
  const gate = RefreshCreator({ timeInSeconds });
  return (...args: Args): Thunk<Observable<Value | undefined>> =>
    (dispatch) =>
      gate({ func: () => dispatch(fetch(...args)), cacheKey: compact(args) });
}

/** A record that the server may not have yet. */
export type Unsaved<Saved> = Omit<Saved, '_id'> & { readonly _id?: Id };

export const isSaved = <Given extends { readonly _id?: Id }>(record: Given): record is Given & { readonly _id: Id } =>
  Boolean(record._id);

/** Updates a record that has an `_id`, and creates any other as the member's own. */
export const updateOrCreateOwned =
  <Given extends { readonly _id?: Id; readonly _ownerId?: Id }>(
    update: (record: NoInfer<Given> & { readonly _id: Id }) => RequestThunk,
    create: (record: Given) => RequestThunk,
  ) =>
  (record: Given): RequestThunk =>
  (dispatch, getState) =>
    dispatch(isSaved(record) ? update(record) : create({ ...record, _ownerId: getMemberLoggedId(getState()) }));
