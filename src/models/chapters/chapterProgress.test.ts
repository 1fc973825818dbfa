import type { LessonActive, ScormScore, ScormTracking } from '#/models/progress/lessonActive';
import { getChapterPoints } from '#/models/progress/points';
import { seedId } from '#dev-server/kit/ids';
import { attempt, choiceQuestion, right, shown, wrong } from '#test/fixtures/progress';
import type { Chapter } from './chapter';
import { isChapterCompleted, isChapterEntryQuizzSuccess, isChapterSuccess, nbCorrectAnswers } from './chapterProgress';
import { getScaledScoreInPercent, isScormSuccess } from './scorm';

const _id = seedId('chapter');
const [a, b] = [choiceQuestion('a'), choiceQuestion('b')];
const text: Chapter = { _id, type: 'standard', name: 'Greeting', content: 'Say hello.' };
const quizzes = { entryQuizz: { questions: [a] }, quizz: { questions: [b] } };
const read = { viewedContent: [{ _chapterId: _id }] };
const half = { entryQuizzAnswers: [wrong(a)], answers: [right(b)] };

test.each<[string, Chapter, Partial<LessonActive>, completed: boolean, succeeded: boolean]>([
  ['a text not yet read', text, {}, false, false],
  ['a text that has been read', text, read, true, true],
  ['half right', { ...text, ...quizzes }, { ...read, ...half }, true, true],
  [
    'half right under a higher threshold',
    { ...text, ...quizzes, validationThreshold: 0.8 },
    { ...read, ...half },
    true,
    false,
  ],
  ['all but the entry quiz', { ...text, ...quizzes }, { ...read, answers: [right(b)] }, false, true],
  ['answered but not read', { ...text, ...quizzes }, half, false, true],
  ['a question only shown', { _id, ...quizzes }, { entryQuizzAnswers: [wrong(a)], answers: [shown(b)] }, false, false],
  ['nothing but a survey', { _id, quizz: { type: 'survey', questions: [a] } }, { answers: [wrong(a)] }, true, true],
  ['a quiz without questions', { ...text, quizz: { questions: [] } }, read, true, true],
  [
    'questions beside an unopened package',
    { _id, type: 'scorm-offline', ...quizzes },
    { ...read, ...half },
    false,
    true,
  ],
  [
    'questions, and an unopened package on a later page',
    { _id, ...quizzes, contentPages: [{ _id: 'page', type: 'scorm-offline' }] },
    half,
    false,
    true,
  ],
])('%s', (_name, chapter, fields, completed, succeeded) => {
  expect(isChapterCompleted(chapter, attempt(fields))).toBe(completed);
  expect(isChapterSuccess(chapter, attempt(fields))).toBe(succeeded);
});

test('an answer counts only in the quiz that holds its question', () => {
  expect(nbCorrectAnswers({ _id, ...quizzes }, attempt({ answers: [right(a)] }))).toBe(0);
  expect(isChapterEntryQuizzSuccess(text, attempt())).toBe(false);
});

describe('a SCORM package', () => {
  const pageId = seedId('page');
  const chapter: Chapter = { ...text, points: 50, contentPages: [{ _id: pageId, type: 'scorm-offline' }] };
  const reported = (tracking?: Partial<ScormTracking>) =>
    attempt({ scormTrackings: tracking && [{ _chapterId: pageId, ...tracking }] });

  test.each<[ScormScore, number]>([
    [{ scaled: '80' }, 80],
    [{ scaled: '0.8', min: '0', max: '100' }, 80],
    [{ scaled: '15', min: '10', max: '20' }, 50],
    [{ raw: '1', scaled: '1' }, 1],
    [{ raw: '8', scaled: '0.8' }, 80],
    [{ raw: '8', scaled: '0.8', max: '20' }, 40],
    [{ raw: '', scaled: '1' }, 100],
    [{ scaled: '-0.5' }, 0],
    [{ scaled: '250' }, 100],
    [{ scaled: 'n/a', min: '-10' }, 0],
    [{ raw: '5', min: '5', max: '5' }, 0],
    [{}, 0],
  ])('that reports %j has scored %i %%', (score, percent) => {
    expect(getScaledScoreInPercent(reported({ score }), chapter)).toBe(percent);
  });

  test.each<[Partial<ScormTracking> | undefined, threshold: number | undefined, boolean]>([
    [{ success: 'passed', score: { scaled: '0.1' } }, undefined, true],
    [{ completion: 'passed' }, undefined, true],
    [{ completion: 'failed' }, undefined, false],
    [{ completion: 'completed', success: 'failed' }, undefined, false],
    [{ completion: 'completed', success: 'failed', score: { scaled: '0' } }, undefined, false],
    [{ completion: 'completed', success: 'failed', score: { scaled: '0.8' } }, undefined, true],
    [{ completion: 'completed', score: { scaled: '-0.5' } }, undefined, false],
    [{ completion: 'failed', score: { scaled: '80', max: '100' } }, undefined, true],
    [{ completion: 'incomplete' }, undefined, false],
    [{ success: 'unknown', progression: 1 }, undefined, true],
    [{ completion: 'completed', score: { scaled: '7' } }, 0.07, true],
    [{ completion: 'completed', score: { scaled: '79' } }, 0.8, false],
    [undefined, 0, false],
    [{ suspend_data: 'page 2', score: { scaled: '0.2' } }, 0, false],
    [{ completion: 'completed', score: { scaled: '0.2' } }, 0, true],
  ])('that reports %j against the threshold %s is a success: %s', (tracking, validationThreshold, succeeded) => {
    expect(isScormSuccess({ ...chapter, scormContent: { validationThreshold } }, reported(tracking))).toBe(succeeded);
  });

  test('earns its share of the points, which an LMS is not told', () => {
    const record = reported({ score: { scaled: '80' } });

    expect(getChapterPoints(chapter, record)).toBe(40);
    expect(getChapterPoints({ ...chapter, scormContent: { scormMaxScore: 200 } }, record)).toBe(160);
    expect(getChapterPoints(chapter, record, true)).toBe(0);
  });
});
