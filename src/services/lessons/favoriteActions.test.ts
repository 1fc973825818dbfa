import { waitFor } from '@testing-library/react-native';
import { lastValueFrom } from 'rxjs';
import { getFavoriteLessons } from '#/models/lessons/lists/learnerLessons';
import { lessonIdOf } from '#dev-server/seed/content/builders';
import { favoritePlaylists } from '#dev-server/seed/tracks';
import { DEMO_USER_ID } from '#dev-server/seed/users';
import { toasts } from '#test/renderScreen';
import { startSignedInApp } from '#test/testApp';
import { syncTempData } from '../sync/synchronisation';
import {
  addLessonToFavorites,
  changeFavorite,
  getWaitingFavoriteChanges,
  removeLessonFromFavorites,
} from './favoriteActions';
import { fetchAllPrivateLessonsSinceLastUpdate } from './listActions';

const WELCOME = lessonIdOf('welcome');

test('a changed favourite shows at once, reaches the server with the network, and goes when it is refused', async () => {
  const { store, server } = await startSignedInApp();
  const { dispatch, getState } = store;
  const favorites = () => ({
    shown: getFavoriteLessons(getState()).map(({ _id }) => _id),
    onServer: [...(favoritePlaylists(server.db).get(DEMO_USER_ID)?.lessons ?? [])].flatMap(([id, { isListed }]) =>
      isListed ? [id] : [],
    ),
  });
  await lastValueFrom(dispatch(fetchAllPrivateLessonsSinceLastUpdate()));

  let reconnect = server.trouble.on('playlist', { drop: 'request' });
  const onAdded = jest.fn();
  dispatch(addLessonToFavorites(WELCOME, onAdded));
  await waitFor(() => expect(onAdded).toHaveBeenCalled());
  expect(favorites()).toEqual({ shown: [WELCOME], onServer: [] });
  reconnect();
  await lastValueFrom(dispatch(syncTempData()));
  await waitFor(() => expect(favorites()).toEqual({ shown: [WELCOME], onServer: [WELCOME] }));

  reconnect = server.trouble.on('playlist', { drop: 'request' });
  dispatch(removeLessonFromFavorites(WELCOME));
  expect(favorites()).toEqual({ shown: [], onServer: [WELCOME] });
  await waitFor(() => expect(getWaitingFavoriteChanges(getState())).toHaveLength(1));
  reconnect();
  await lastValueFrom(dispatch(syncTempData()));
  expect(favorites()).toEqual({ shown: [], onServer: [] });
  expect(getState().tracksPlaylist.favoriteChanges).toEqual({});

  server.trouble.on('playlist', { status: 500, times: 1 });
  dispatch(addLessonToFavorites(WELCOME));
  // The loop must not send a second time what is refused at this moment.
  await lastValueFrom(dispatch(syncTempData()), { defaultValue: undefined });
  await waitFor(() => expect(favorites()).toEqual({ shown: [], onServer: [] }));
});

test.each([
  [403, {}, false],
  [403, { code: 'MUST_AGREE_WITH_TERMS_OF_SERVICE' }, true],
  [410, {}, false],
  [500, {}, true],
])('after a refusal with %s %j, a change that has waited waits on: %s', async (status, body, waits) => {
  const { store, server } = await startSignedInApp();
  store.dispatch(changeFavorite({ lessonId: WELCOME, isFavorite: true }));
  server.trouble.on('playlist', { status, body });
  await lastValueFrom(store.dispatch(syncTempData()), { defaultValue: undefined });

  expect(getWaitingFavoriteChanges(store.getState())).toHaveLength(waits ? 1 : 0);
  expect(toasts).toHaveLength(waits ? 0 : 1);
});

test('a favourite that is taken back while it is still on its way stays taken back', async () => {
  const { store, server } = await startSignedInApp();
  const { dispatch, getState } = store;
  server.trouble.on('add-to-playlist', { delayMs: 100 });
  dispatch(addLessonToFavorites(WELCOME));
  dispatch(removeLessonFromFavorites(WELCOME));

  await waitFor(() => expect(getWaitingFavoriteChanges(getState())).toHaveLength(1));
  await lastValueFrom(dispatch(syncTempData()));
  expect(favoritePlaylists(server.db).get(DEMO_USER_ID)!.lessons.get(WELCOME)!.isListed).toBe(false);
  expect(getState().tracksPlaylist.favoriteChanges).toEqual({});
});
