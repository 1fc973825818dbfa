import { translate } from '#/i18n/translate';
import { getFavoritePlaylistTrack } from '#/models/tracks/selectors';
import type { Id } from '#/models/types';
import type { Thunk } from '#/store/types';
import { defaultErrorToast, defaultSuccessToast } from '../toasts/toast';
import { fetchUserPlaylistTracksSinceLastTime } from '../tracks/actions';
import { addLessonToPlaylistTrack, removeLessonFromPlaylistTrack } from './actions';

/** Asks the server to make the favourites playlist, for a learner who has none yet. */
const NEW_FAVORITES_TRACK = 'favorite';

const error = () => defaultErrorToast();

/** Tells the learner of the outcome by a toast. */
export const addLessonToFavorites =
  (lessonId: Id, onAdded?: () => void): Thunk =>
  (dispatch, getState) => {
    const favorites = getFavoritePlaylistTrack(getState());
    dispatch(addLessonToPlaylistTrack({ trackId: favorites?._id ?? NEW_FAVORITES_TRACK, lessonId })).subscribe({
      error,
      next() {
        defaultSuccessToast({ text: translate('global-user:playlists.toasts.addToFavoriteSuccess') });
        onAdded?.();
        if (!favorites) dispatch(fetchUserPlaylistTracksSinceLastTime()).subscribe({ error });
      },
    });
  };

/** Tells the learner of the outcome by a toast. */
export const removeLessonFromFavorites =
  (lessonId: Id): Thunk =>
  (dispatch, getState) => {
    const favorites = getFavoritePlaylistTrack(getState());
    if (!favorites) return;
    dispatch(removeLessonFromPlaylistTrack({ trackId: favorites._id, lessonId })).subscribe({
      error,
      next: () => defaultSuccessToast({ text: translate('global-user:playlists.toasts.removeFromFavoriteSuccess') }),
    });
  };
