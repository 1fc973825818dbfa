import { concat, defaultIfEmpty, lastValueFrom } from 'rxjs';
import type { Lesson } from '#/models/lessons/lesson';
import { getLessonFromId } from '#/models/lessons/mergedLessons';
import { canRetryLesson, totalScore } from '#/models/lessons/progression';
import { buildQuizzNewAnswer } from '#/models/progress/builders';
import { isLessonSucceeded } from '#/models/progress/lessonSuccess';
import { pointsWon } from '#/models/progress/points';
import {
  getActiveLesson,
  getAllLessonActiveTempList,
  getAllLessonActiveToArchiveList,
  getLessonsActiveHistory,
  selectAllSessionActiveLessons,
} from '#/models/progress/selectors';
import type { Question } from '#/models/quizz/question';
import type { QuizzName } from '#/models/quizz/quizz';
import { selectedQuestions } from '#/models/quizz/quizzQuestions';
import { buildAnswersResultsArray } from '#/models/quizz/rules/answerResults';
import { addQuizzPoints } from '#/services/activities/points';
import { seedId } from '#dev-server/kit/ids';
import { attemptsOf } from '#dev-server/seed/activeLessons';
import { buildLesson, choiceQuestion } from '#dev-server/seed/content/builders';
import { lessons } from '#dev-server/seed/lessons';
import { DEMO_USER_ID, users } from '#dev-server/seed/users';
import { right, shown } from '#test/fixtures/progress';
import { startSignedInApp } from '#test/testApp';
import { fetchLesson, fetchLessonChapters, fetchLessonsActiveHistory, fetchRankingOnCapsule } from '../lessons/actions';
import {
  archiveActiveLesson,
  fetchLessonsActive,
  fetchSessionsLessonsActive,
  pollOnLessonActive,
  updateActiveLessonAndSendRequest,
} from './actions';
import { finishLesson, retryLesson, startLesson } from './attemptActions';
import {
  addQuizzAnswer,
  finishQuizzEvaluation,
  incrementLessonActiveTimeSpent,
  markContentAsRead,
  startQuizzEvaluation,
  updateActiveLesson,
} from './progressActions';

const question = (title: string) => choiceQuestion(title, ['No', '*Yes']);

const LESSON = buildLesson('fire-safety', {
  title: 'Fire safety',
  maxRetry: 3,
  bonusPoints: 30,
  chapters: [
    {
      name: 'Alarms',
      content: 'Leave at once.',
      points: 20,
      entryQuizz: { questions: [question('Leave?')] },
      quizz: { points: 7, random: true, questionNumber: 2, questions: ['A?', 'B?', 'C?', 'D?'].map(question) },
    },
    { name: 'Exits', content: 'Know two.', points: 15, quizz: { questions: [question('Two?')] } },
  ],
});

async function setUp() {
  const { store, server } = await startSignedInApp();
  const { dispatch, getState } = store;
  lessons(server.db).set(LESSON._id, LESSON);
  await lastValueFrom(concat(dispatch(fetchLesson(LESSON._id)), dispatch(fetchLessonChapters(LESSON._id))));

  const lesson = (): Lesson => getLessonFromId(getState(), LESSON._id)!;
  const current = () => getActiveLesson(getState(), LESSON._id)!;
  const start = (view = lesson(), sessionId?: string) => dispatch(startLesson(getState().userProfile, view, sessionId));

  const answer = (question: Question, quizzType: QuizzName, isRight: boolean) => {
    dispatch(addQuizzAnswer({ lessonActive: current(), newAnswer: shown(question), quizzType }));
    const answerResults = buildAnswersResultsArray({ question, selectedChoices: [{ value: isRight ? 1 : 0 }] });
    const newAnswer = buildQuizzNewAnswer({ lessonActive: current(), question, answerResults, quizzType });
    dispatch(addQuizzAnswer({ lessonActive: current(), newAnswer: { ...newAnswer, endTimeStamp: 2000 }, quizzType }));
    if (isRight) dispatch(addQuizzPoints(quizzType));
  };

  /** Plays the four questions in turn, each right or wrong as told, and finishes. */
  const play = (...outcomes: boolean[]) => {
    for (const chapter of lesson().chapters!) {
      dispatch(markContentAsRead(current(), chapter._id));
      for (const name of ['entryQuizz', 'quizz'] as const) {
        for (const asked of selectedQuestions(chapter[name], current())) answer(asked, name, outcomes.shift()!);
      }
    }
    dispatch(finishLesson({ lessonActive: current(), lesson: lesson() }));
  };

  const send = () => {
    const updates = getAllLessonActiveTempList(getState()).map(updateActiveLessonAndSendRequest);
    const archives = getAllLessonActiveToArchiveList(getState()).map(archiveActiveLesson);
    return lastValueFrom(
      concat(...[...updates, ...archives].map((thunk) => dispatch(thunk))).pipe(defaultIfEmpty(null)),
    );
  };

  const onServer = () =>
    attemptsOf(server.db, DEMO_USER_ID)
      .filter(({ _lessonId }) => _lessonId === LESSON._id)
      .sort((a, b) => a.attemptNumber! - b.attemptNumber!);

  return { dispatch, getState, server, lesson, current, start, play, send, onServer };
}

test('a lesson is started, failed, retried and succeeded, and the server has each attempt once', async () => {
  const { dispatch, getState, server, lesson, current, start, play, send, onServer } = await setUp();
  const pointsAtStart = getState().userProfile.points!;

  start();
  expect(current().drawQuestions).toHaveLength(2);
  await send();
  play(true, false, false, false);
  // One entry question and the finish; neither chapter is succeeded.
  expect(pointsWon(lesson(), current())).toBe(5 + 30);
  expect(current()).toMatchObject({ achieved: 100, stats: { success: false } });
  expect(current().answers).toHaveLength(3);
  await send();

  dispatch(retryLesson(lesson(), current()));
  expect(pointsWon(lesson(), current())).toBe(0);
  play(false, true, true, false);
  // The first chapter with two of three, its flawless end quiz, and the finish.
  expect(pointsWon(lesson(), current())).toBe(20 + (7 + 10 + 10) + 30);
  expect([pointsWon(lesson(), current(), true), totalScore(lesson(), true)]).toEqual([27, 5 + 27 + 10]);
  await send();

  expect(onServer()).toMatchObject([
    { attemptNumber: 1, isArchived: true, stats: { success: false } },
    { attemptNumber: 2, _id: current()._id, stats: { success: true } },
  ]);
  expect([...getAllLessonActiveTempList(getState()), ...getAllLessonActiveToArchiveList(getState())]).toEqual([]);

  const writes = server.trouble.requests.filter(({ method }) => method !== 'GET');
  const firstId = onServer()[0]!._id;
  expect(writes.map(({ method, path }) => `${method} ${path.replace('/v1/user/active-lessons', '')}`)).toEqual([
    'POST ',
    `PUT /${firstId}/`,
    'POST ',
    `POST /archive/${firstId}`,
  ]);
  expect(JSON.stringify(writes.map(({ body }) => body))).not.toMatch(/"cid"|updateTimeStamp/);

  const earned = 5 + 10 + (10 + 10 + 10);
  expect(getState().userProfile.points).toBe(pointsAtStart + earned);
  expect(users(server.db).get(DEMO_USER_ID)!.points).toBe(pointsAtStart + earned);

  await lastValueFrom(
    concat(dispatch(fetchRankingOnCapsule(LESSON._id)), dispatch(fetchLessonsActiveHistory(LESSON._id))),
  );
  expect(getState().score.scoreByCapsule[LESSON._id]).toContainEqual(
    expect.objectContaining({ _userId: DEMO_USER_ID, score: 35 + 77 }),
  );
  expect(getLessonsActiveHistory(getState(), LESSON._id)).toHaveLength(2);
});

test('three attempts made without a network all arrive, once, also when answers get lost', async () => {
  const { dispatch, server, lesson, current, start, play, send, onServer } = await setUp();
  start();
  play(false, false, false, false);
  dispatch(retryLesson(lesson(), current()));
  play(true, false, false, false);
  dispatch(retryLesson(lesson(), current()));
  play(true, true, true, true);

  server.trouble.on(/active-lessons$/, { drop: 'answer', times: 1 });
  server.trouble.on('/archive', { drop: 'answer', times: 1 });
  await expect(send()).rejects.toMatchObject({ isNetworkError: true });
  await expect(send()).rejects.toMatchObject({ isNetworkError: true });
  await send();
  await lastValueFrom(dispatch(fetchLessonsActive()));

  expect(onServer().map((attempt) => pointsWon(LESSON, attempt))).toEqual([30, 35, totalScore(lesson())]);
  expect(canRetryLesson(lesson(), current())).toBe(false);
});

test('a finish is judged by the answers that the attempt has when it is sent', async () => {
  const { dispatch, current, start, play, send, onServer } = await setUp();
  start();
  play(false, false, false, false);
  const answers = current().answers!.map((answer) => ({
    ...answer,
    results: [{ type: 'choice-ref', value: 1 } as const],
  }));
  dispatch(updateActiveLesson({ ...current(), answers }));
  await send();

  expect([...onServer(), current()]).toMatchObject([{ stats: { success: true } }, { stats: { success: true } }]);
});

describe('a lesson whose author adds chapters', () => {
  async function setUpChange() {
    const app = await setUp();
    const { dispatch, server } = app;
    const change = (fields: Partial<Lesson>) => {
      const added = ['Doors', 'Lifts', 'Stairs'].map((name) => ({ _id: seedId(name), name, content: 'New.' }));
      lessons(server.db).set(LESSON._id, { ...LESSON, chapters: [...LESSON.chapters!, ...added], ...fields });
      return lastValueFrom(concat(dispatch(fetchLesson(LESSON._id)), dispatch(fetchLessonChapters(LESSON._id))));
    };
    return { ...app, change };
  }

  test.each<[string, isSentBefore: boolean, () => Partial<Lesson>]>([
    ['and a version', true, () => ({ version: 2 })],
    ['and a version, before the finish is sent', false, () => ({ version: 2 })],
    ['but no version', true, () => ({ lastUpdate: new Date().toISOString() })],
    ['but no version, before the finish is sent', false, () => ({ lastUpdate: new Date().toISOString() })],
  ])('%s, stays passed when it is looked at again', async (_name, isSentBefore, getFields) => {
    const { dispatch, lesson, current, start, play, send, onServer, change } = await setUpChange();
    start();
    play(true, true, true, true);
    if (isSentBefore) await send();
    await change(getFields());

    dispatch(incrementLessonActiveTimeSpent(current(), 1000));
    dispatch(finishLesson({ lesson: lesson(), lessonActive: current() }));
    await send();
    await lastValueFrom(dispatch(fetchLessonsActive()));
    expect(onServer()).toMatchObject([{ timeSpent: 1000, stats: { success: true } }]);
    expect(isLessonSucceeded(current(), lesson())).toBe(true);
  });

  test('is finished by what it has become, whatever the server said of the attempt before', async () => {
    const { dispatch, lesson, current, start, play, send, onServer, change } = await setUpChange();
    start();
    dispatch(updateActiveLesson({ ...current(), stats: { success: false } }));
    await send();
    await change({ version: 2 });
    play(true, true, true, true);
    await send();

    expect(onServer()).toMatchObject([{ achieved: 100, stats: { success: true } }]);
    expect(isLessonSucceeded(current(), lesson())).toBe(true);
  });

  test('stays passed in a training session, where the finish may run again', async () => {
    const { dispatch, getState, lesson, start, change } = await setUpChange();
    const inSession = () => selectAllSessionActiveLessons(getState())[LESSON._id]!;
    const finish = () => dispatch(finishLesson({ lesson: lesson(), lessonActive: inSession() }));
    start(lesson(), seedId('session'));
    const answers = lesson().chapters!.flatMap(({ quizz }) => quizz!.questions!.map((asked) => right(asked)));
    dispatch(updateActiveLesson({ ...inSession(), answers }));
    finish();
    const finished = inSession();
    expect(finished.stats).toEqual({ success: true });
    await change({});
    finish();

    expect(inSession()).toBe(finished);
  });
});

test('a second press on start, finish or retry changes nothing', async () => {
  const { dispatch, getState, lesson, current, start, play } = await setUp();
  const unstarted = lesson();
  start(unstarted);
  const begun = current();
  start(unstarted);
  expect(current()).toBe(begun);

  play(true, true, true, true);
  const { points } = getState().userProfile;
  const finished = current();
  dispatch(finishLesson({ lessonActive: finished, lesson: lesson() }));
  expect(getState().userProfile.points).toBe(points);

  dispatch(retryLesson(lesson(), finished));
  const retried = current();
  dispatch(retryLesson(lesson(), finished));
  expect(current()).toBe(retried);
});

test('progress in a training session stands beside the own attempt, and its finish earns no points', async () => {
  const { dispatch, getState, server, lesson, current, start, send } = await setUp();
  const sessionId = seedId('session');
  const inSession = () => selectAllSessionActiveLessons(getState())[LESSON._id]!;
  const { points } = getState().userProfile;
  start();
  start(lesson(), sessionId);
  dispatch(finishLesson({ lessonActive: inSession(), lesson: lesson() }));
  await send();
  await lastValueFrom(dispatch(fetchSessionsLessonsActive()));
  await lastValueFrom(dispatch(fetchSessionsLessonsActive()));

  expect(inSession()).toMatchObject({ _lessonSessionId: sessionId, achieved: 100, _id: expect.any(String) });
  expect(current().achieved).not.toBe(100);
  expect(getState().userProfile.points).toBe(points);
  expect(server.trouble.requests.at(-1)!.query).toEqual({ isSessionsOnly: 'true', since: inSession().lastDate });
});

test('time spent goes to the latest copy of its attempt, and never to the next attempt', async () => {
  const { dispatch, lesson, current, start, play } = await setUp();
  start();
  const captured = current();
  play(true, true, true, true);
  dispatch(incrementLessonActiveTimeSpent(captured, 400));
  dispatch(incrementLessonActiveTimeSpent(captured, 600));
  expect(current()).toMatchObject({ timeSpent: 1000, achieved: 100 });

  dispatch(retryLesson(lesson(), captured));
  const retried = current();
  dispatch(incrementLessonActiveTimeSpent(captured, 500));
  expect(current()).toBe(retried);
});

test('a change is made to the latest copy of its attempt, whatever copy its caller holds', async () => {
  const { dispatch, current, start } = await setUp();
  start();
  const held = current();
  for (const { _id } of LESSON.chapters!) dispatch(markContentAsRead(held, _id));

  expect(current().viewedContent).toHaveLength(2);
});

test('an evaluation ends only once it has started, and starts anew', async () => {
  const { dispatch, current, start } = await setUp();
  const evaluation = () => ({ lessonActive: current(), quizzId: seedId('quizz') });
  start();

  dispatch(finishQuizzEvaluation(evaluation()));
  expect(current().evaluations).toBeUndefined();
  dispatch(startQuizzEvaluation(evaluation()));
  dispatch(finishQuizzEvaluation(evaluation()));
  expect(current().evaluations).toMatchObject([{ endTimeStamp: expect.any(Number) }]);
  dispatch(startQuizzEvaluation(evaluation()));
  expect(current().evaluations).toEqual([{ _quizzId: seedId('quizz'), startTimeStamp: expect.any(Number) }]);
});

test('an answer that is not the record leaves the progress pending', async () => {
  const { getState, server, start, send } = await setUp();
  start();
  server.trouble.on('POST /v1/user/active-lessons', { status: 200, body: { ok: true } });

  await expect(send()).rejects.toBeDefined();
  expect(getAllLessonActiveTempList(getState())).toHaveLength(1);
});

test('each round of the poll sends the progress as it stands by then', async () => {
  const { dispatch, current, start, onServer } = await setUp();
  start();

  await new Promise<void>((done) => {
    let round = 0;
    const poll = dispatch(pollOnLessonActive(current())).subscribe(() => {
      if (++round === 1) return dispatch(markContentAsRead(current(), LESSON.chapters![0]!._id));
      poll.unsubscribe();
      done();
    });
  });

  expect(current().viewedContent).toHaveLength(1);
  expect(onServer()).toMatchObject([{ viewedContent: current().viewedContent }]);
});
