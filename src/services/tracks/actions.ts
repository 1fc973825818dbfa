import type { Track } from '#/models/tracks/track';
import type { Id, IsoDate } from '#/models/types';
import { FETCH_PLAYLIST_TRACKS, FETCH_TRACK, FETCH_TRACKS } from '#/store/ActionTypes';
import type { RequestThunk } from '#/store/types';
import { fsaRequest } from '../request/fsaRequest';
import { MaxRefresh } from '../request/throttles';
import * as requests from './requests';

export const fetchUserTracks = (): RequestThunk<requests.TracksPage> => (dispatch, getState) =>
  fsaRequest(dispatch, getState, requests.userTracksUrl(), FETCH_TRACKS);

export const fetchTrack =
  (trackId: Id): RequestThunk<Track> =>
  (dispatch, getState) =>
    fsaRequest(dispatch, getState, requests.getTrack(trackId), FETCH_TRACK);

export const fetchUserPlaylistTracks =
  ({ since }: { since?: IsoDate | null } = {}): RequestThunk<requests.TracksPage> =>
  (dispatch, getState) =>
    fsaRequest(dispatch, getState, requests.getFetchUserPlaylistTracksRequest(since), FETCH_PLAYLIST_TRACKS);

export const fetchUserPlaylistTracksSinceLastTime = (): RequestThunk<requests.TracksPage> => (dispatch, getState) =>
  dispatch(fetchUserPlaylistTracks({ since: getState().tracksPlaylist.since }));

const gate = MaxRefresh(30);

export const refreshUserTracks = (): RequestThunk<requests.TracksPage> => (dispatch) =>
  gate(() => dispatch(fetchUserTracks()));
