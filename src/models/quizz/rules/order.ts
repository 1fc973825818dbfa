import { EMPTY_LIST, sortListRandomSeed } from '#/models/helpers/collections';
import { memo } from '#/models/helpers/memo';
import type { Maybe } from '#/models/types';
import type { Answer } from '../answer';
import type { Choice, Question } from '../question';
import { isQuestionAnswered } from './answerChecks';
import { getChoicesFromSelectedAnswers } from './choices';
import { getQuestionHashFromLessonActive } from './randomSeed';

/**
 * The rows of an order question, the same list for the same inputs. With a seed they are shuffled, and never start
 * in the right order. Without one they stand as the learner answered, or before any answer as the author wrote them.
 */
export function getQuestionOrderChoices(question: Question, answer: Maybe<Answer>, seed?: Maybe<number>) {
  const choices: readonly Choice[] = question.choices ?? EMPTY_LIST;
  if (typeof seed === 'number') return disorder(choices, seed);
  if (!isQuestionAnswered(answer)) return choices;

  const answered = getChoicesFromSelectedAnswers(choices, answer);
  const isWhole = answered.length === choices.length;
  return isWhole ? answered : disorder(choices, getQuestionHashFromLessonActive({ question }));
}

const disorder = memo((choices: readonly Choice[], seed: number): readonly Choice[] => {
  const shuffled = sortListRandomSeed(choices, seed);
  const isSolved = shuffled.every((choice, index) => choice === choices[index]);
  return isSolved ? [...shuffled.slice(1), ...shuffled.slice(0, 1)] : shuffled;
});
