import { EMPTY_LIST } from '#/models/helpers/collections';
import { memo } from '#/models/helpers/memo';
import { shuffle } from '#/models/helpers/shuffle';
import type { LessonActive } from '#/models/progress/lessonActive';
import { getAnswer, hasQuestionBeenAnswered } from '#/models/progress/recordedAnswers';
import type { Maybe } from '#/models/types';
import type { Question } from './question';
import type { Quizz } from './quizz';
import { isQuizzNeutral } from './rules/answerChecks';

/** Every question of the quiz, drawn or not. Those of a survey or a diagnostic all carry `survey`. */
export function getQuestionPool(quizz: Maybe<Quizz>): readonly Question[] {
  if (!quizz?.questions) return EMPTY_LIST;
  return isQuizzNeutral(quizz) ? markAsSurvey(quizz.questions) : quizz.questions;
}

/**
 * The questions that count for this attempt, in the quiz's order: the whole pool unless some were drawn. A live session
 * asks them all, whatever the draw.
 */
export function selectedQuestions(quizz: Maybe<Quizz>, lessonActive?: Maybe<LessonActive>): readonly Question[] {
  const pool = getQuestionPool(quizz);
  const hasDraw = lessonActive?.drawQuestions?.length && !lessonActive._lessonSessionId;
  return isRandomQuizz(quizz) && hasDraw ? keepDrawn(pool, lessonActive) : pool;
}

export const nbQuestions = (quizz: Maybe<Quizz>, lessonActive?: Maybe<LessonActive>) =>
  selectedQuestions(quizz, lessonActive).length;

export const isRandomQuizz = (quizz: Maybe<Quizz>) => Boolean(quizz?.random && quizz.questionNumber);

/** Without a count: one question, not a list. */
export function getRandomQuestions(quizz: Maybe<Quizz>, count: number): Question[];
export function getRandomQuestions(quizz: Maybe<Quizz>): Question | undefined;
export function getRandomQuestions(quizz: Maybe<Quizz>, count?: number) {
  const shuffled = shuffle(getQuestionPool(quizz));
  return count === undefined ? shuffled[0] : shuffled.slice(0, Math.max(0, count));
}

export const nbLife = (quizz: Maybe<Quizz>) => quizz?.lifeNumber || 1;

export const hasManyLife = (quizz: Maybe<Quizz>) => nbLife(quizz) > 1;

export const quizzHasADiagnosticTheme = (quizz: Maybe<Quizz>) =>
  quizz?.diagnostic?.themes?.some(({ name }) => name) ?? false;

/**
 * An attempt that was begun on two devices has one of their draws and the answers to both. What the learner has answered
 * comes first, then what they have seen, so that no more questions count than were drawn.
 */
const keepDrawn = memo((pool: readonly Question[], record: LessonActive): readonly Question[] => {
  const drawn = pool.filter(({ _id }) => record.drawQuestions?.includes(_id));
  const rank = (question: Question) =>
    Number(hasQuestionBeenAnswered(record, question._id)) * 4 +
    Number(Boolean(getAnswer(record, question._id))) * 2 +
    Number(drawn.includes(question));
  const counting = [...pool].sort((a, b) => rank(b) - rank(a)).slice(0, drawn.length);
  return pool.filter((question) => counting.includes(question));
});

const markAsSurvey = memo((questions: readonly Question[]): readonly Question[] =>
  questions.map((question) => (question.survey ? question : { ...question, survey: true })),
);
