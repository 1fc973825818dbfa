import { defer, EMPTY, expand, map, type Observable } from 'rxjs';
import type { CreatorLesson, CreatorLessons } from '#/models/creator/creatorLesson';
import { getLessonsSince } from '#/models/creator/lessons/lessonSelectors';
import type { IsoDate } from '#/models/types';
import * as Types from '#/store/ActionTypes';
import type { Thunk } from '#/store/types';
import { operation, rawOperation, throttled } from '../operations';
import * as requests from './requests';

const PAGE_SIZE = 5000;

const fetchLessonPage = operation(Types.FETCH_LESSONS, requests.getLessons);

/** Yields the member's lessons page by page. */
export const fetchLessons =
  (since?: IsoDate): Thunk<Observable<CreatorLessons>> =>
  (dispatch) => {
    const fetchPage = (page: number) => dispatch(fetchLessonPage(PAGE_SIZE, page, since));
    return defer(() => fetchPage(1)).pipe(
      expand(({ body }) => (body.next ? fetchPage(body.next) : EMPTY)),
      map(({ body }) => body.results),
    );
  };

/** Fetches what has changed. Its arguments only tell one caller's throttle from another's. */
export const refreshMemberLessons = throttled(
  60,
  (..._key: unknown[]): Thunk<Observable<CreatorLessons>> =>
    (dispatch, getState) =>
      dispatch(fetchLessons(getLessonsSince(getState()))),
);

export const fetchCatalog = operation(Types.FETCH_CATALOG, requests.getCatalog);
export const fetchHierarchieCatalog = operation(Types.FETCH_HIERARCHIE_CATALOG, requests.getHierarchieCatalog);
export const fetchDeletedLessons = operation(Types.FETCH_DELETED_LESSONS, requests.getDeletedLessonsUrl);
export const fetchUserLessons = operation(Types.FETCH_MEMBER_LESSONS_BY_USER, requests.getUserLessonsUrl, (_id) => ({
  _id,
}));
export const fetchBookmarkedCapsules = operation(Types.FETCH_BOOKMARKED_CAPSULES, requests.bookmarkedCapsulesUrl);
export const refreshBookmarkedCapsules = throttled(180, fetchBookmarkedCapsules);

export const fetchLesson = operation(Types.FETCH_LESSON, requests.getLessonUrl);

export const fetchModifications = operation(
  Types.FETCH_LESSON_MODIFICATIONS_HISTORY,
  (lesson: CreatorLesson) => requests.getModificationsHistory(lesson._id),
  (lesson) => lesson,
);

export const loadVersion = operation(
  Types.LOAD_LESSON_VERSION,
  (lesson: CreatorLesson, version: number) => requests.loadVersion(lesson._id, version),
  (lesson) => lesson,
);

export const importLessonFromFile = operation(Types.IMPORT_LESSON_FROM_FILE, requests.importLessonFromFileUrl);
export const importLessonFromDocument = operation(Types.IMPORT_LESSON_FROM_PPT, requests.importLessonFromDocument);
export const getWebContentMetadata = operation(Types.GET_WEB_CONTENT_METADATA, requests.getWebContentMetadata);

export const fetchUsersAccessingLesson = rawOperation(requests.fetchUsersAccessingLessonUrl);
export const fetchLessonMemberUsers = rawOperation(requests.getLessonMemberUsers);
