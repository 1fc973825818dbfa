import { map, type Observable, tap } from 'rxjs';
import type { Chapter } from '#/models/chapters/chapter';
import { EMPTY_LIST } from '#/models/helpers/collections';
import type { Lesson, Lessons } from '#/models/lessons/lesson';
import { getEnabledTracks } from '#/models/tracks/selectors';
import type { Id, IsoDate } from '#/models/types';
import {
  FETCH_ALL_EXTERNAL_PRIVATE_LESSONS,
  FETCH_ALL_PRIVATE_LESSONS,
  FETCH_ALL_PRIVATE_LESSONS_COMPLETED,
  FETCH_LESSON_CATALOG,
  FETCH_LESSONS_ACCESS,
  PERSIST_CHAPTERS,
  SAVE_CHAPTERS,
  SAVE_LESSON_MAX_LAST_UPDATE,
  SAVE_LESSON_SHELL,
} from '#/store/ActionTypes';
import { batch } from '#/store/batch';
import { advanceSince } from '#/store/slices/records';
import type { RequestThunk, Thunk } from '#/store/types';
import { fsaRequest } from '../request/fsaRequest';
import { MaxRefresh } from '../request/throttles';
import * as requests from './requests';

/** Emits the answer's body, once its lessons are in the store. */
export const fetchAllPrivateLessons =
  (query: requests.PrivateLessonsQuery = {}): Thunk<Observable<requests.LessonsPage>> =>
  (dispatch, getState) =>
    fsaRequest(dispatch, getState, requests.fetchPrivateLessonsRequest(query), FETCH_ALL_PRIVATE_LESSONS).pipe(
      map(({ body }) => body),
      tap(({ results }) => dispatch(savePrivateLessons(results))),
    );

export const fetchAllPrivateLessonsSinceLastUpdate =
  (): Thunk<Observable<requests.LessonsPage>> => (dispatch, getState) =>
    dispatch(
      fetchAllPrivateLessons({
        since: getState().lessonsPrivate.since,
        alreadyAccessedTracksIds: getEnabledTracks(getState()).map(({ _id }) => _id),
      }),
    );

/** Lessons and chapters part here: the first are persisted with the store, the far larger second in their own cache. */
const savePrivateLessons =
  (results: Lessons): Thunk =>
  (dispatch) => {
    const lessons: Record<Id, Lesson> = {};
    const chapters: Record<Id, readonly Chapter[]> = {};
    for (const lesson of results) {
      lessons[lesson._id] = { ...lesson, chapters: EMPTY_LIST };
      chapters[lesson._id] = lesson.chapters?.map((chapter, position) => ({ ...chapter, index: position + 1 })) ?? [];
    }
    const since = advanceSince(null, results);

    batch(() => {
      if (results.length > 0) {
        dispatch({ type: SAVE_LESSON_SHELL, lessons });
        if (since) dispatch({ type: SAVE_LESSON_MAX_LAST_UPDATE, since });
        dispatch({ type: SAVE_CHAPTERS, chapters });
        dispatch({ type: PERSIST_CHAPTERS, chapters });
      }
      dispatch({ type: FETCH_ALL_PRIVATE_LESSONS_COMPLETED });
    });
  };

/** The ids of all the private lessons that the learner may still open. */
export const fetchLessonsAccess = (): RequestThunk<readonly Id[] | undefined> => (dispatch, getState) =>
  fsaRequest(dispatch, getState, requests.fetchLessonsAccessRequest(), FETCH_LESSONS_ACCESS);

export const fetchCatalog =
  ({ since }: { since?: IsoDate | null } = {}): RequestThunk<requests.LessonsPage> =>
  (dispatch, getState) =>
    fsaRequest(dispatch, getState, requests.getLessonCatalogUrl(since), FETCH_LESSON_CATALOG);

export const fetchCatalogSinceLastUpdate = (): RequestThunk<requests.LessonsPage> => (dispatch, getState) =>
  dispatch(fetchCatalog({ since: getState().lessonsCatalog.since }));

export const fetchExternalPrivateLessons =
  (trackIds?: readonly Id[]): RequestThunk<requests.ExternalLessonsPage> =>
  (dispatch, getState) =>
    fsaRequest(dispatch, getState, requests.getExternalPrivateLessonsUrl(trackIds), FETCH_ALL_EXTERNAL_PRIVATE_LESSONS);

const gate = MaxRefresh(30);

export const refreshCatalog =
  (query?: { since?: IsoDate | null }): RequestThunk<requests.LessonsPage> =>
  (dispatch) =>
    gate(() => dispatch(fetchCatalog(query)));

export const refreshExternalPrivateLessons =
  (trackIds?: readonly Id[]): RequestThunk<requests.ExternalLessonsPage> =>
  (dispatch) =>
    gate(() => dispatch(fetchExternalPrivateLessons(trackIds)));
