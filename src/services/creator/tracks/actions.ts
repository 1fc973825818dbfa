/*
 * Gives the store its operations on tracks: listing, saving, importing content, and handling the
 * introduction and catalogue tracks. Most of them bind an action type to a request. A new track
 * can also begin locally, with an id made on the client, and reach the server through a later
 * save.
 */
import { type Observable, of } from 'rxjs';
import type { CreatorTrack } from '#/models/creator/tracks/creatorTrack';
import { createObjectId } from '#/models/ids';
import * as Types from '#/store/ActionTypes';
import type { Thunk } from '#/store/types';
import { operation, throttled, updateOrCreateOwned } from '../operations';
import * as requests from './requests';

export const fetchMemberTracks = operation(Types.FETCH_MEMBER_TRACKS, () => requests.getMemberTracks());
export const refreshMemberTracks = throttled(600, fetchMemberTracks);
export const fetchUserTracks = operation(Types.FETCH_MEMBER_TRACKS_BY_USER, requests.getUserTracksUrl, (_id) => ({
  _id,
}));

export const createTrack = operation(Types.CREATE_MEMBER_TRACK, requests.createMemberTrack);
/**
 * Needs both operations: a track from createLocalTrack has an _id before the server has heard of
 * it, so an id alone does not prove that there is something to update.
 */
export const updateTrack = updateOrCreateOwned(
  operation(Types.UPDATE_MEMBER_TRACK, requests.updateMemberTrack),
  createTrack,
);
export const importTrackContentFromFile = operation(
  Types.IMPORT_TRACK_CONTENT_FROM_FILE,
  requests.importTrackContentFromFileUrl,
);

/** An empty track to edit. Nothing is sent. */
export const createLocalTrack = (): Thunk<Observable<CreatorTrack>> => (dispatch) => {
  // The store and the caller receive this same object, so both know the track by one id from the
  // start.
  const track = { _id: createObjectId() };
  dispatch({ type: Types.CREATE_LOCAL_TRACK, track });
  // The dispatch above has already happened by now, whether or not anybody subscribes to this.
  return of(track);
};

export const createIntroductionTrack = operation(Types.CREATE_INTRODUCTION_TRACK, requests.createIntroductionTrack);
export const removeIntroductionTrack = operation(Types.REMOVE_INTRODUCTION_TRACK, requests.removeIntroductionTrack);

export const createCatalogTrack = operation(Types.CREATE_CATALOG_TRACK, requests.createCatalogTrack);
export const removeCatalogTrack = operation(Types.REMOVE_CATALOG_TRACK, requests.removeCatalogTrack);
export const fetchActingCreatorGroupParentCatalogTracks = operation(
  Types.FETCH_ACTING_CREATOR_GROUP_PARENT_CATALOG_TRACKS,
  requests.fetchActingCreatorGroupParentCatalogTracks,
);
export const refreshActingCreatorGroupParentCatalogTracks = throttled(180, fetchActingCreatorGroupParentCatalogTracks);
