/*
 * Builds the HTTP requests behind the track operations. The introduction and the catalogue sit
 * under the same owned-tracks path as ordinary tracks, but are addressed by a fixed word instead
 * of an id. Lessons enter and leave a catalogue through one path, with the lesson's id sent beside
 * it.
 */
import type { CreatorTrack } from '#/models/creator/tracks/creatorTrack';
import type { Id, IsoDate } from '#/models/types';
import { actingRequest } from '#/services/request/actingRequest';
import { path } from '#/services/request/path';
import { asForm, del, get, post, put } from '../memberRequests';
import type { Unsaved } from '../operations';

/**
 * Whole groups or lessons fit this type, yet the functions below send nothing of them but the _id.
 */
type Identified = { readonly _id: Id };

/** Called like the other lists, but this one comes whole. */
export const getMemberTracks = (_pageSize?: number, _page?: number, since?: IsoDate) =>
  actingRequest({ version: 2, path: path`/member/owned-tracks`, query: { status: 'online', since } });

export const getUserTracksUrl = (userId: Id) => get(path`/member/users/${userId}/tracks`);
export const createMemberTrack = (track: Unsaved<CreatorTrack>) => post(path`/member/owned-tracks/`, track);
export const updateMemberTrack = (track: CreatorTrack) => put(path`/member/owned-tracks/${track._id}`, track);
/**
 * The track's id is part of the path, so the track needs one before its content can be imported.
 */
export const importTrackContentFromFileUrl = ({ zipFile, trackId }: { zipFile: Blob; trackId: Id }) =>
  put(path`/member/owned-tracks/${trackId}/content.zip`, asForm(zipFile));

export const createIntroductionTrack = () => post(path`/member/owned-tracks/introduction`);
export const removeIntroductionTrack = () => del(path`/member/owned-tracks/introduction`);

/**
 * Default for both adding and removing a lesson, so that calls without a catalogue address the
 * same one.
 */
const MAIN_CATALOG = 'main-account';

export const fetchActingCreatorGroupParentCatalogTracks = () =>
  get(path`/member/owned-tracks/department-parent-catalog-tracks`);
/**
 * A group { _id: 'g1' } is sent as { _creatorGroupId: 'g1' }; with null or no group the POST has
 * no body.
 */
export const createCatalogTrack = (group?: Identified | null) =>
  post(path`/member/owned-tracks/catalog`, group ? { _creatorGroupId: group._id } : undefined);
export const removeCatalogTrack = () => del(path`/member/owned-tracks/catalog`);
export const addLessonToCatalog = (lesson: Identified, catalog = MAIN_CATALOG) =>
  post(path`/member/owned-tracks/catalog/${catalog}`, { _lessonId: lesson._id });
export const removeLessonFromCatalog = (lesson: Identified, catalog = MAIN_CATALOG) =>
  del(path`/member/owned-tracks/catalog/${catalog}`, { _lessonId: lesson._id });
