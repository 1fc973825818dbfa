import { dispensable, isDate, isIds, isImages, translatedTexts } from '#/models/helpers/fieldShapes';
import { isText, listOf, orLeftOut, recordWith } from '#/models/helpers/shapes';
import type { Track, Tracks } from '#/models/tracks/track';
import type { Id, IsoDate } from '#/models/types';
import { apiRequest } from '../request/apiRequest';
import { path } from '../request/path';

export type TracksPage = { readonly results: Tracks };

export const isTrack = recordWith({
  _id: isText,
  ...translatedTexts(['title', 'description']),
  ...dispensable(isIds, ['categories', '_categoryIds']),
  ...dispensable(isDate, ['creationDate', 'lastUpdate']),
  icons: orLeftOut(isImages),
  subTracks: orLeftOut(listOf(recordWith({ _id: isText, name: orLeftOut(isText) }))),
  _recommendedUserGroupIds: orLeftOut(listOf(recordWith({ _userGroupIds: orLeftOut(isIds) }))),
});
const isTracksPage = recordWith({ results: listOf(isTrack) });

export const userTracksUrl = () =>
  apiRequest<TracksPage>({ scope: 'user', path: path`/tracks/200/1`, accepts: isTracksPage });

export const getTrack = (trackId: Id) =>
  apiRequest<Track>({ scope: 'user', path: path`/tracks/${trackId}`, accepts: isTrack });

export const getFetchUserPlaylistTracksRequest = (since?: IsoDate | null) =>
  apiRequest<TracksPage>({ scope: 'user', path: path`/tracks/playlist`, query: { since }, accepts: isTracksPage });
