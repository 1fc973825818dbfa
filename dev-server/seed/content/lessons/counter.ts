/*
 * Defines a one-chapter exam that mixes one question of its own with five shared ones about lamps.
 */
import { daysAgo } from '../../../kit/time';
import { categoryIdOf } from '../../categories';
import { picture } from '../../pictures';
import { trueOrFalse, type WrittenLesson } from '../builders';
import { LAMP_QUESTIONS } from '../lampQuestions';

/**
 * The names follow `LAMP_QUESTIONS`; `typedWords` and `text` are not used here.
 */
const { number, order, words, swipeCards, imageMap } = LAMP_QUESTIONS;

/**
 * The quiz's `maxDelay` is in seconds, 300 for the five minutes announced, while `within` sets a
 * question's in milliseconds.
 */
export const counter: WrittenLesson = {
  title: 'The repair counter certificate',
  summary: 'Six questions in five minutes, in any order. Pass it, and you may mend lamps on your own.',
  author: 'tomas',
  categories: [categoryIdOf('products')],
  lastUpdate: daysAgo(14),
  maxRetry: 3,
  metrics: { score: 4.4, ratings: 8, share: 1, view: 40 },
  chapters: [
    {
      name: 'The exam',
      icons: picture('lessons/counter'),
      quizz: {
        type: 'evaluation',
        maxDelay: 300,
        questions: [
          trueOrFalse('Switching a lamp off is enough to work on it.', false, 'Only an unplugged lamp is safe.'),
          number,
          order,
          words,
          swipeCards,
          imageMap,
        ],
      },
    },
  ],
};
