import type { Observable } from 'rxjs';
import { catchError, defer, map, of, throwError } from 'rxjs';
import { getIntegrationType } from '#/models/launch/selectors';
import { isActivationCodeOf, isCodeRelatedToLesson, searchLessonByCode } from '#/models/lessons/accessCodes';
import type { Lesson } from '#/models/lessons/lesson';
import { getAllLessons, getAllLessonsById, withStoredChapters } from '#/models/lessons/mergedLessons';
import { selectAllActiveLessons } from '#/models/progress/selectors';
import type { LessonSession } from '#/models/sessions/lessonSession';
import { currentLiveSessions } from '#/models/sessions/liveSessions';
import { searchLiveSessionByCode } from '#/models/sessions/sessionCodes';
import { getEnabledTracks } from '#/models/tracks/selectors';
import type { Track } from '#/models/tracks/track';
import type { Id } from '#/models/types';
import { getUserProfile } from '#/models/user/selectors';
import { startLesson } from '#/services/active-lessons/attemptActions';
import { isRequestError } from '#/services/request/send';
import type { RequestThunk, RootState, Thunk } from '#/store/types';
import { fetchContentByCode, fetchContentById } from './actions';
import type { FoundContent } from './requests';

export type CodeLookupResult =
  | { readonly lessonFound: Lesson; readonly liveSessionFound?: LessonSession; readonly trackFound?: undefined }
  | { readonly trackFound: Track; readonly lessonFound?: undefined };

/**
 * Looks in the store, else asks the server once. It emits `undefined` when there is no such content, and fails when
 * the server could not say.
 */
type Lookup = Thunk<Observable<CodeLookupResult | undefined>>;
type LocalSearch = Thunk<CodeLookupResult | undefined>;

const TRACK_LINK = /\/logged\/home\/tracks\/([0-9a-z]{24})/;
const LESSON_LINK = /\/logged\/home\/start\?lessonId=([0-9a-z]{24})/;

/** For what the camera has read: a link of the web app, or else a code. */
export function determineCodeType(text: string): Lookup {
  if (!text) return () => of(undefined);
  const trackId = TRACK_LINK.exec(text)?.[1];
  if (trackId) return searchTracks(trackId);
  const lessonId = LESSON_LINK.exec(text)?.[1];
  return lessonId ? searchLessons(lessonId) : searchFromCode(text);
}

export const searchTracks = (trackId: Id) => lookUp(() => findTrack(trackId), fetchContentById(trackId));

export const searchLessons = (lessonId: Id) => lookUp(() => findLesson(lessonId), fetchContentById(lessonId));

/** The letter case of a typed code does not count. Only the server knows the code of a track. */
export const searchFromCode = (code: string, { isTyped = false } = {}) =>
  lookUp(
    (answer) => (answer?.type === 'track' ? findTrack(answer.data._id) : findByCode(code, isTyped)),
    fetchContentByCode(code),
  );

function lookUp(search: (answer?: FoundContent) => LocalSearch, fetch: RequestThunk<FoundContent | undefined>): Lookup {
  return (dispatch) =>
    defer(() => {
      const stored = dispatch(search());
      if (stored) return of(stored);
      return dispatch(fetch).pipe(
        map(({ body }) => dispatch(search(body))),
        catchError((error) =>
          isRequestError(error) && error.status === 404 ? of(undefined) : throwError(() => error),
        ),
      );
    });
}

function findTrack(trackId: Id): LocalSearch {
  return (_, getState) => {
    const trackFound = getEnabledTracks(getState()).find(({ _id }) => _id === trackId);
    return trackFound && { trackFound };
  };
}

function findLesson(lessonId: Id): LocalSearch {
  return (dispatch, getState) => {
    const lesson = getAllLessonsById(getState())[lessonId];
    return lesson && dispatch(openScannedLesson(lesson));
  };
}

function findByCode(code: string, isTyped: boolean): LocalSearch {
  return (dispatch, getState) => {
    const state = getState();
    const hasCode = isTyped ? isActivationCodeOf : isCodeRelatedToLesson;
    const lesson = searchLessonByCode(
      getAllLessons(state),
      code,
      selectAllActiveLessons(state),
      getIntegrationType(state),
      hasCode,
    );
    return lesson ? dispatch(openScannedLesson(lesson)) : searchLiveSessions(state, code, isTyped);
  };
}

function searchLiveSessions(state: RootState, code: string, isTyped: boolean): CodeLookupResult | undefined {
  const lessons = getAllLessonsById(state);
  const liveSessionFound = searchLiveSessionByCode(currentLiveSessions(state), lessons, code, { isTyped });
  const lessonFound = lessons[liveSessionFound?._lessonId ?? ''];
  return lessonFound && { lessonFound, liveSessionFound };
}

/** Its record of progress is what unlocks a lesson. The result holds the lesson as it was before. */
function openScannedLesson(lesson: Lesson): Thunk<CodeLookupResult> {
  return (dispatch, getState) => {
    dispatch(startLesson(getUserProfile(getState()), withStoredChapters(getState(), lesson)));
    return { lessonFound: lesson };
  };
}

/** Unlocks the stored lesson that has the typed code. It asks no server, and knows neither sessions nor tracks. */
export const unlockLessonByCode =
  (code: string): Thunk<Lesson | undefined> =>
  (dispatch, getState) => {
    const lesson = searchLessonByCode(getAllLessons(getState()), code, undefined, undefined, isActivationCodeOf);
    return lesson && dispatch(openScannedLesson(lesson)).lessonFound;
  };
