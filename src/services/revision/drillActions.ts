import type { Chapter } from '#/models/chapters/chapter';
import { shuffle } from '#/models/helpers/shuffle';
import type { Lesson } from '#/models/lessons/lesson';
import { getAllAchievedLessons } from '#/models/lessons/lists/learnerLessons';
import type { AnswerResult } from '#/models/quizz/answer';
import type { Question } from '#/models/quizz/question';
import { availableQuizzes, privateAvailableQuizzes } from '#/models/revision/pools';
import { DRILL_DURATION_FACTOR, type DrillAnswer } from '#/models/revision/revisionSession';
import type { Id, Maybe } from '#/models/types';
import {
  ANSWER_CONSOLIDATION_QUIZZ,
  PULL_LESSONS_FROM_DB,
  RESET_REVISION_SESSION,
  SET_CONSOLIDATION_QUESTION_INDEX,
  START_CONSOLIDATION_SESSION,
  UPDATE_CONSOLIDATION_SESSION_DURATION,
} from '#/store/ActionTypes';
import type { Thunk } from '#/store/types';
import { addAnswerToRevisionSession, createRevision } from './actions';

/** Brings the chapters of the finished lessons from the device's cache into the store, for a drill to draw from. */
export const loadCompletedLessons = (): Thunk => (dispatch, getState) => {
  for (const { _id } of getAllAchievedLessons(getState())) dispatch({ type: PULL_LESSONS_FROM_DB, lessonId: _id });
};

/** Every question of the pool enters the drill once: it is the time limit that ends a long one. */
export const startRevisionSession =
  (groupId?: Maybe<Id>): Thunk =>
  (dispatch, getState) => {
    const state = getState();
    const pool =
      groupId && groupId !== 'default' ? privateAvailableQuizzes({ state, groupId }) : availableQuizzes(state);
    dispatch(createRevision());
    dispatch({
      type: START_CONSOLIDATION_SESSION,
      startTime: Date.now(),
      questionIds: shuffle(Object.keys(pool.questions)),
    });
  };

export const answerRevisionQuizz =
  ({
    question,
    answerResults,
    lesson,
    chapter,
  }: {
    question: Question;
    answerResults: readonly AnswerResult[];
    lesson?: Maybe<Lesson>;
    chapter?: Maybe<Chapter>;
  }): Thunk =>
  (dispatch) => {
    const answer: DrillAnswer = { _questionId: question._id, results: answerResults, validated: true };
    if (lesson) dispatch(addAnswerToRevisionSession(lesson, chapter, question, answer));
    dispatch({ type: ANSWER_CONSOLIDATION_QUIZZ, questionId: question._id, answer });
  };

/** False when the last question is on screen, which then stays. */
export const nextRevisionQuestion =
  (questionCount = 0): Thunk<boolean> =>
  (dispatch, getState) => {
    const index = getState().revision.currentQuestionIndex + 1;
    if (questionCount > 0 && index >= questionCount) return false;
    dispatch({ type: SET_CONSOLIDATION_QUESTION_INDEX, index });
    return true;
  };

export const resetRevisionSession = () => ({ type: RESET_REVISION_SESSION }) as const;

export const updateRevisionSessionDuration = (seconds: number) =>
  ({ type: UPDATE_CONSOLIDATION_SESSION_DURATION, duration: seconds * DRILL_DURATION_FACTOR }) as const;
