/*
 * Connects the requests about a single lesson with the store. The thunks build a description in
 * requests and give it to fsaRequest with an action type; some add details that go with the action
 * and are not part of the request. They return observables, so callers can chain them, as rating a
 * lesson does with fetching its activity.
 */
import { concatMap } from 'rxjs';
import type { Lesson, LessonActivity, LessonRating } from '#/models/lessons/lesson';
import type { LessonActive } from '#/models/progress/lessonActive';
import type { ScoreboardRow } from '#/models/ranking/score';
import type { FavoriteChange } from '#/models/tracks/track';
import type { Id } from '#/models/types';
import {
  ADD_LESSON_TO_PLAYLIST_TRACK,
  FETCH_ACTIVE_LESSONS_HISTORY,
  FETCH_LESSON,
  FETCH_LESSON_CHAPTERS,
  FETCH_LESSON_RANKING,
  FETCH_LESSON_RECOMMANDATIONS,
  FETCH_LESSON_USERS,
  RATE_LESSON,
  REMOVE_LESSON_FROM_PLAYLIST_TRACK,
} from '#/store/ActionTypes';
import type { RequestThunk } from '#/store/types';
import { fetchSingleLessonActivity } from '../lesson-activity/actions';
import { fsaRequest } from '../request/fsaRequest';
import * as requests from './requests';

export const fetchLesson =
  (lessonId: Id): RequestThunk<Lesson> =>
  (dispatch, getState) =>
    fsaRequest(dispatch, getState, requests.getLessonUrl(lessonId), FETCH_LESSON);

export const fetchLessonChapters =
  (lessonId: Id): RequestThunk<requests.LessonChapters> =>
  (dispatch, getState) =>
    fsaRequest(dispatch, getState, requests.getLessonChaptersUrl(lessonId), FETCH_LESSON_CHAPTERS);

/**
 * The lessonId goes along with the action, so that the recommendations can be filed under the
 * lesson they were asked for.
 */
export const fetchLessonRecommandations =
  (lessonId: Id): RequestThunk<requests.Recommandations> =>
  (dispatch, getState) =>
    fsaRequest(dispatch, getState, requests.getLessonRecommandations(lessonId), FETCH_LESSON_RECOMMANDATIONS, {
      lessonId,
    });

/**
 * Both search and maxResults may be left out; they are passed on as undefined, and the request
 * decides what that means.
 */
export const fetchLessonUsers =
  (lessonId: Id, search?: string, maxResults?: number): RequestThunk<requests.LessonUsers> =>
  (dispatch, getState) =>
    fsaRequest(dispatch, getState, requests.getLessonUsers(lessonId, search, maxResults), FETCH_LESSON_USERS);

export const fetchRankingOnCapsule =
  (lessonId: Id): RequestThunk<readonly ScoreboardRow[]> =>
  (dispatch, getState) =>
    fsaRequest(dispatch, getState, requests.getLessonRanking(lessonId), FETCH_LESSON_RANKING, { lessonId });

/**
 * Here the lesson's id goes along as _id, not as lessonId as in the ranking and recommendations,
 * so a handler has to read that name.
 */
export const fetchLessonsActiveHistory =
  (lessonId: Id): RequestThunk<readonly LessonActive[]> =>
  (dispatch, getState) =>
    fsaRequest(dispatch, getState, requests.getLessonsActiveHistoryUrl(lessonId), FETCH_ACTIVE_LESSONS_HISTORY, {
      _id: lessonId,
    });

export const rateLesson =
  (rating: LessonRating): RequestThunk =>
  (dispatch, getState) =>
    fsaRequest(dispatch, getState, requests.rateLesson(rating), RATE_LESSON);

/**
 * concatMap starts the second request only after the rating has brought a value, so the activity
 * fetched includes it. A refused rating passes its error straight to the subscriber and no
 * activity is asked for. The caller receives the activity, not the rating's answer.
 */
export const rateLessonAndFetchLessonActivity =
  (rating: LessonRating): RequestThunk<LessonActivity> =>
  (dispatch) =>
    dispatch(rateLesson(rating)).pipe(
      concatMap(() => dispatch(fetchSingleLessonActivity({ lessonId: rating._lessonId }))),
    );

/**
 * entry goes to the server and says which lesson joins which track. change is not sent: it only
 * accompanies the action, and may be left out.
 */
export const addLessonToPlaylistTrack =
  (entry: requests.PlaylistEntry, change?: FavoriteChange): RequestThunk<Lesson> =>
  (dispatch, getState) =>
    fsaRequest(
      dispatch,
      getState,
      requests.addLessonToPlaylistTrackRequest(entry),
      ADD_LESSON_TO_PLAYLIST_TRACK,
      change,
    );

/**
 * Mirrors the adding, with the same split between entry for the server and change for the store.
 */
export const removeLessonFromPlaylistTrack =
  (entry: requests.PlaylistEntry, change?: FavoriteChange): RequestThunk<Lesson> =>
  (dispatch, getState) =>
    fsaRequest(
      dispatch,
      getState,
      requests.removeLessonFromPlaylistTrackRequest(entry),
      REMOVE_LESSON_FROM_PLAYLIST_TRACK,
      change,
    );
