import type { Chapter } from '#/models/chapters/chapter';
import { toList } from '#/models/helpers/collections';
import type { Lesson } from '#/models/lessons/lesson';
import type { ById, Id } from '#/models/types';
import {
  CHANGE_OWNER_MEMBER_ID,
  FETCH_LESSON,
  FETCH_LESSON_CHAPTERS,
  LOGOUT,
  SAVE_CHAPTERS,
  SAVE_INITIAL_LOADED_LESSONS_CHAPTERS,
  SAVE_LESSON_DISPLAYED,
} from '#/store/ActionTypes';
import { resolve, type SuccessAction } from '#/store/requestActions';
import type { LeaveOrganisationAction } from './sharedActions';

export type LessonsChaptersState = {
  /** By lesson id. Every chapter has an `index`, and each list is in that order. */
  readonly chapters: ById<readonly Chapter[]>;
  /** The lessons whose chapters were read from the device's cache in this run, each id under itself. */
  readonly displayedLessons: ById<Id>;
};

type Action =
  | { type: typeof SAVE_CHAPTERS; chapters: ById<readonly Chapter[] | ById<Chapter>> }
  | SuccessAction<typeof FETCH_LESSON_CHAPTERS, { _id: Id; chapters?: readonly Chapter[] }>
  | SuccessAction<typeof FETCH_LESSON, Lesson | undefined>
  | { type: typeof SAVE_LESSON_DISPLAYED; lessonId: Id }
  | { type: typeof SAVE_INITIAL_LOADED_LESSONS_CHAPTERS; displayedLessons: ById<Id> }
  | LeaveOrganisationAction;

const initialState: LessonsChaptersState = { chapters: {}, displayedLessons: {} };

export function lessonsChaptersReducer(state = initialState, action: Action): LessonsChaptersState {
  switch (action.type) {
    case SAVE_CHAPTERS: {
      const chapters = { ...state.chapters };
      for (const lessonId in action.chapters) chapters[lessonId] = inOrder(toList(action.chapters[lessonId]));
      return { ...state, chapters };
    }
    case resolve(FETCH_LESSON_CHAPTERS): {
      const { _id, chapters } = action.payload;
      return { ...state, chapters: { ...state.chapters, [_id]: inOrder(chapters ?? []) } };
    }
    // The next full load replaces a fetched catalogue lesson by its list entry, maybe while it is being played.
    case resolve(FETCH_LESSON): {
      const lesson = action.payload;
      if (!lesson?.chapters?.length) return state;
      return { ...state, chapters: { ...state.chapters, [lesson._id]: inOrder(lesson.chapters) } };
    }
    case SAVE_LESSON_DISPLAYED:
      if (state.displayedLessons[action.lessonId]) return state;
      return { ...state, displayedLessons: { ...state.displayedLessons, [action.lessonId]: action.lessonId } };
    case SAVE_INITIAL_LOADED_LESSONS_CHAPTERS:
      return { ...state, displayedLessons: action.displayedLessons };
    case LOGOUT:
    case CHANGE_OWNER_MEMBER_ID:
      return initialState;
    default:
      return state;
  }
}

/** A chapter without an `index` takes its position, counted from 1. */
function inOrder(chapters: readonly Chapter[]): readonly Chapter[] {
  if (chapters.every((chapter, position) => chapter.index === position + 1)) return chapters;
  return chapters
    .map((chapter, position) => (chapter.index === undefined ? { ...chapter, index: position + 1 } : chapter))
    .sort((a, b) => (a.index ?? 0) - (b.index ?? 0));
}
