/*
 * Fetches content by code or by id and files it in the store according to its kind. Both ways run
 * through `fetchAndStore`, which hands a body that was found to `storeContent`.
 */
import { tap } from 'rxjs';
import type { Lesson } from '#/models/lessons/lesson';
import type { Id } from '#/models/types';
import { fsaRequest } from '#/services/request/fsaRequest';
import type { RequestSpec } from '#/services/request/types';
import { FETCH_STORE_CONTENT, STORE_CONTENT } from '#/store/ActionTypes';
import type { RequestThunk, Thunk } from '#/store/types';
import type { FoundContent } from './requests';
import { getContentByCode, getContentById } from './requests';

type ContentThunk = RequestThunk<FoundContent | undefined>;

/** By the time that it emits, what was found is in the store. */
export const fetchContentByCode = (code: string) => fetchAndStore(getContentByCode(code));

export const fetchContentById = (id: Id) => fetchAndStore(getContentById(id));

/** Files content in the slice of its kind. No slice takes a kind that the app doesn't know. */
export const storeContent =
  ({ type, data }: FoundContent): Thunk =>
  (dispatch) => {
    // The last two branches read alike, but each narrows `type` and `data` to one kind, so that
    // the compiler can pair the slice with its payload.
    if (type === 'lesson') dispatch({ type: STORE_CONTENT, subType: getLessonSlice(data), payload: data });
    else if (type === 'track') dispatch({ type: STORE_CONTENT, subType: type, payload: data });
    else dispatch({ type: STORE_CONTENT, subType: type, payload: data });
  };

/**
 * `tap` dispatches before the value travels on, so a subscriber can search the store as soon as it
 * hears of the answer. An empty body files nothing.
 */
function fetchAndStore(request: RequestSpec<FoundContent | undefined>): ContentThunk {
  return (dispatch, getState) =>
    fsaRequest(dispatch, getState, request, FETCH_STORE_CONTENT).pipe(
      tap(({ body }) => body && dispatch(storeContent(body))),
    );
}

/**
 * Access through a catalogue track outweighs the lesson's type: a `digital-microlearning` lesson
 * with one such id goes to `lessonCatalog`, and with an empty list to `lessonPrivate`.
 */
function getLessonSlice({ _accessingCatalogTrackIds, type }: Lesson) {
  if (_accessingCatalogTrackIds?.length) return 'lessonCatalog';
  return type === 'digital-microlearning' || type === 'digital-kelvora' ? 'lessonPrivate' : 'lessonExternal';
}
