/*
 * Keeps, for each lesson asked about, the lessons recommended with it and how far that request has
 * come. Requests for different lessons can run side by side, because both maps are written only
 * under the `lessonId` that each action carries in `originalData`. A restart keeps what was loaded
 * or failed, and a logout clears everything.
 */
import { filterMap } from '#/models/helpers/collections';
import type { Lessons, RelatedContent } from '#/models/lessons/lesson';
import type { ById, Id } from '#/models/types';
import { FETCH_LESSON_RECOMMANDATIONS, LOGOUT } from '#/store/ActionTypes';
import type { LogoutAction } from '#/store/logoutAction';
import { REHYDRATE, type RehydrateAction } from '#/store/rehydrate';
import { type RequestActions, reject, resolve } from '#/store/requestActions';

/** Both by the id of the lesson that the others are recommended with. */
export type LessonRecommandationsState = {
  readonly relatedContent: ById<{ readonly lessons: Lessons }>;
  readonly status: ById<'loading' | 'loaded' | 'loading-error'>;
};

type Action =
  | RequestActions<typeof FETCH_LESSON_RECOMMANDATIONS, { relatedContent?: RelatedContent }, { lessonId: Id }>
  | RehydrateAction<'lessonRecommandations', LessonRecommandationsState>
  | LogoutAction;

const initialState: LessonRecommandationsState = { relatedContent: {}, status: {} };

export function lessonRecommandationsReducer(state = initialState, action: Action): LessonRecommandationsState {
  switch (action.type) {
    case FETCH_LESSON_RECOMMANDATIONS:
      return { ...state, status: { ...state.status, [action.originalData.lessonId]: 'loading' } };
    case resolve(FETCH_LESSON_RECOMMANDATIONS): {
      const { lessonId } = action.originalData;
      // An answer without related content is stored as an empty list and still counts as loaded,
      // which tells it apart from a lesson never asked about.
      const lessons = action.payload.relatedContent?.lessons ?? [];
      return {
        relatedContent: { ...state.relatedContent, [lessonId]: { lessons } },
        status: { ...state.status, [lessonId]: 'loaded' },
      };
    }
    case reject(FETCH_LESSON_RECOMMANDATIONS):
      // Only the status changes, so lessons from an earlier success stay available after a failed
      // reload.
      return { ...state, status: { ...state.status, [action.originalData.lessonId]: 'loading-error' } };
    case REHYDRATE: {
      const restored = action.payload.lessonRecommandations;
      if (!restored) return state;
      // No request outlives a restart. An entry saved as 'loading' would stay so with nothing to
      // end it, so it is removed, and the lesson looks as if it had not been asked for.
      const status = filterMap(restored.status ?? {}, (ofLesson) => ofLesson !== 'loading');
      return { ...initialState, ...restored, status };
    }
    case LOGOUT:
      return initialState;
    default:
      return state;
  }
}
