/*
 * Checks the order that getQuestionRankings gives to four participants, once for a number to guess
 * and once for a multiple choice question.
 */
import type { Question } from '#/models/quizz/question';
import { getQuestionRankings } from './rankings';

const lines = ['ada', 'bob', 'cyd', 'dan'].map((userId) => ({ userId }));

/**
 * Values 0 and 1 are right and 2 is wrong, so ada, who chose 0 alone, misses. Bob and dan chose
 * both and stay in the order of `lines`, not of the votes.
 */
const choices = [0, 1, 2].map((value) => ({ value, good: value < 2 }));

test.each<[string, Question, Record<number, string[]>, string[]]>([
  [
    'the closest number first, and the silent last',
    { _id: 'q', type: 'free-number', freeNumber: { value: 10 } },
    { 30: ['bob'], 9: ['dan'], 14: ['cyd'] },
    ['dan', 'cyd', 'bob', 'ada'],
  ],
  [
    'whole right answers first',
    { _id: 'q', type: 'multiple', choices },
    { 0: ['ada', 'bob', 'dan'], 1: ['dan', 'bob'] },
    ['bob', 'dan', 'ada', 'cyd'],
  ],
])('a question ranks %s', (_, question, answers, order) => {
  const values = Object.entries(answers).map(([val, userIds]) => ({ val: Number(val), nb: userIds.length, userIds }));
  expect(getQuestionRankings(lines, { _questionId: 'q', values }, question).map(({ userId }) => userId)).toEqual(order);
});
