import { omitKeys } from '#/models/helpers/collections';
import type { Lesson } from '#/models/lessons/lesson';
import type { ById, Id, IsoDate } from '#/models/types';
import {
  ADD_LESSON_TO_PLAYLIST_TRACK,
  CHANGE_OWNER_MEMBER_ID,
  FETCH_ALL_PRIVATE_LESSONS,
  FETCH_ALL_PRIVATE_LESSONS_COMPLETED,
  FETCH_LESSON,
  INVALIDATE_CACHE,
  LOGOUT,
  REMOVE_LESSON_FROM_PLAYLIST_TRACK,
  REMOVE_LESSONS_ACCESS,
  SAVE_LESSON_MAX_LAST_UPDATE,
  SAVE_LESSON_SHELL,
  STORE_CONTENT,
} from '#/store/ActionTypes';
import { REHYDRATE, type RehydrateAction } from '#/store/rehydrate';
import { type RequestActions, reject, resolve, type SuccessAction } from '#/store/requestActions';
import { putRecord } from '../records';
import type { LeaveOrganisationAction, PlaylistChangeAction, StoreContentAction } from './sharedActions';

export type LessonsPrivateState = {
  /** What the learner's groups and tracks give access to. The chapters are in `lessonsChapters`. */
  readonly lessonsPrivate: ById<Lesson>;
  readonly since: IsoDate | null;
  readonly loading: boolean;
  readonly hasFetchLessons: boolean;
};

type Action =
  | RequestActions<typeof FETCH_ALL_PRIVATE_LESSONS>
  | { type: typeof FETCH_ALL_PRIVATE_LESSONS_COMPLETED }
  | { type: typeof SAVE_LESSON_SHELL; lessons: ById<Lesson> }
  | { type: typeof SAVE_LESSON_MAX_LAST_UPDATE; since: IsoDate | null }
  | { type: typeof REMOVE_LESSONS_ACCESS; payload?: readonly Id[] }
  | SuccessAction<typeof FETCH_LESSON, Lesson | undefined>
  | StoreContentAction
  | PlaylistChangeAction
  | { type: typeof INVALIDATE_CACHE }
  | RehydrateAction<'lessonsPrivate', LessonsPrivateState>
  | LeaveOrganisationAction;

const initialState: LessonsPrivateState = { lessonsPrivate: {}, since: null, loading: false, hasFetchLessons: false };

export function lessonsPrivateReducer(state = initialState, action: Action): LessonsPrivateState {
  switch (action.type) {
    case FETCH_ALL_PRIVATE_LESSONS:
      return { ...state, loading: true };
    case reject(FETCH_ALL_PRIVATE_LESSONS):
    case FETCH_ALL_PRIVATE_LESSONS_COMPLETED:
      return { ...state, loading: false, hasFetchLessons: true };
    case SAVE_LESSON_SHELL:
      return { ...state, lessonsPrivate: { ...state.lessonsPrivate, ...action.lessons } };
    case SAVE_LESSON_MAX_LAST_UPDATE:
      return action.since ? { ...state, since: action.since } : state;
    case REMOVE_LESSONS_ACCESS: {
      const lessonsPrivate = omitKeys(state.lessonsPrivate, action.payload ?? []);
      return lessonsPrivate === state.lessonsPrivate ? state : { ...state, lessonsPrivate };
    }
    case resolve(FETCH_LESSON):
      return withLesson(state, action.payload);
    case STORE_CONTENT:
      return action.subType === 'lessonPrivate' ? withLesson(state, action.payload) : state;
    case resolve(ADD_LESSON_TO_PLAYLIST_TRACK):
    case resolve(REMOVE_LESSON_FROM_PLAYLIST_TRACK):
      return state.lessonsPrivate[action.payload._id] ? withLesson(state, action.payload) : state;
    case INVALIDATE_CACHE:
      return { ...state, since: null };
    case REHYDRATE: {
      const restored = action.payload.lessonsPrivate;
      return restored ? { ...initialState, ...restored, loading: false, hasFetchLessons: false } : state;
    }
    case LOGOUT:
    case CHANGE_OWNER_MEMBER_ID:
      return initialState;
    default:
      return state;
  }
}

const withLesson = (state: LessonsPrivateState, lesson: Lesson | undefined) =>
  lesson ? { ...state, lessonsPrivate: putRecord(state.lessonsPrivate, lesson) } : state;
