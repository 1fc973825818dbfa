/*
 * Holds the lessons that reach the learner through external tracks. A fetch adds its results to
 * the stored lessons and removes those it reports as deleted, with no mark of how far it has read.
 * Playlist changes refresh a lesson only if it is held here, and stored content gets in only under
 * this slice's own `subType`.
 */
import { omitKeys } from '#/models/helpers/collections';
import type { Lesson, Lessons } from '#/models/lessons/lesson';
import type { ById, Id, LoadingStatus } from '#/models/types';
import {
  ADD_LESSON_TO_PLAYLIST_TRACK,
  CHANGE_OWNER_MEMBER_ID,
  FETCH_ALL_EXTERNAL_PRIVATE_LESSONS,
  LOGOUT,
  REMOVE_LESSON_FROM_PLAYLIST_TRACK,
  STORE_CONTENT,
} from '#/store/ActionTypes';
import { type RequestActions, reject, resolve } from '#/store/requestActions';
import { putRecord, putRecords } from '../records';
import type { LeaveOrganisationAction, PlaylistChangeAction, StoreContentAction } from './sharedActions';

export type LessonsExternalState = {
  /** The lessons of the learner's externally enabled tracks. */
  readonly lessons: ById<Lesson>;
  readonly status: LoadingStatus;
};

type Action =
  | RequestActions<typeof FETCH_ALL_EXTERNAL_PRIVATE_LESSONS, { results: Lessons; deleted?: readonly Id[] }>
  | StoreContentAction
  | PlaylistChangeAction
  | LeaveOrganisationAction;

const initialState: LessonsExternalState = { lessons: {}, status: null };

export function lessonsExternalReducer(state = initialState, action: Action): LessonsExternalState {
  switch (action.type) {
    case FETCH_ALL_EXTERNAL_PRIVATE_LESSONS:
      return { ...state, status: 'loading' };
    case resolve(FETCH_ALL_EXTERNAL_PRIVATE_LESSONS): {
      const { results, deleted } = action.payload;
      // Results go in before the deleted ids come out, so a lesson named in both is gone. Here
      // `deleted` holds plain ids, which can serve as keys directly, and without it nothing is
      // removed.
      return { lessons: omitKeys(putRecords(state.lessons, results), deleted ?? []), status: 'loading-success' };
    }
    case reject(FETCH_ALL_EXTERNAL_PRIVATE_LESSONS):
      // A failure changes the status alone, and the lessons from earlier fetches can still be
      // used.
      return { ...state, status: 'loading-error' };
    case STORE_CONTENT:
      return action.subType === 'lessonExternal' && action.payload ? withLesson(state, action.payload) : state;
    case resolve(ADD_LESSON_TO_PLAYLIST_TRACK):
    case resolve(REMOVE_LESSON_FROM_PLAYLIST_TRACK):
      // For a lesson that is not held, the same state object goes back and nothing is added.
      return state.lessons[action.payload._id] ? withLesson(state, action.payload) : state;
    case LOGOUT:
    case CHANGE_OWNER_MEMBER_ID:
      return initialState;
    default:
      return state;
  }
}

const withLesson = (state: LessonsExternalState, lesson: Lesson) => ({
  ...state,
  lessons: putRecord(state.lessons, lesson),
});
