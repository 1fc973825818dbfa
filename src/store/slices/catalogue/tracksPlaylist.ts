import type { Track, Tracks } from '#/models/tracks/track';
import type { ById, IsoDate, LoadingStatus } from '#/models/types';
import { CHANGE_OWNER_MEMBER_ID, FETCH_PLAYLIST_TRACKS, LOGOUT } from '#/store/ActionTypes';
import { REHYDRATE, type RehydrateAction } from '#/store/rehydrate';
import { type RequestActions, reject, resolve } from '#/store/requestActions';
import type { LeaveOrganisationAction } from '../lessons/sharedActions';
import { advanceSince, putRecords } from '../records';

export type TracksPlaylistState = {
  /** The learner's own playlists, the favourites among them. */
  readonly tracks: ById<Track>;
  readonly status: LoadingStatus;
  readonly since: IsoDate | null;
  readonly hasFetch: boolean;
};

type Action =
  | RequestActions<typeof FETCH_PLAYLIST_TRACKS, { results: Tracks }>
  | RehydrateAction<'tracksPlaylist', TracksPlaylistState>
  | LeaveOrganisationAction;

const initialState: TracksPlaylistState = { tracks: {}, status: null, since: null, hasFetch: false };

export function tracksPlaylistReducer(state = initialState, action: Action): TracksPlaylistState {
  switch (action.type) {
    case FETCH_PLAYLIST_TRACKS:
      return { ...state, status: 'loading' };
    case resolve(FETCH_PLAYLIST_TRACKS):
      return {
        tracks: putRecords(state.tracks, action.payload.results),
        since: advanceSince(state.since, action.payload.results),
        status: 'loading-success',
        hasFetch: true,
      };
    case reject(FETCH_PLAYLIST_TRACKS):
      return { ...state, status: 'loading-error', hasFetch: true };
    case REHYDRATE: {
      const restored = action.payload.tracksPlaylist;
      return restored ? { ...initialState, ...restored, status: null, hasFetch: false } : state;
    }
    case LOGOUT:
    case CHANGE_OWNER_MEMBER_ID:
      return initialState;
    default:
      return state;
  }
}
