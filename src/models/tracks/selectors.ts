import { toListMemo } from '#/models/helpers/collections';
import { createSelector } from '#/models/helpers/createSelector';
import type { Id } from '#/models/types';
import type { RootState } from '#/store/types';
import type { Tracks } from './track';
import { enabledTracks } from './trackLists';

/** By id, the disabled ones included. */
export const getTracks = (state: RootState) => state.tracks.tracks;

export const getTrackList = (state: RootState) => toListMemo(getTracks(state));

export const getTrackById = (state: RootState, trackId: Id | undefined) =>
  trackId ? getTracks(state)[trackId] : undefined;
export const selectTrack = getTrackById;

export const getEnabledTracks = (state: RootState) => enabledTracks(getTrackList(state));

export const getIntroductionCompulsoryTracks = createSelector(
  [getTrackList],
  (tracks): Tracks => tracks.filter(({ trackType }) => trackType === 'introduction-compulsory'),
);

export const getFavoritePlaylistTrack = (state: RootState) =>
  toListMemo(state.tracksPlaylist.tracks).find(({ trackType }) => trackType === 'favorite-playlist');

export const isLoadingTracks = (state: RootState) => state.tracks.status === 'loading';

export const hasFetchTracks = (state: RootState) => state.tracks.hasFetchTracks;
