/*
 * Holds the tracks by `_id`, fed by a list fetch, by single fetches and by content that was opened
 * directly. The list is taken as complete and replaces the map, while the other two put one track
 * into it and leave `status` and `since` as they are. A restored state keeps its tracks and its
 * mark but counts as not yet fetched in this run.
 */
import { indexBy } from '#/models/helpers/collections';
import type { Track, Tracks } from '#/models/tracks/track';
import type { ById, IsoDate, LoadingStatus } from '#/models/types';
import { CHANGE_OWNER_MEMBER_ID, FETCH_TRACK, FETCH_TRACKS, LOGOUT, STORE_CONTENT } from '#/store/ActionTypes';
import { REHYDRATE, type RehydrateAction } from '#/store/rehydrate';
import { type RequestActions, reject, resolve, type SuccessAction } from '#/store/requestActions';
import type { LeaveOrganisationAction, StoreContentAction } from '../lessons/sharedActions';
import { advanceSince, putRecord } from '../records';

export type TracksState = {
  readonly tracks: ById<Track>;
  readonly status: LoadingStatus;
  readonly since: IsoDate | null;
  readonly hasFetchTracks: boolean;
};

type Action =
  | RequestActions<typeof FETCH_TRACKS, { results: Tracks }>
  | SuccessAction<typeof FETCH_TRACK, Track>
  | StoreContentAction
  | RehydrateAction<'tracks', TracksState>
  | LeaveOrganisationAction;

const initialState: TracksState = { tracks: {}, status: null, since: null, hasFetchTracks: false };

export function tracksReducer(state = initialState, action: Action): TracksState {
  switch (action.type) {
    case FETCH_TRACKS:
      return { ...state, status: 'loading' };
    case resolve(FETCH_TRACKS):
      // The map is built from the results alone: with a and b stored, an answer of b and c leaves
      // b and c.
      return {
        tracks: indexBy(action.payload.results, '_id'),
        since: advanceSince(state.since, action.payload.results),
        status: 'loading-success',
        hasFetchTracks: true,
      };
    case reject(FETCH_TRACKS):
      return { ...state, status: 'loading-error', hasFetchTracks: true };
    case resolve(FETCH_TRACK):
      return { ...state, tracks: putRecord(state.tracks, action.payload) };
    case STORE_CONTENT:
      // Other slices receive this action too, so one meant for them, or one without content, must
      // give back the same state object.
      if (action.subType !== 'track' || !action.payload) return state;
      return { ...state, tracks: putRecord(state.tracks, action.payload) };
    case REHYDRATE: {
      const restored = action.payload.tracks;
      // The order of the spreads matters: the initial state fills what the saved one lacks, the
      // saved one overrides it, and the last two fields are reset whatever was saved.
      return restored ? { ...initialState, ...restored, status: null, hasFetchTracks: false } : state;
    }
    case LOGOUT:
    case CHANGE_OWNER_MEMBER_ID:
      return initialState;
    default:
      return state;
  }
}
