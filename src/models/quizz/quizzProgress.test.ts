import { attempt, choiceQuestion, right, shown, wrong } from '#test/fixtures/progress';
import type { Quizz } from './quizz';
import { getPoints } from './quizzPoints';
import {
  getFirstUnansweredQuizzQuestion,
  getNbQuestionFailedInQuizz,
  getNbQuestionSucceededInQuizz,
  isQuizzCompleted,
  isQuizzValid,
} from './quizzProgress';
import { getRandomQuestions, selectedQuestions } from './quizzQuestions';

const [a, b, c, d] = [choiceQuestion('a'), choiceQuestion('b'), choiceQuestion('c'), choiceQuestion('d')];
const quizz: Quizz = { _id: 'f'.repeat(24), questions: [a, b, c, d], random: true, questionNumber: 2, points: 7 };

test('a draw gives every question the same chance at every place, and none twice', () => {
  const draws = Array.from({ length: 4000 }, () => getRandomQuestions(quizz, 2));

  expect(draws.every(([first, second]) => first && second && first !== second)).toBe(true);
  for (const question of [a, b, c, d]) {
    for (const place of [0, 1]) {
      expect(Math.abs(draws.filter((draw) => draw[place] === question).length - 1000)).toBeLessThan(200);
    }
  }
});

test.each([
  [9, 4],
  [0, 0],
  [-1, 0],
])('a draw of %i out of four has %i questions', (count, length) => {
  expect(getRandomQuestions(quizz, count)).toHaveLength(length);
});

test('the drawn questions count, in the order of the quiz; without a draw or in a live session all do', () => {
  const drawn = attempt({ drawQuestions: [d._id, 'e'.repeat(24), b._id] });

  expect(selectedQuestions(quizz, drawn)).toEqual([b, d]);
  expect(selectedQuestions({ ...quizz, random: false }, drawn)).toHaveLength(4);
  expect(selectedQuestions(quizz, undefined)).toHaveLength(4);
  expect(selectedQuestions(quizz, { ...drawn, _lessonSessionId: 'session' })).toHaveLength(4);
  expect(getPoints(quizz, false)).toBe(7 + 2 * 10);
});

test.each([
  ['another draw', [right(a), right(c)], [a, c]],
  ['both draws', [right(a), right(c), right(b), wrong(d)], [b, d]],
  ['a part of each', [right(a), shown(b), right(d)], [a, d]],
  ['one, while the other draw is on the screen', [right(a), shown(d)], [a, d]],
])('of an attempt with the answers to %s, no more questions count than were drawn', (_name, answers, counting) => {
  expect(selectedQuestions(quizz, attempt({ drawQuestions: [b._id, d._id], answers }))).toEqual(counting);
});

test('a quiz is completed by the final answers to its drawn questions', () => {
  const drawQuestions = [b._id, d._id];
  const halfway = attempt({ drawQuestions, answers: [wrong(b), shown(d)] });
  const through = attempt({ drawQuestions, answers: [wrong(b), right(d)] });

  expect(getFirstUnansweredQuizzQuestion(quizz, halfway)).toBe(1);
  expect([isQuizzCompleted(quizz, halfway), isQuizzCompleted(quizz, through)]).toEqual([false, true]);
  expect(getNbQuestionFailedInQuizz(quizz, halfway)).toBe(1);
  expect(getNbQuestionSucceededInQuizz(quizz, through)).toBe(1);
  expect(isQuizzValid(quizz, through)).toBe(false);
  expect(isQuizzCompleted({ questions: [] }, undefined)).toBe(false);
});

test('an evaluation is completed by its end alone', () => {
  const evaluation: Quizz = { _id: quizz._id, type: 'evaluation', questions: [a] };
  const started = { _quizzId: quizz._id!, startTimeStamp: 1 };

  expect(isQuizzCompleted(evaluation, attempt({ answers: [right(a)], evaluations: [started] }))).toBe(false);
  expect(isQuizzCompleted(evaluation, attempt({ evaluations: [{ ...started, endTimeStamp: 2 }] }))).toBe(true);
});
