/*
 * Records a change of mood in the store first and sends it later. `toggleTipMood` leaves a waiting
 * change there, and `handleTipsMetricsAction` turns one into a write followed by a read of the
 * tip's counts. That read carries the change along, and its answer is what confirms it. The other
 * fetches load counts and the user's own moods without touching a waiting change themselves.
 */
import { concatMap, type Observable, of } from 'rxjs';
import { createClientId } from '#/models/ids';
import { getTipsAllUserMetrics, getTipsUserMetrics, hasMoodOnTips } from '#/models/tips/moods/moodSelectors';
import type { Mood, TipsMoodAction } from '#/models/tips/moods/moods';
import type { Tip, TipMetrics } from '#/models/tips/tip';
import type { Id } from '#/models/types';
import { countGoneAsSent } from '#/services/request/countGoneAsSent';
import { fsaRequest } from '#/services/request/fsaRequest';
import { MaxRefresh } from '#/services/request/throttles';
import type { RequestSpec } from '#/services/request/types';
import {
  ADD_USER_TIPS_METRIC_ACTION,
  FETCH_TIP_METRICS,
  FETCH_TIP_METRICS_FROM_ACTION,
  FETCH_USER_TIPS_METRICS,
} from '#/store/ActionTypes';
import type { RequestThunk, Thunk } from '#/store/types';
import * as requests from './requests';

export const fetchUserTipsMetrics = (): RequestThunk => (dispatch, getState) =>
  fsaRequest(dispatch, getState, requests.fetchUserTipsMetricsUrl(), FETCH_USER_TIPS_METRICS, {
    known: getTipsAllUserMetrics(getState()),
  });

/**
 * One gate for the whole module, so all callers of `refreshTipsMetrics` share its limit. A direct
 * `fetchUserTipsMetrics` does not pass through it.
 */
const moodsGate = MaxRefresh(30);

export const refreshTipsMetrics = (): RequestThunk => (dispatch) => moodsGate(() => dispatch(fetchUserTipsMetrics()));

export const fetchTipMetrics =
  (tip: { tipCid: string; creatorId?: Id }): RequestThunk<TipMetrics> =>
  (dispatch, getState) =>
    fsaRequest(dispatch, getState, requests.fetchTipMetricsUrl(tip.tipCid), FETCH_TIP_METRICS, tip);

/** Takes the place of any change that still waits on that tip. */
export const addTipsMetricsAction = (change: Omit<TipsMoodAction, 'uid'>) =>
  ({ type: ADD_USER_TIPS_METRIC_ACTION, action: { ...change, uid: createClientId() } }) as const;

/** Gives the mood, in place of any other, or takes it back. A tip that the server does not have yet takes none. */
export const toggleTipMood =
  ({ _id: tipsId, cid: tipsCid }: Tip, moodType: Mood): Thunk =>
  (dispatch, getState) => {
    // The write is addressed by `tipsId`, so a change without it could not be sent.
    if (!tipsId) return;
    // The selector counts waiting changes too. A second press before anything was sent therefore
    // sees the mood as given and takes it back.
    const type = hasMoodOnTips(getTipsUserMetrics(getState(), tipsId), moodType) ? 'REMOVE_MOOD' : 'ADD_MOOD';
    dispatch(addTipsMetricsAction({ type, moodType, tipsId, tipsCid }));
  };

/** Sends one waiting change of mood. */
export const handleTipsMetricsAction =
  (action?: TipsMoodAction): Thunk<Observable<unknown>> =>
  (dispatch) => {
    switch (action?.type) {
      case 'ADD_MOOD':
        return dispatch(addTipsMoodAndFetchMetrics(action));
      case 'REMOVE_MOOD':
        return dispatch(removeTipsMoodAndFetchMetrics(action));
      default:
        // Sends nothing but still yields once, so a caller that waits for the last value gets one
        // instead of an error about an empty stream.
        return of({});
    }
  };

export const addTipsMoodAndFetchMetrics = (action: TipsMoodAction) =>
  writeMoodAndFetchMetrics(requests.rateTipsUrl(action), action);

export const removeTipsMoodAndFetchMetrics = (action: TipsMoodAction) =>
  writeMoodAndFetchMetrics(requests.removeTipsUrl(action), action);

/** No slice reduces it: a change is confirmed by the counts that are fetched after it. */
const WRITE_TIP_MOOD = 'WRITE_TIP_MOOD';

const writeMoodAndFetchMetrics =
  (write: RequestSpec, action: TipsMoodAction): RequestThunk<TipMetrics> =>
  (dispatch, getState) => {
    // The counts are addressed by the cid, the write by the id. This is why a waiting change
    // carries both.
    const read = requests.fetchTipMetricsUrl(action.tipsCid);
    // The read has to follow the write, or it could bring counts from before the change. If the
    // write fails, the read is not made. `countGoneAsSent` stands last, so that it sees the
    // failures of both.
    return fsaRequest(dispatch, getState, write, WRITE_TIP_MOOD).pipe(
      concatMap(() => fsaRequest(dispatch, getState, read, FETCH_TIP_METRICS_FROM_ACTION, action)),
      countGoneAsSent(dispatch, FETCH_TIP_METRICS_FROM_ACTION, action, {}),
    );
  };
