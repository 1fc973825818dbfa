/*
 * Holds the open lessons and the mark up to which they are known. Fetched pages are added to the
 * stored lessons and move `since` forward, and clearing the cache takes back the mark but not the
 * lessons. Single lessons arrive as content stored for this slice, or as the result of a playlist
 * change.
 */
import type { Lesson, Lessons } from '#/models/lessons/lesson';
import type { ById, IsoDate } from '#/models/types';
import {
  ADD_LESSON_TO_PLAYLIST_TRACK,
  CHANGE_OWNER_MEMBER_ID,
  FETCH_LESSON_CATALOG,
  INVALIDATE_CACHE,
  LOGOUT,
  REMOVE_LESSON_FROM_PLAYLIST_TRACK,
  STORE_CONTENT,
} from '#/store/ActionTypes';
import { type RequestActions, reject, resolve } from '#/store/requestActions';
import { advanceSince, putRecord, putRecords } from '../records';
import type { LeaveOrganisationAction, PlaylistChangeAction, StoreContentAction } from './sharedActions';

export type LessonsCatalogState = {
  /** The lessons that are open to everybody. */
  readonly lessons: ById<Lesson>;
  readonly since: IsoDate | null;
  readonly loading: boolean;
  readonly hasFetchLessons: boolean;
};

type Action =
  | RequestActions<typeof FETCH_LESSON_CATALOG, { results: Lessons }>
  | StoreContentAction
  | PlaylistChangeAction
  | { type: typeof INVALIDATE_CACHE }
  | LeaveOrganisationAction;

const initialState: LessonsCatalogState = { lessons: {}, since: null, loading: false, hasFetchLessons: false };

export function lessonsCatalogReducer(state = initialState, action: Action): LessonsCatalogState {
  switch (action.type) {
    case FETCH_LESSON_CATALOG:
      return { ...state, loading: true };
    case resolve(FETCH_LESSON_CATALOG):
      return {
        lessons: putRecords(state.lessons, action.payload.results),
        since: advanceSince(state.since, action.payload.results),
        loading: false,
        hasFetchLessons: true,
      };
    case reject(FETCH_LESSON_CATALOG):
      // `since` stays where it was, as a failed fetch has brought nothing that could move it.
      return { ...state, loading: false, hasFetchLessons: true };
    case STORE_CONTENT:
      return action.subType === 'lessonCatalog' && action.payload ? withLesson(state, action.payload) : state;
    case resolve(ADD_LESSON_TO_PLAYLIST_TRACK):
    case resolve(REMOVE_LESSON_FROM_PLAYLIST_TRACK):
      // The playlist actions reach other lesson slices as well. Only a lesson already held here is
      // updated; otherwise one that belongs to another slice would turn up in the catalogue.
      return state.lessons[action.payload._id] ? withLesson(state, action.payload) : state;
    case INVALIDATE_CACHE:
      // The lessons stay available until new ones overwrite them; only the mark is forgotten.
      return { ...state, since: null };
    case LOGOUT:
    case CHANGE_OWNER_MEMBER_ID:
      return initialState;
    default:
      return state;
  }
}

const withLesson = (state: LessonsCatalogState, lesson: Lesson) => ({
  ...state,
  lessons: putRecord(state.lessons, lesson),
});
