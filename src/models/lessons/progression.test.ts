/*
 * Checks the figures drawn from a lesson and a progress record: progression, scores, retries,
 * durations and chapter positions. Lessons are built with the seed builders, and answers refer to
 * questions by id, so each record has to be made from the very lesson it is tested with. The last
 * cases feed nulls, as the server may send them, and expect neutral figures instead of errors.
 */
import type { Answer } from '#/models/quizz/answer';
import type { Question } from '#/models/quizz/question';
import { buildLesson, trueOrFalse } from '#dev-server/seed/content/builders';
import { aLesson, fromServer, idOf, progressIn } from '#test/catalogueFixtures';
import type { Lesson } from './lesson';
import { getCurrentChapter, getDuration, isLastChapter, isLastLessonChapter } from './lessonChapters';
import { getvalidationThresholdPercent } from './lessonFields';
import {
  getEndQuizzQuestions,
  getEntryQuizAnswer,
  hasValidQuizzData,
  isEndQuizzAnswerValid,
  nbQuestions,
  randomQuizzes,
} from './lessonQuestions';
import {
  allChaptersCompleted,
  canRetryLesson,
  getFirstUnansweredEndQuizzQuestion,
  getFirstUncompleteChapterIndex,
  getLessonProgression,
  getNbChapterSucceeded,
  getNbCorrectAnswer,
  totalScore,
} from './progression';

/**
 * In these questions the choice 0 is the right answer and 1 a wrong one.
 */
const questions = (count: number) => Array.from({ length: count }, () => trueOrFalse('True?', true));

const answer = ({ _id }: Question, value: number): Answer => ({
  _questionId: _id,
  results: [{ type: 'choice-ref', value }],
  startTimeStamp: 1,
  endTimeStamp: 2,
});

/**
 * Marks every chapter as read; the lesson must have chapters.
 */
const read = (lesson: Lesson) => lesson.chapters!.map(({ _id }) => ({ _chapterId: _id, viewed: true }));

/**
 * Shared by several tests, whose numbers rest on its 20 + 5 chapter points and its four questions.
 */
const twoChapters = buildLesson('two', {
  chapters: [
    { name: 'One', content: 'Two words', points: 20, quizz: { questions: questions(2) } },
    { name: 'Two', content: 'Word', points: 5, contentPages: [{ name: 'Page' }], quizz: { questions: questions(2) } },
  ],
});

test('progress is counted over all chapters', () => {
  const [first, second, third] = getEndQuizzQuestions(twoChapters);
  const record = progressIn('two', {
    viewedContent: read(twoChapters),
    answers: [answer(first!, 0), answer(second!, 0), answer(third!, 1)],
  });

  // Two chapters read and three questions answered make 5 of 6 things to do: 83.3, rounded to 83.
  // The wrong answer counts as done too.
  expect(getLessonProgression(twoChapters, record)).toBe(83);
  expect(getNbCorrectAnswer(twoChapters, record)).toBe(2);
  expect(getNbChapterSucceeded(twoChapters, record)).toBe(1);
  expect(getFirstUncompleteChapterIndex(twoChapters, record)).toBe(1);
  // The first question of the second chapter was answered, though wrongly, so the next one, at
  // index 1, is the first left open.
  expect(getFirstUnansweredEndQuizzQuestion(twoChapters, record, 1)).toBe(1);
  expect(isEndQuizzAnswerValid(twoChapters, record, 0, 1)).toBe(true);
  expect(isEndQuizzAnswerValid(twoChapters, record, 1)).toBe(false);
  expect(getEntryQuizAnswer(twoChapters, record, 0)).toBeUndefined();
});

test('a random quiz counts its whole pool until the lesson is finished', () => {
  const lesson = buildLesson('random', {
    chapters: [{ name: 'One', content: 'Text', quizz: { random: true, questionNumber: 3, questions: questions(10) } }],
  });
  // Taken from the middle of the pool, so that a drawn question's place in the record differs from
  // its place in the chapter.
  const drawn = getEndQuizzQuestions(lesson).slice(4, 7);
  const record = progressIn('random', {
    viewedContent: read(lesson),
    drawQuestions: drawn.map(({ _id }) => _id),
    answers: drawn.map((question) => answer(question, 0)),
  });

  expect(randomQuizzes(lesson)).toHaveLength(1);
  // Completion looks at the three drawn questions only, so it can be true while the progression is
  // far below 100.
  expect(allChaptersCompleted(lesson, record)).toBe(true);
  // One chapter read and three answers make 4 of 1 + 10 things to do: 36.4, rounded to 36.
  expect(getLessonProgression(lesson, record)).toBe(36);
  expect(getLessonProgression(lesson, { ...record, achieved: 100 })).toBe(100);
  // With external results the record's own figure is returned and nothing is counted.
  expect(getLessonProgression({ ...lesson, useExternalResults: true }, { ...record, achieved: 37 })).toBe(37);
});

test('reading pages that have nothing to show does not take progress past 100', () => {
  const lesson = buildLesson('empty pages', { chapters: [{ name: 'One', content: 'Text' }, { type: 'h5p' }] });
  // Both chapters are read but the second is not counted as something to do, so more is done than
  // asked and the cap applies.
  expect(getLessonProgression(lesson, progressIn('a', { viewedContent: read(lesson) }))).toBe(100);
});

test('the total score adds the chapters’ own points and the bonus to those of the quizzes', () => {
  const ofQuizzes = totalScore(twoChapters, true);

  expect(ofQuizzes).toBeGreaterThan(0);
  // 25 is the chapters' 20 + 5. A bonus of 0 falls back to 10 points for completing, while the 50
  // below replaces that 10.
  expect(totalScore({ ...twoChapters, bonusPoints: 0 })).toBe(ofQuizzes + 25 + 10);
  expect(totalScore({ ...twoChapters, bonusPoints: 50 })).toBe(ofQuizzes + 25 + 50);
});

test.each([
  [undefined, undefined, false],
  [2, undefined, true],
  [2, 2, false],
])('with maxRetry %s, attempt %s may be retried: %s', (maxRetry, attemptNumber, canRetry) => {
  // A missing `maxRetry` counts as 0 and a missing attempt as the first: 0 > 1 fails, 2 > 1
  // passes, 2 > 2 fails.
  expect(canRetryLesson(aLesson('a', { maxRetry }), progressIn('a', { attemptNumber }))).toBe(canRetry);
});

test('chapters count from 0 and their pages from 1', () => {
  // Page 0 is the chapter itself, page 1 its first content page, and page 2 lies past the end.
  expect([0, 1, 2].map((page) => getCurrentChapter(twoChapters, 1, page)?.name)).toEqual(['Two', 'Page', undefined]);
  expect(isLastChapter(twoChapters, '1')).toBe(true);
  // With no chapters the last index would work out as 0 - 1 = -1, which must not match the -1
  // passed in.
  expect(isLastLessonChapter(aLesson('no chapters'), -1)).toBe(false);
});

test('a duration of 0 is estimated from the chapters', () => {
  // That is 1.5 + 80 = 81.5; a duration other than 0, as below, is returned without estimating.
  expect(getDuration({ ...twoChapters, duration: 0 })).toBe(3 * 0.5 + 4 * 20);
  expect(getDuration({ ...twoChapters, duration: 300 })).toBe(300);
});

test('the threshold reads as a plain percentage', () => {
  const percents = [undefined, 0.55, 0.125].map((validationThreshold) =>
    getvalidationThresholdPercent(aLesson('a', { validationThreshold })),
  );
  // A missing threshold reads as 50. In floating point 0.55 * 100 is 55.00000000000001, so that
  // noise has to go while the half of 12.5 stays.
  expect(percents).toEqual([50, 55, 12.5]);
});

// Three named themes are enough and two are not; a theme with an empty name does not count towards
// them.
test.each([
  [['A', 'B'], false],
  [['A', 'B', ''], false],
  [['A', 'B', 'C'], true],
])('a diagnostic with the themes %j is valid: %s', (themes, isValid) => {
  expect(hasValidQuizzData({ type: 'diagnostic', diagnostic: { themes: themes.map((name) => ({ name })) } })).toBe(
    isValid,
  );
});

test.each([
  [null],
  [[]],
  [[{ _id: idOf('chapter'), points: null, contentPages: null, entryQuizz: null, quizz: { questions: null } }]],
])('a lesson whose chapters are %j counts nothing', (chapters) => {
  const lesson = aLesson('a', fromServer({ chapters, bonusPoints: null, duration: null }));
  const record = progressIn('a', fromServer({ achieved: null, answers: null, viewedContent: null }));

  // With nothing to do the progression is 0 by a separate case, since 0 / 0 would give NaN.
  expect([getLessonProgression(lesson, record), getNbCorrectAnswer(lesson, record)]).toEqual([0, 0]);
  // The 10 is the default for completing the lesson, which is due even without chapters.
  expect([nbQuestions(lesson), getDuration(lesson), totalScore(lesson)]).toEqual([0, 0, 10]);
  expect(getFirstUnansweredEndQuizzQuestion(lesson, record, 0)).toBe(-1);
});
