import type { Chapter } from '#/models/chapters/chapter';
import type { Lesson } from '#/models/lessons/lesson';
import { getLessonProgression, totalScore } from '#/models/lessons/progression';
import type { Question } from '#/models/quizz/question';
import { seedId } from '#dev-server/kit/ids';
import { attempt, choiceQuestion, finalAnswer, right, wrong } from '#test/fixtures/progress';
import { createActiveLesson } from './builders';
import type { LessonActive } from './lessonActive';
import {
  getNbQuestionFailed,
  getNotSucceededAvailableCompletionLessons,
  getSuccessRate,
  isLessonSucceeded,
} from './lessonSuccess';
import { hasLifeLeft, nbLifeLeft } from './lives';
import { getPointsForQuestion, getPointsInPlay, pointsWon } from './points';

const _id = seedId('lesson');
const [a, b, c] = [choiceQuestion('a'), choiceQuestion('b'), choiceQuestion('c')];
const chapterOf = (question: Question): Chapter => ({ _id: seedId(question._id), quizz: { questions: [question] } });

describe('points', () => {
  const chapter: Chapter = { _id, points: 20, entryQuizz: { questions: [a] }, quizz: { questions: [b, c], points: 7 } };
  const lesson: Lesson = { _id, bonusPoints: 30, chapters: [chapter] };
  const flawless = { entryQuizzAnswers: [right(a)], answers: [right(b), right(c)] };

  test.each<[string, Partial<LessonActive>, total: number, forLms: number]>([
    ['nothing', {}, 0, 0],
    ['one right out of three', { entryQuizzAnswers: [right(a)] }, 5, 5],
    ["a mistake, which loses the quiz's own points", { ...flawless, answers: [right(b), wrong(c)] }, 20 + 5 + 10, 15],
    ['no mistake', flawless, 20 + 5 + 27, 32],
    ['the finish', { ...flawless, achieved: 100 }, 20 + 5 + 27 + 30, 32],
  ])('for %s', (_name, fields, total, forLms) => {
    expect([pointsWon(lesson, attempt(fields)), pointsWon(lesson, attempt(fields), true)]).toEqual([total, forLms]);
  });

  test.each<[string, Partial<LessonActive>, number]>([
    ['never begun, as in a live session', {}, 37],
    ['under way', { evaluations: [{ _quizzId: 'exam', startTimeStamp: 1 }] }, 5],
    ['ended', { evaluations: [{ _quizzId: 'exam', startTimeStamp: 1, endTimeStamp: 2 }] }, 37],
  ])('in play, with an evaluation that is %s', (_name, fields, points) => {
    const entryQuizz = { questions: [a] };
    const exam: Chapter = { _id, points: 20, quizz: { _id: 'exam', type: 'evaluation', questions: [b], points: 2 } };
    const taken = { ...lesson, chapters: [{ _id: 'before', entryQuizz }, exam] };
    const record = attempt({ entryQuizzAnswers: [right(a)], answers: [right(b)], ...fields });
    expect(getPointsInPlay(taken, record)).toBe(points);
  });

  test('of a lesson with external results are the reported score', () => {
    const external = { ...lesson, useExternalResults: true };
    expect([pointsWon(external, attempt({ ...flawless, score: 3.4 })), pointsWon(external, attempt())]).toEqual([3, 0]);
  });

  test('are whole for a package that scores a third', () => {
    const packaged: Lesson = { _id, chapters: [{ _id, type: 'scorm-offline', points: 100 }] };
    const record = attempt({ scormTrackings: [{ _chapterId: _id, score: { scaled: 1 / 3 } }] });
    expect(pointsWon(packaged, record)).toBe(33);
  });

  const timed = { maxDelay: 90_000, areBonusPointsEnabled: true };

  test.each<[Partial<Question>, inSession: boolean, elapsedMs: number, points: number]>([
    [{}, true, 9_999, 12],
    [{}, true, 10_000, 11],
    [{}, true, 15_000, 10],
    [timed, false, 19_999, 12],
    [timed, false, 29_999, 11],
    [{ maxDelay: 90_000 }, false, 1, 10],
    [{ areBonusPointsEnabled: true }, false, 1, 10],
    [{ ...timed, survey: true }, true, 1, 0],
  ])('for %j (in a session: %s), right after %i ms, are %i', (fields, inSession, elapsedMs, points) => {
    const question = choiceQuestion('timed', fields);
    const record = attempt({ answers: [right(question, elapsedMs)], _lessonSessionId: inSession ? _id : undefined });
    expect(getPointsForQuestion(question, record, false)).toBe(points);
  });

  test('hold no bonus for a wrong answer', () => {
    const record = attempt({ _lessonSessionId: _id, answers: [finalAnswer(a, 0, 1)] });
    expect(getPointsForQuestion(a, record, false)).toBe(0);
  });

  test('hold no bonus for an answer whose start is unknown', () => {
    const record = attempt({ _lessonSessionId: _id, answers: [{ ...right(a, 1), startTimeStamp: undefined }] });
    expect(getPointsForQuestion(a, record, false)).toBe(10);
  });
});

describe('success', () => {
  const lesson: Lesson = { _id, chapters: [chapterOf(a), chapterOf(b)] };
  const half = { answers: [right(a), wrong(b)] };
  const onSite: Partial<Lesson> = { registrationMode: 'session', session: { isSignedSession: true } };
  const failed = { ...half, achieved: 100, stats: { success: false } };
  const imported = { lastImportDate: '2026-01-01', stats: { success: true, progressInPercent: 100 } };

  test.each<[string, Partial<Lesson>, Partial<LessonActive>, boolean]>([
    ['half of the chapters', {}, half, true],
    ['half of them under a higher threshold', { validationThreshold: 0.6 }, half, false],
    ['a stored success that the answers deny', {}, { stats: { success: true } }, false],
    ['a signature alone', onSite, { signature: { signatureBase64: 'AAAA' } }, true],
    ['answers without the signature', onSite, { ...half, signature: {} }, false],
    ['the answers of a live session', { ...onSite, session: { isSignedSession: true, hasLive: true } }, half, true],
    ['an imported success', {}, imported, true],
    ['an external failure', { useExternalResults: true }, half, false],
    ['the stored success while the chapters are not loaded', { chapters: [] }, { stats: { success: true } }, true],
    ['a finish that was passed', {}, { achieved: 100, stats: { success: true } }, true],
    ['a failure whose copies pass together', { version: 2 }, { ...failed, lessonVersion: 2 }, true],
    ['a failure of an earlier version', { version: 2 }, { ...failed, lessonVersion: 1 }, false],
    ['a failure before the last change', { lastUpdate: '2026-02-01' }, { ...failed, startDate: '2026-01-01' }, false],
  ])('by %s', (_name, lessonFields, fields, succeeded) => {
    expect(isLessonSucceeded(attempt(fields), { ...lesson, ...lessonFields })).toBe(succeeded);
  });

  test('is still wanted of prerequisites that were failed or never begun', () => {
    const [passed, failed, untouched] = [half, {}, undefined].map((fields, index) => ({
      ...lesson,
      _id: seedId(`${index}`),
      lessonActive: fields && attempt(fields),
    }));
    const capsules = [passed!, failed!, untouched!];
    const byId = Object.fromEntries(capsules.map((capsule) => [capsule._id, capsule]));

    expect(
      getNotSucceededAvailableCompletionLessons(byId, { _id, activationCondition: { completion: { capsules } } }),
    ).toEqual([failed, untouched]);
  });
});

test('lives are lost to the archived answers of their own quiz', () => {
  const chapter: Chapter = { _id, quizz: { questions: [a, b], lifeNumber: 3 } };
  const elsewhere = { archivedAnswers: [wrong(a), wrong(c)], archivedEntryQuizzAnswers: [wrong(b)] };

  expect(nbLifeLeft(undefined, chapter, 'quizz', attempt(elsewhere))).toBe(2);
  const lostOnTwoDevices = attempt({ archivedAnswers: [wrong(a), wrong(a), wrong(b), wrong(b)] });
  expect(nbLifeLeft(undefined, chapter, 'quizz', lostOnTwoDevices)).toBe(0);
  expect(hasLifeLeft(undefined, chapter, 'quizz', attempt({ archivedAnswers: [wrong(a), wrong(a), wrong(b)] }))).toBe(
    false,
  );
});

describe('records with holes give finite figures', () => {
  const nulls = (...fields: string[]) => Object.fromEntries(fields.map((field) => [field, null]));
  const hollowChapters = [
    { _id },
    { _id, ...nulls('type', 'points', 'contentPages', 'entryQuizz', 'quizz', 'validationThreshold') },
    {
      _id,
      type: 'scorm-offline',
      ...nulls('scormContent'),
      quizz: { random: true, questionNumber: 2, ...nulls('questions') },
    },
    { _id, quizz: { ...nulls('points'), questions: [{ ...a, ...nulls('choices', 'maxDelay') }, { _id: b._id }] } },
  ] as Chapter[];
  const records = [
    undefined,
    { _lessonId: _id, ...nulls('answers', 'entryQuizzAnswers', 'viewedContent', 'drawQuestions', 'stats', 'achieved') },
    attempt({
      _lessonSessionId: _id,
      answers: [right(a), { ...right(b), ...nulls('results') }],
      scormTrackings: [{ _chapterId: _id, score: nulls('min', 'max', 'scaled', 'raw') as object }],
    }),
  ];

  test.each([undefined, [], ...hollowChapters.map((chapter) => [chapter])].map((chapters) => ({ _id, chapters })))(
    '%j',
    (lesson) => {
      for (const record of [...records, createActiveLesson({ user: {}, lesson })]) {
        const figures = [pointsWon, getSuccessRate, getNbQuestionFailed, getLessonProgression].map((figure) =>
          figure(lesson, record),
        );
        expect([...figures, totalScore(lesson)].filter((figure) => !Number.isFinite(figure))).toEqual([]);
        expect(isLessonSucceeded(record, lesson)).toBe(false);
      }
    },
  );
});
