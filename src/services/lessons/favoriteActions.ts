import { defer, finalize, tap } from 'rxjs';
import { type TextKey, translate } from '#/i18n/translate';
import { FAVORITES_TO_COME, getFavoriteChanges, getFavoritePlaylistTrack } from '#/models/tracks/selectors';
import type { FavoriteChange } from '#/models/tracks/track';
import type { Id } from '#/models/types';
import { CHANGE_FAVORITE, DROP_FAVORITE_CHANGE } from '#/store/ActionTypes';
import type { RequestThunk, RootState, Thunk } from '#/store/types';
import { isAlreadyGone, isRequestError, wouldMeetAll } from '../request/send';
import { defaultErrorToast, defaultSuccessToast } from '../toasts/toast';
import { toastFailure } from '../toasts/toastOnFailure';
import { fetchUserPlaylistTracksSinceLastTime } from '../tracks/actions';
import { addLessonToPlaylistTrack, removeLessonFromPlaylistTrack } from './actions';

/** Tells the learner of the outcome by a toast. */
export const addLessonToFavorites = (lessonId: Id, onAdded?: () => void) =>
  tryFavoriteChange({ lessonId, isFavorite: true }, 'global-user:playlists.toasts.addToFavoriteSuccess', onAdded);

/** Tells the learner of the outcome by a toast. */
export const removeLessonFromFavorites = (lessonId: Id) =>
  tryFavoriteChange({ lessonId, isFavorite: false }, 'global-user:playlists.toasts.removeFromFavoriteSuccess');

/** The lessons of which a change is on its way. */
const underWay = new Set<Id>();

/** Those that the synchronisation is to send. Beside another one of its lesson, a change might arrive first. */
export const getWaitingFavoriteChanges = (state: RootState) =>
  Object.values(getFavoriteChanges(state)).filter(({ lessonId }) => !underWay.has(lessonId));

/** Takes effect on the device at once. The synchronisation sends it. */
export const changeFavorite = (change: FavoriteChange) => ({ type: CHANGE_FAVORITE, change }) as const;

export const sendFavoriteChange =
  (change: FavoriteChange): RequestThunk =>
  (dispatch, getState) => {
    const { _id: trackId } = getFavoritePlaylistTrack(getState()) ?? FAVORITES_TO_COME;
    const send = change.isFavorite ? addLessonToPlaylistTrack : removeLessonFromPlaylistTrack;
    const { lessonId } = change;
    const request = dispatch(send({ trackId, lessonId }, change));
    return defer(() => {
      underWay.add(lessonId);
      return request;
    }).pipe(
      finalize(() => underWay.delete(lessonId)),
      tap(() => {
        if (trackId !== FAVORITES_TO_COME._id) return;
        dispatch(fetchUserPlaylistTracksSinceLastTime()).subscribe({ error: toastFailure });
      }),
    );
  };

/** The same for a change that has waited: the lesson may have been withdrawn meanwhile. */
export const sendWaitingFavoriteChange =
  (change: FavoriteChange): RequestThunk =>
  (dispatch) =>
    dispatch(sendFavoriteChange(change)).pipe(
      tap({ error: (error) => isRefusedForGood(error) && dispatch(giveUp(change)) }),
    );

const isRefusedForGood = (error: unknown) =>
  isAlreadyGone(error) || (isRequestError(error) && error.response?.status === 403 && !wouldMeetAll(error));

const giveUp =
  (change: FavoriteChange): Thunk =>
  (dispatch) => {
    dispatch({ type: DROP_FAVORITE_CHANGE, change });
    defaultErrorToast();
  };

/** Sends the change without waiting for the synchronisation, so that the learner hears of a refusal. */
const tryFavoriteChange =
  (change: FavoriteChange, successText: TextKey, onDone?: () => void): Thunk =>
  (dispatch) => {
    const confirm = () => {
      defaultSuccessToast({ text: translate(successText) });
      onDone?.();
    };
    dispatch(changeFavorite(change));
    if (underWay.has(change.lessonId)) return confirm();
    dispatch(sendFavoriteChange(change)).subscribe({
      next: confirm,
      error(error) {
        if (wouldMeetAll(error)) confirm();
        else dispatch(giveUp(change));
      },
    });
  };
