import { indexBy, toList } from '#/models/helpers/collections';
import { buildAnswers } from '#/models/progress/legacyAnswers';
import { DRILL_DURATION_FACTOR, type DrillAnswer } from '#/models/revision/revisionSession';
import type { ById, Id } from '#/models/types';
import {
  ANSWER_CONSOLIDATION_QUIZZ,
  RESET_REVISION_SESSION,
  SET_CONSOLIDATION_QUESTION_INDEX,
  START_CONSOLIDATION_SESSION,
  UPDATE_CONSOLIDATION_SESSION_DURATION,
} from '#/store/ActionTypes';
import { REHYDRATE, type RehydrateAction } from '#/store/rehydrate';

/** The running drill. It outlives a logout. */
export type RevisionState = {
  readonly startTime: number | null;
  /** Seconds times `DRILL_DURATION_FACTOR`. */
  readonly duration: number;
  readonly currentQuestionIndex: number;
  readonly questionIds: readonly Id[];
  /** By question id. */
  readonly answers: ById<DrillAnswer>;
};

type Action =
  | { type: typeof START_CONSOLIDATION_SESSION; startTime: number; questionIds: readonly Id[] }
  | { type: typeof UPDATE_CONSOLIDATION_SESSION_DURATION; duration: number }
  | { type: typeof ANSWER_CONSOLIDATION_QUIZZ; questionId?: Id; answer: DrillAnswer }
  | { type: typeof SET_CONSOLIDATION_QUESTION_INDEX; index: number }
  | { type: typeof RESET_REVISION_SESSION }
  | RehydrateAction<'revision', RevisionState>;

const initialState: RevisionState = {
  startTime: null,
  duration: 90 * DRILL_DURATION_FACTOR,
  currentQuestionIndex: 0,
  questionIds: [],
  answers: {},
};

export function revisionReducer(state = initialState, action: Action): RevisionState {
  switch (action.type) {
    case START_CONSOLIDATION_SESSION:
      return {
        ...initialState,
        duration: state.duration,
        startTime: action.startTime,
        questionIds: action.questionIds,
      };
    case UPDATE_CONSOLIDATION_SESSION_DURATION:
      return { ...state, duration: action.duration };
    case ANSWER_CONSOLIDATION_QUIZZ:
      return { ...state, answers: { ...state.answers, [action.answer._questionId]: action.answer } };
    case SET_CONSOLIDATION_QUESTION_INDEX:
      return { ...state, currentQuestionIndex: action.index };
    case RESET_REVISION_SESSION:
      return initialState;
    case REHYDRATE: {
      const stored = action.payload.revision;
      if (!stored) return state;
      return { ...initialState, ...stored, answers: indexBy(buildAnswers(toList(stored.answers)), '_questionId') };
    }
    default:
      return state;
  }
}
