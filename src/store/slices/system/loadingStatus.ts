/*
 * Follows the lessons request through its three actions and keeps only the latest status, which is
 * `null` until the first request. If requests overlap, the last action to arrive decides.
 */
import type { LoadingStatus } from '#/models/types';
import { FETCH_ALL_PRIVATE_LESSONS } from '#/store/ActionTypes';
import { type RequestActions, reject, resolve } from '#/store/requestActions';

/** Where the request for the learner's lessons stands. Never written to the device, and untouched by a logout. */
export type LoadingStatusState = { readonly lessons: LoadingStatus };

type Action = RequestActions<typeof FETCH_ALL_PRIVATE_LESSONS>;

const initialState: LoadingStatusState = { lessons: null };

export function loadingStatusReducer(state = initialState, action: Action): LoadingStatusState {
  switch (action.type) {
    case FETCH_ALL_PRIVATE_LESSONS:
      return withStatus(state, 'loading');
    case resolve(FETCH_ALL_PRIVATE_LESSONS):
      return withStatus(state, 'loading-success');
    case reject(FETCH_ALL_PRIVATE_LESSONS):
      return withStatus(state, 'loading-error');
    default:
      return state;
  }
}

/**
 * Returns the same object for a repeated status, so a second request during `'loading'` causes no
 * state change.
 */
const withStatus = (state: LoadingStatusState, lessons: LoadingStatus) =>
  state.lessons === lessons ? state : { lessons };
