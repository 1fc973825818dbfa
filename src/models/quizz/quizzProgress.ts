import { memo } from '#/models/helpers/memo';
import { isEvaluationQuizzCompleted } from '#/models/progress/evaluations';
import type { LessonActive } from '#/models/progress/lessonActive';
import { hasQuestionBeenAnswered, isQuestionAnswerValid } from '#/models/progress/recordedAnswers';
import type { Maybe } from '#/models/types';
import { QUIZZ_TYPES, type Quizz } from './quizz';
import { selectedQuestions } from './quizzQuestions';

type QuizzInPlay = { readonly quizz: Maybe<Quizz>; readonly lessonActive: Maybe<LessonActive> };

/** An evaluation is completed when it has been ended, any other quiz when every question is answered. */
export function isQuizzCompleted(quizz: Maybe<Quizz>, lessonActive: Maybe<LessonActive>): boolean {
  if (!lessonActive) return false;
  if (quizz?.type === QUIZZ_TYPES.EVALUATION) return isEvaluationCompleted({ quizz, lessonActive });
  return getFirstUnansweredQuizzQuestion(quizz, lessonActive) === -1;
}

export const memoIsQuizzCompleted = memo(isQuizzCompleted);

export const isEvaluationCompleted = ({ quizz, lessonActive }: QuizzInPlay) =>
  isEvaluationQuizzCompleted({ lessonActive, quizzId: quizz?._id });

/** Its index among the selected questions; -1 when all are answered. */
export const getFirstUnansweredQuizzQuestion = (quizz: Maybe<Quizz>, lessonActive: Maybe<LessonActive>) =>
  selectedQuestions(quizz, lessonActive).findIndex(({ _id }) => !hasQuestionBeenAnswered(lessonActive, _id));

/** Every selected question is answered, and right. */
export const isQuizzValid = (quizz: Maybe<Quizz>, lessonActive: Maybe<LessonActive>) =>
  selectedQuestions(quizz, lessonActive).every((question) => isQuestionAnswerValid(question, lessonActive));

export const getNbQuestionAnsweredInQuizz = ({ quizz, lessonActive }: QuizzInPlay) =>
  selectedQuestions(quizz, lessonActive).filter(({ _id }) => hasQuestionBeenAnswered(lessonActive, _id)).length;

export const getNbQuestionSucceededInQuizz = (quizz: Maybe<Quizz>, lessonActive: Maybe<LessonActive>) =>
  selectedQuestions(quizz, lessonActive).filter((question) => isQuestionAnswerValid(question, lessonActive)).length;

export const getNbQuestionFailedInQuizz = (quizz: Maybe<Quizz>, lessonActive: Maybe<LessonActive>) =>
  selectedQuestions(quizz, lessonActive).filter(
    (question) => hasQuestionBeenAnswered(lessonActive, question._id) && !isQuestionAnswerValid(question, lessonActive),
  ).length;
