/*
 * Holds the learner's playlists together with the favourite changes that the server has not
 * confirmed yet. A change is stored under its lesson when it is made, and leaves when it is
 * dropped or when the request that carried it succeeds. Fetched playlists are put among the stored
 * ones and do not touch the waiting changes. Both survive a restart, and both go at a logout or a
 * change of organisation.
 */
import { omitKeys } from '#/models/helpers/collections';
import type { FavoriteChange, Track, Tracks } from '#/models/tracks/track';
import type { ById, IsoDate, LoadingStatus } from '#/models/types';
import {
  ADD_LESSON_TO_PLAYLIST_TRACK,
  CHANGE_FAVORITE,
  CHANGE_OWNER_MEMBER_ID,
  DROP_FAVORITE_CHANGE,
  FETCH_PLAYLIST_TRACKS,
  LOGOUT,
  REMOVE_LESSON_FROM_PLAYLIST_TRACK,
} from '#/store/ActionTypes';
import { REHYDRATE, type RehydrateAction } from '#/store/rehydrate';
import { type RequestActions, reject, resolve } from '#/store/requestActions';
import type { LeaveOrganisationAction, PlaylistChangeAction } from '../lessons/sharedActions';
import { advanceSince, putRecords } from '../records';

export type TracksPlaylistState = {
  /** The learner's own playlists, the favourites among them. */
  readonly tracks: ById<Track>;
  /** By lesson, what waits to be sent. */
  readonly favoriteChanges: ById<FavoriteChange>;
  readonly status: LoadingStatus;
  readonly since: IsoDate | null;
  readonly hasFetch: boolean;
};

type Action =
  | RequestActions<typeof FETCH_PLAYLIST_TRACKS, { results: Tracks }>
  | { type: typeof CHANGE_FAVORITE | typeof DROP_FAVORITE_CHANGE; change: FavoriteChange }
  | PlaylistChangeAction
  | RehydrateAction<'tracksPlaylist', TracksPlaylistState>
  | LeaveOrganisationAction;

const initialState: TracksPlaylistState = {
  tracks: {},
  favoriteChanges: {},
  status: null,
  since: null,
  hasFetch: false,
};

export function tracksPlaylistReducer(state = initialState, action: Action): TracksPlaylistState {
  switch (action.type) {
    case FETCH_PLAYLIST_TRACKS:
      return { ...state, status: 'loading' };
    case resolve(FETCH_PLAYLIST_TRACKS):
      // The spread of the state carries `favoriteChanges` over; without it an answer would lose
      // what waits to be sent.
      return {
        ...state,
        tracks: putRecords(state.tracks, action.payload.results),
        since: advanceSince(state.since, action.payload.results),
        status: 'loading-success',
        hasFetch: true,
      };
    case reject(FETCH_PLAYLIST_TRACKS):
      return { ...state, status: 'loading-error', hasFetch: true };

    case CHANGE_FAVORITE: {
      const { change } = action;
      // One entry for each lesson: marking a lesson and then unmarking it leaves only the second
      // change.
      return { ...state, favoriteChanges: { ...state.favoriteChanges, [change.lessonId]: change } };
    }
    case DROP_FAVORITE_CHANGE:
      return withoutChange(state, action.change);
    case resolve(ADD_LESSON_TO_PLAYLIST_TRACK):
    case resolve(REMOVE_LESSON_FROM_PLAYLIST_TRACK):
      // The request hands back the change it was sent with as `originalData`. A failed request has
      // no case here, so its change goes on waiting.
      return withoutChange(state, action.originalData);

    case REHYDRATE: {
      const restored = action.payload.tracksPlaylist;
      // `favoriteChanges` comes back with the saved state, while the progress of the fetch starts
      // anew.
      return restored ? { ...initialState, ...restored, status: null, hasFetch: false } : state;
    }
    case LOGOUT:
    case CHANGE_OWNER_MEMBER_ID:
      return initialState;
    default:
      return state;
  }
}

/** A later change of the same lesson stays. */
function withoutChange(state: TracksPlaylistState, change: FavoriteChange | undefined): TracksPlaylistState {
  // Compared by reference, so the action must carry the stored object itself and not a copy. If
  // change A is being sent when B is made for the same lesson, the answer to A finds B stored and
  // leaves it there.
  if (!change || state.favoriteChanges[change.lessonId] !== change) return state;
  return { ...state, favoriteChanges: omitKeys(state.favoriteChanges, [change.lessonId]) };
}
