import type { Id } from '#/models/types';
import { HttpError, orNotFound } from '../../kit/HttpError';
import { newId } from '../../kit/ids';
import { changedSince, pageOf } from '../../kit/lists';
import type { Platform } from '../../kit/platform';
import { now } from '../../kit/time';
import { favoritePlaylists, type Playlist, tracks, tracksOf } from '../../seed/tracks';
import { openLesson } from './lessonAccess';

export function mountTracks({ api, db }: Platform) {
  api.get('/v1/{scope}/tracks/playlist', (call) => {
    const playlist = favoritePlaylists(db).get(call.user._id);
    return { results: changedSince(playlist ? [playlist.track] : [], call) };
  });

  api.get('/v1/{scope}/tracks/:size/:page', (call) => ({ results: pageOf(tracksOf(db, call.user._id), call) }));

  api.get('/v1/{scope}/tracks/:id', ({ param }) => orNotFound(tracks(db).get(param('id'))));

  api.put('/v1/{scope}/lessons/:id/add-to-playlist/:trackId', ({ user, param }) =>
    setListed(user._id, param('id'), param('trackId'), true),
  );

  api.put('/v1/{scope}/lessons/:id/remove-from-playlist/:trackId', ({ user, param }) =>
    setListed(user._id, param('id'), param('trackId'), false),
  );

  function setListed(userId: Id, lessonId: Id, trackId: Id, isListed: boolean) {
    const { _id } = openLesson(db, userId, lessonId);
    const playlist = favoritePlaylists(db).get(userId) ?? createFavorites();
    if (trackId !== 'favorite' && trackId !== playlist.track._id)
      throw new HttpError(404, { message: 'No such playlist' });
    playlist.lessons.set(_id, { isListed, changedAt: now() });
    favoritePlaylists(db).set(userId, playlist);
    return openLesson(db, userId, _id);
  }
}

const createFavorites = (): Playlist => ({
  track: { _id: newId(), title: 'Favourites', trackType: 'favorite-playlist', creationDate: now(), lastUpdate: now() },
  lessons: new Map(),
});
