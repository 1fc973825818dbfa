import { omitKeys } from '#/models/helpers/collections';
import type { LessonSuggestion } from '#/models/lessons/lesson';
import type { ById } from '#/models/types';
import { CREATE_LESSON_SUGGESTION, LOGOUT, SEND_CREATE_LESSON_SUGGESTION } from '#/store/ActionTypes';
import type { LogoutAction } from '#/store/logoutAction';
import { REHYDRATE, type RehydrateAction } from '#/store/rehydrate';
import { resolve, type SuccessAction } from '#/store/requestActions';

export type LessonsSuggestionState = {
  /** Not yet sent, by `clientId`. */
  readonly lessonsSuggestionTemp: ById<LessonSuggestion>;
};

type Action =
  | { type: typeof CREATE_LESSON_SUGGESTION; lessonSuggestion: LessonSuggestion }
  | SuccessAction<typeof SEND_CREATE_LESSON_SUGGESTION, unknown, LessonSuggestion>
  | RehydrateAction<'lessonsSuggestion', LessonsSuggestionState>
  | LogoutAction;

const initialState: LessonsSuggestionState = { lessonsSuggestionTemp: {} };

export function lessonsSuggestionReducer(state = initialState, action: Action): LessonsSuggestionState {
  switch (action.type) {
    case CREATE_LESSON_SUGGESTION: {
      const { lessonSuggestion } = action;
      return {
        lessonsSuggestionTemp: { ...state.lessonsSuggestionTemp, [lessonSuggestion.clientId]: lessonSuggestion },
      };
    }
    case resolve(SEND_CREATE_LESSON_SUGGESTION): {
      const sent = action.originalData;
      if (state.lessonsSuggestionTemp[sent.clientId] !== sent) return state;
      return { lessonsSuggestionTemp: omitKeys(state.lessonsSuggestionTemp, [sent.clientId]) };
    }
    case REHYDRATE:
      return action.payload.lessonsSuggestion ? { ...initialState, ...action.payload.lessonsSuggestion } : state;
    case LOGOUT:
      return initialState;
    default:
      return state;
  }
}
