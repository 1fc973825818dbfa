/*
 * Loads the member's lessons, tracks and categories by passing their requests to `fsaRequest` with
 * the matching action type. Lessons arrive as a stream of pages, while tracks and categories take
 * one request per fetch. The refresh variants go through gates created once for the module, so
 * their callers share them.
 */
import { defer, EMPTY, expand, map, type Observable } from 'rxjs';
import type { CreatorLesson } from '#/models/creator/creatorLesson';
import type { IsoDate } from '#/models/types';
import { fsaRequest } from '#/services/request/fsaRequest';
import { RefreshCreator } from '#/services/request/throttles';
import { FETCH_LESSONS, FETCH_MEMBER_CATEGORIES, FETCH_MEMBER_TRACKS } from '#/store/ActionTypes';
import type { RequestThunk, Thunk } from '#/store/types';
import * as requests from './requests';

const LESSON_PAGE_SIZE = 5000;

/** Yields the member's lessons page by page. */
export const fetchLessons =
  (since?: IsoDate): Thunk<Observable<readonly CreatorLesson[]>> =>
  (dispatch, getState) => {
    const fetchPage = (page: number) =>
      fsaRequest(dispatch, getState, requests.getLessons(LESSON_PAGE_SIZE, page, since), FETCH_LESSONS);
    // `defer` holds page 1 back until someone subscribes, and a new subscription starts from page
    // 1 again. `expand` feeds each response back in: a page 1 with `next: 2` leads to page 2, and
    // a `next` that is null or missing ends the stream.
    return defer(() => fetchPage(1)).pipe(
      expand(({ body }) => (body.next ? fetchPage(body.next) : EMPTY)),
      map(({ body }) => body.results),
    );
  };

export const fetchMemberTracks = (): RequestThunk => (dispatch, getState) =>
  fsaRequest(dispatch, getState, requests.getMemberTracks(), FETCH_MEMBER_TRACKS);

const tracksGate = RefreshCreator({ timeInSeconds: 600 });

export const refreshMemberTracks = (): Thunk<Observable<unknown>> => (dispatch) =>
  tracksGate({ func: () => dispatch(fetchMemberTracks()) });

export const fetchMemberCategories = (): RequestThunk => (dispatch, getState) =>
  fsaRequest(dispatch, getState, requests.getMemberCategories(200, 1), FETCH_MEMBER_CATEGORIES);

const categoriesGate = RefreshCreator({ timeInSeconds: 180 });

export const refreshMemberCategories = (): Thunk<Observable<unknown>> => (dispatch) =>
  categoriesGate({ func: () => dispatch(fetchMemberCategories()) });
