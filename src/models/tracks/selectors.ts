/*
 * Reads tracks from two slices of the state: `tracks` holds the records by id, `tracksPlaylist`
 * the favourites and the changes the learner made to them. The lists are derived from the record
 * by id, so a disabled track can still be looked up although the enabled list lacks it.
 */
import { isEmpty, toListMemo } from '#/models/helpers/collections';
import { createSelector } from '#/models/helpers/createSelector';
import type { Id } from '#/models/types';
import type { RootState } from '#/store/types';
import type { Track, Tracks } from './track';
import { enabledTracks } from './trackLists';

/** By id, the disabled ones included. */
export const getTracks = (state: RootState) => state.tracks.tracks;

export const getTrackList = (state: RootState) => toListMemo(getTracks(state));

export const getTrackById = (state: RootState, trackId: Id | undefined) =>
  trackId ? getTracks(state)[trackId] : undefined;
export const selectTrack = getTrackById;

/**
 * `withCatalog` is not passed, so tracks of type `catalog` are left out along with the disabled
 * ones.
 */
export const getEnabledTracks = (state: RootState) => enabledTracks(getTrackList(state));

/**
 * Starts from the full list, so a disabled introduction is included too.
 */
export const getIntroductionCompulsoryTracks = createSelector(
  [getTrackList],
  (tracks): Tracks => tracks.filter(({ trackType }) => trackType === 'introduction-compulsory'),
);

/** The server makes the favourites with their first lesson. Until then, what the learner changes goes by this one. */
export const FAVORITES_TO_COME: Track = { _id: 'favorite', trackType: 'favorite-playlist' };

/**
 * A favourites track in the slice wins. `FAVORITES_TO_COME` is given only when there is none and
 * changes are waiting; with neither, the result is undefined.
 */
export const getFavoritePlaylistTrack = (state: RootState): Track | undefined =>
  toListMemo(state.tracksPlaylist.tracks).find(({ trackType }) => trackType === 'favorite-playlist') ??
  (isEmpty(state.tracksPlaylist.favoriteChanges) ? undefined : FAVORITES_TO_COME);

export const getFavoriteChanges = (state: RootState) => state.tracksPlaylist.favoriteChanges;

export const isLoadingTracks = (state: RootState) => state.tracks.status === 'loading';

export const hasFetchTracks = (state: RootState) => state.tracks.hasFetchTracks;
