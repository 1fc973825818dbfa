import type { Chapter } from '#/models/chapters/chapter';
import { dateChange } from '#/models/helpers/dates';
import type { Lesson } from '#/models/lessons/lesson';
import { buildQuizzNewAnswer } from '#/models/progress/builders';
import { findEvaluation, isEvaluationQuizzCompleted } from '#/models/progress/evaluations';
import type { LessonActive } from '#/models/progress/lessonActive';
import { hasLifeLeft } from '#/models/progress/lives';
import { getAnswer, hasQuestionBeenAnswered } from '#/models/progress/recordedAnswers';
import type { Answer, AnswerResult } from '#/models/quizz/answer';
import type { Question } from '#/models/quizz/question';
import { QUIZZ_TYPES, type Quizz, type QuizzName } from '#/models/quizz/quizz';
import { hasManyLife, selectedQuestions } from '#/models/quizz/quizzQuestions';
import { isAnswerValid, isQuestionNeutral } from '#/models/quizz/rules/answerChecks';
import { buildTimeoutResults } from '#/models/quizz/rules/answerResults';
import type { Id } from '#/models/types';
import { addQuizzPoints } from '#/services/activities/points';
import { batch } from '#/store/batch';
import { isBetweenSessions } from '#/store/session';
import type { Thunk } from '#/store/types';
import {
  addQuizzAnswer,
  addQuizzArchivedAnswer,
  finishQuizzEvaluation,
  getCurrentLessonActive,
} from './progressActions';

type InQuizz = { readonly lessonActive: LessonActive; readonly quizzType: QuizzName };

type Reply = InQuizz & {
  readonly lesson: Lesson;
  readonly chapter: Chapter | undefined;
  readonly question: Question;
  /** Without them, the time has run out. An empty list withdraws an evaluation's answer. */
  readonly answerResults?: readonly AnswerResult[];
  readonly isLiveSession?: boolean;
};

/** Notes when a question was first shown, which its speed bonus is counted from. */
export const updateQuestionStartTimeStamp =
  ({ lessonActive, questionId, quizzType }: InQuizz & { readonly questionId: Id }): Thunk =>
  (dispatch) => {
    const record = dispatch(getCurrentLessonActive(lessonActive));
    if (getAnswer(record, questionId)) return;
    const newAnswer = { _questionId: questionId, results: [], startTimeStamp: Date.now() };
    dispatch(addQuizzAnswer({ lessonActive: record, newAnswer, quizzType }));
  };

/**
 * Records an answer for good, and pays for a right one; a wrong one costs a life instead, while there is one.
 * Only in an evaluation can an answer be changed, and there it is `confirmEvaluation` that pays.
 */
export const replyQuizz =
  ({ lesson, lessonActive, question, chapter, answerResults, quizzType, isLiveSession }: Reply): Thunk =>
  (dispatch, getState) => {
    if (isBetweenSessions(getState())) return;
    const record = dispatch(getCurrentLessonActive(lessonActive));
    const quizz = chapter?.[quizzType];
    const isEvaluation = !isLiveSession && quizz?.type === QUIZZ_TYPES.EVALUATION;
    const mayChange =
      isEvaluation && answerResults && !isEvaluationQuizzCompleted({ lessonActive: record, quizzId: quizz._id });
    if (hasQuestionBeenAnswered(record, question._id) && !mayChange) return;

    const answer = buildQuizzNewAnswer({
      lessonActive: record,
      question,
      answerResults: answerResults ?? buildTimeoutResults(question),
      quizzType,
    });
    const livesApply = !isLiveSession && hasManyLife(quizz) && hasLifeLeft(lesson, chapter, quizzType, record);
    if (livesApply && !isQuestionNeutral(question, quizz) && !isAnswerValid(question, answer)) {
      return dispatch(addQuizzArchivedAnswer({ lessonActive: record, newAnswer: answer, quizzType }));
    }

    batch(() => {
      const newAnswer = { ...answer, endTimeStamp: dateChange(answer.endTimeStamp) };
      dispatch(addQuizzAnswer({ lessonActive: record, newAnswer, quizzType }));
      if (!isEvaluation && earnsPoints(question, answer)) dispatch(addQuizzPoints(quizzType));
    });
  };

/**
 * Ends an evaluation that is under way, and pays for each of its answers that is right by then. What is unanswered stays
 * so: another device, on which the evaluation still seems to run, can't make up for it.
 */
export const confirmEvaluation =
  ({ lessonActive, quizz, quizzType }: InQuizz & { readonly quizz: Quizz }): Thunk =>
  (dispatch) => {
    const record = dispatch(getCurrentLessonActive(lessonActive));
    const evaluation = findEvaluation({ lessonActive: record, quizzId: quizz._id });
    if (!evaluation || evaluation.endTimeStamp) return;

    batch(() => {
      for (const question of selectedQuestions(quizz, record)) {
        const answer = getAnswer(record, question._id);
        if (earnsPoints(question, answer)) dispatch(addQuizzPoints(quizzType));
        if (answer?.endTimeStamp) continue;
        const newAnswer = { _questionId: question._id, results: [], ...answer, endTimeStamp: Date.now() };
        dispatch(addQuizzAnswer({ lessonActive: record, newAnswer, quizzType }));
      }
      dispatch(finishQuizzEvaluation({ lessonActive: record, quizzId: quizz._id }));
    });
  };

const earnsPoints = (question: Question, answer: Answer | undefined) =>
  !isQuestionNeutral(question) && isAnswerValid(question, answer);
