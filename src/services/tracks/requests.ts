import { hasId, resultsWithIds } from '#/models/helpers/shapes';
import type { Track, Tracks } from '#/models/tracks/track';
import type { Id, IsoDate } from '#/models/types';
import { apiRequest } from '../request/apiRequest';
import { path } from '../request/path';

export type TracksPage = { readonly results: Tracks };

export const userTracksUrl = () =>
  apiRequest<TracksPage>({ scope: 'user', path: path`/tracks/200/1`, accepts: resultsWithIds });

export const getTrack = (trackId: Id) =>
  apiRequest<Track>({ scope: 'user', path: path`/tracks/${trackId}`, accepts: hasId });

export const getFetchUserPlaylistTracksRequest = (since?: IsoDate | null) =>
  apiRequest<TracksPage>({ scope: 'user', path: path`/tracks/playlist`, query: { since }, accepts: resultsWithIds });
