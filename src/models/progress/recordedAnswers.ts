import { EMPTY_LIST } from '#/models/helpers/collections';
import type { Answer } from '#/models/quizz/answer';
import type { Question } from '#/models/quizz/question';
import { QUIZZ_NAMES, type QuizzName } from '#/models/quizz/quizz';
import { isAnswerValid, isQuestionAnswered } from '#/models/quizz/rules/answerChecks';
import type { Id, Maybe } from '#/models/types';
import type { LessonActive } from './lessonActive';

/** The record's answer to a question of either quiz. It has no results while the question has only been shown. */
export function getAnswer(record: Maybe<LessonActive>, questionId: Maybe<Id>): Answer | undefined {
  return findAnswer(record?.entryQuizzAnswers, questionId) ?? findAnswer(record?.answers, questionId);
}

export const getQuestionAnswer = (question: Maybe<Question>, record: Maybe<LessonActive>) =>
  question ? getAnswer(record, question._id) : undefined;

export const isQuestionAnswerValid = (question: Maybe<Question>, record: Maybe<LessonActive>) =>
  isAnswerValid(question, getQuestionAnswer(question, record));

/** True once the record holds the final answer. */
export function hasQuestionBeenAnswered(record: Maybe<LessonActive>, questionId: Maybe<Id>): boolean {
  const answer = getAnswer(record, questionId);
  return isQuestionAnswered(answer) && Boolean(answer?.endTimeStamp);
}

export const doesUserHaveAnsweredAtleastOneQuestionInQuizz = (answers: Maybe<readonly Answer[]>) =>
  answers?.some(isQuestionAnswered) ?? false;

export const doesUserHaveAnsweredAtleastOneQuestion = (record: Maybe<LessonActive>) =>
  doesUserHaveAnsweredAtleastOneQuestionInQuizz(record?.entryQuizzAnswers) ||
  doesUserHaveAnsweredAtleastOneQuestionInQuizz(record?.answers);

/** The answers to the entry quizzes, or to the end quizzes, of all chapters. */
export const getAnswers = (record: Maybe<LessonActive>, quizzName: QuizzName): readonly Answer[] =>
  record?.[answersField(quizzName)] ?? EMPTY_LIST;

/** The wrong answers that cost a life. */
export const getArchivedAnswers = (record: Maybe<LessonActive>, quizzName: QuizzName): readonly Answer[] =>
  record?.[archivedAnswersField(quizzName)] ?? EMPTY_LIST;

export const answersField = (quizzName: QuizzName) =>
  quizzName === QUIZZ_NAMES.BEFORE ? 'entryQuizzAnswers' : 'answers';

export const archivedAnswersField = (quizzName: QuizzName) =>
  quizzName === QUIZZ_NAMES.BEFORE ? 'archivedEntryQuizzAnswers' : 'archivedAnswers';

export const findAnswer = (answers: Maybe<readonly Answer[]>, questionId: Maybe<Id>) =>
  answers?.find((answer) => answer._questionId === questionId);
