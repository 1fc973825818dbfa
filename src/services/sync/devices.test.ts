import { setTimeout as sleep } from 'node:timers/promises';
import { concat, defer, lastValueFrom } from 'rxjs';
import { getUserBattleLessonActive } from '#/models/battles/battleRules';
import type { LessonActive } from '#/models/progress/lessonActive';
import { getActiveLesson, selectAllSessionActiveLessons } from '#/models/progress/selectors';
import { updateScormContent } from '#/models/progress/trackings';
import type { Question } from '#/models/quizz/question';
import { getActiveTips } from '#/models/tips/viewings/viewingSelectors';
import type { AppStore, RootState, Thunk } from '#/store/types';
import { attemptsOf } from '#dev-server/seed/activeLessons';
import { lessonIdOf } from '#dev-server/seed/content/builders';
import { lessons } from '#dev-server/seed/lessons';
import { OWNER_MEMBER_ID } from '#dev-server/seed/organisation';
import { tipIdOf, tipViewings } from '#dev-server/seed/tips';
import { COLLEAGUE_IDS, DEMO_USER_ID } from '#dev-server/seed/users';
import type { DevServer } from '#dev-server/startDevServer';
import { choiceQuestion, right } from '#test/fixtures/progress';
import { startSignedInApp, startSignedInDevice } from '#test/testApp';
import { updateActiveLessonAndSendRequest } from '../active-lessons/actions';
import { confirmEvaluation, replyQuizz } from '../active-lessons/answerActions';
import { finishLesson, retryLesson, startLesson } from '../active-lessons/attemptActions';
import {
  addQuizzAnswer,
  markContentAsRead,
  startQuizzEvaluation,
  updateActiveLesson,
} from '../active-lessons/progressActions';
import { changeOwnerMemberId } from '../auth/sessionActions';
import { startBattle } from '../battles/actions';
import { answerTipsQuestion, finishTips, startTips } from '../tips/viewings/actions';
import { fetchNewestCopies, forgetLastFetches } from './newestCopies';
import { syncTempData } from './synchronisation';

async function startDevices() {
  const { store: phone, server } = await startSignedInApp();
  return { phone, computer: startSignedInDevice(server), server, db: server.db };
}

/** The learner comes back to a device, does something there, and leaves it when all is sent. */
async function turnTo({ dispatch }: AppStore, ...steps: Thunk[]) {
  // Those of the other device, which has them for itself.
  forgetLastFetches();
  for (const step of steps) dispatch(step);
  const look = defer(() => dispatch(fetchNewestCopies()));
  await lastValueFrom(concat(dispatch(syncTempData()), look), { defaultValue: undefined });
}

const lesson = { _id: lessonIdOf('welcome') };

/** As the server has them, which says `null` for what they lack. */
const answersTo = (...names: string[]) =>
  expect.arrayContaining(names.map((name) => answered(choiceQuestion(name), 1)));
const answered = ({ _id }: Question, value: number) =>
  expect.objectContaining({ _questionId: _id, results: [expect.objectContaining({ value })] });

describe.each<[string, string | undefined, (state: RootState) => LessonActive]>([
  ['lesson', undefined, (state) => getActiveLesson(state, lesson._id)!],
  ['training session', 'session', (state) => selectAllSessionActiveLessons(state)[lesson._id]!],
])('two devices that take turns at one %s', (_name, sessionId, getCurrent) => {
  const change =
    (build: (record: LessonActive) => Thunk): Thunk =>
    (dispatch, getState) =>
      dispatch(build(getCurrent(getState())));
  const start = startLesson({ _id: DEMO_USER_ID }, lesson, sessionId);
  const answer = (name: string) =>
    change((lessonActive) =>
      addQuizzAnswer({ lessonActive, quizzType: 'quizz', newAnswer: right(choiceQuestion(name)) }),
    );
  const read = (pageId: string) => change((record) => markContentAsRead(record, pageId));
  const bookmark = (place: string) =>
    change((record) => updateActiveLesson(updateScormContent(record, { _id: 'package' }, ['suspend_data'], place)));
  const finish = change((lessonActive) => finishLesson({ lesson, lessonActive }));

  test('have all of it, as the server has it once', async () => {
    const { phone, computer, db } = await startDevices();
    await turnTo(phone, start, answer('a'), bookmark('page 1'));
    await turnTo(computer, start, answer('b'));
    await turnTo(phone, read('first'), bookmark('page 9'), finish);
    await turnTo(computer, answer('c'), read('second'));
    await turnTo(phone);

    const whole = {
      answers: answersTo('a', 'b', 'c'),
      viewedContent: ['first', 'second'].map((_chapterId) => ({ _chapterId, viewed: true })),
      scormTrackings: [{ suspend_data: 'page 9' }],
      achieved: 100,
    };
    const onServer = attemptsOf(db, DEMO_USER_ID).filter(({ _lessonId }) => _lessonId === lesson._id);
    expect(onServer).toMatchObject([whole]);
    expect([phone, computer].map(({ getState }) => getCurrent(getState()))).toMatchObject([whole, whole]);
  });
});

test('two devices that take turns at one tip have all of it, as the server has it once', async () => {
  const { phone, computer, db } = await startDevices();
  const tipId = tipIdOf('silence');
  await turnTo(phone, startTips(tipId));
  await turnTo(computer, startTips(tipId), finishTips(tipId));
  await turnTo(phone, answerTipsQuestion(tipId, 'question', [{ type: 'choice-ref', value: 1 }]));
  await turnTo(computer);

  const whole = { completion: 100, answers: [{ _questionId: 'question' }] };
  const isOwn = ({ _userId, _tipsId }: { _userId: string; _tipsId: string }) =>
    _userId === DEMO_USER_ID && _tipsId === tipId;
  expect([...tipViewings(db).values()].filter(isOwn)).toMatchObject([whole]);
  expect([phone, computer].map(({ getState }) => getActiveTips(getState(), tipId))).toMatchObject([whole, whole]);
});

test('a lesson that is begun while the list of attempts fails goes on where another device has finished it', async () => {
  const { phone, computer, server } = await startDevices();
  const start = startLesson({ _id: DEMO_USER_ID }, lesson);
  const finish: Thunk = (dispatch, getState) =>
    dispatch(finishLesson({ lesson, lessonActive: getActiveLesson(getState(), lesson._id)! }));
  await turnTo(phone, start, finish);
  server.trouble.on(/GET .*active-lessons/, { status: 500, times: 1 });
  await turnTo(computer, start);

  expect(getActiveLesson(computer.getState(), lesson._id)).toMatchObject({ achieved: 100 });
  expect(attemptsOf(server.db, DEMO_USER_ID).filter(({ _lessonId }) => _lessonId === lesson._id)).toHaveLength(1);
});

describe('a lesson on three devices', () => {
  const question = choiceQuestion('asked');
  const exam = { _id: 'exam', type: 'evaluation', questions: [question, choiceQuestion('unanswered')] } as const;
  const chapter = { _id: 'chapter', quizz: exam };
  const change =
    (build: (record: LessonActive) => Thunk): Thunk =>
    (dispatch, getState) =>
      dispatch(build(getActiveLesson(getState(), lesson._id)!));
  const start = startLesson({ _id: DEMO_USER_ID }, lesson);
  const answer = (name: string) =>
    change((lessonActive) =>
      addQuizzAnswer({ lessonActive, quizzType: 'quizz', newAnswer: right(choiceQuestion(name)) }),
    );
  const reply = (value: number | undefined, asked = question) =>
    change((lessonActive) => {
      const answerResults = value === undefined ? value : [{ type: 'choice-ref', value } as const];
      return replyQuizz({ lesson, lessonActive, chapter, question: asked, answerResults, quizzType: 'quizz' });
    });
  const startExam = change((lessonActive) => startQuizzEvaluation({ lessonActive, quizzId: exam._id }));
  const endExam = change((lessonActive) => confirmEvaluation({ lessonActive, quizz: exam, quizzType: 'quizz' }));
  const finish = change((lessonActive) => finishLesson({ lesson, lessonActive }));
  const retry = change((record) => retryLesson(lesson, record));

  type Devices = Awaited<ReturnType<typeof startDevices>> & { readonly tablet: AppStore };

  test.each<[string, play: (devices: Devices) => Promise<unknown>, expected: Partial<LessonActive>]>([
    [
      'that is begun twice, as the phone is slow to send its beginning',
      async ({ phone, computer, tablet, server }) => {
        server.trouble.on(/POST .*active-lessons/, { delayMs: 400, times: 1 });
        const slow = turnTo(phone, start, answer('a'));
        await sleep(100);
        await turnTo(computer, start, answer('b'), finish);
        await slow;
        await turnTo(tablet, start, answer('c'));
      },
      { answers: answersTo('a', 'b', 'c'), achieved: 100 },
    ],
    [
      'that is retried on two of them without a network, and finished on one',
      async ({ phone, computer }) => {
        await turnTo(phone, start, answer('a'), finish);
        await turnTo(computer);
        phone.dispatch(retry);
        await turnTo(computer, retry, answer('b'), finish);
        await turnTo(phone, answer('c'));
      },
      { answers: [right(choiceQuestion('c')), right(choiceQuestion('b'))], achieved: 100 },
    ],
    [
      'whose time runs out where nobody is looking',
      async ({ phone, computer }) => {
        await turnTo(phone, start);
        await turnTo(computer);
        await turnTo(phone, reply(1));
        await turnTo(computer, reply(undefined));
      },
      { answers: [answered(question, 1)] },
    ],
    [
      'whose evaluation still seems to run on the phone after it has ended',
      async ({ phone, computer }) => {
        await turnTo(phone, start, startExam);
        await turnTo(computer);
        await turnTo(computer, reply(0), endExam);
        await turnTo(phone, reply(1), reply(1, exam.questions[1]), endExam);
      },
      {
        answers: expect.arrayContaining([
          answered(question, 0),
          expect.objectContaining({ _questionId: exam.questions[1]._id, results: [] }),
        ]),
      },
    ],
  ])('%s, is the same everywhere', async (_name, play, expected) => {
    const devices = await startDevices();
    const tablet = startSignedInDevice(devices.server);
    await play({ ...devices, tablet });
    const stores = [devices.phone, devices.computer, tablet];
    for (const store of [...stores, ...stores]) await turnTo(store);

    const running = attemptsOf(devices.db, DEMO_USER_ID).filter(
      ({ _lessonId, isArchived }) => _lessonId === lesson._id && !isArchived,
    );
    expect(running).toMatchObject([expected]);
    for (const { getState } of stores) expect(getActiveLesson(getState(), lesson._id)).toMatchObject(expected);
  });
});

test('a lesson does not wait for the list of tips', async () => {
  const { phone, server } = await startDevices();
  server.trouble.on(/GET .*active-tips/, { status: 502 });
  await turnTo(phone, startTips(tipIdOf('silence')), startLesson({ _id: DEMO_USER_ID }, lesson));

  expect(attemptsOf(server.db, DEMO_USER_ID).filter(({ _lessonId }) => _lessonId === lesson._id)).toHaveLength(1);
});

test.each<[string, (phone: AppStore, server: DevServer, goOnElsewhere: () => Promise<unknown>) => Promise<unknown>]>([
  [
    'had no answer',
    async (phone, server, goOnElsewhere) => {
      server.trouble.on(/PUT .*active-lessons/, { drop: 'request', times: 1 });
      await turnTo(phone);
      await goOnElsewhere();
    },
  ],
  [
    'waits for a list that has no answer for three passes',
    async (phone, server, goOnElsewhere) => {
      await goOnElsewhere();
      server.trouble.on(/GET .*active-lessons/, { drop: 'request' });
      for (let pass = 0; pass < 3; pass++) await turnTo(phone);
      server.trouble.clear();
    },
  ],
  [
    'waited in another organisation, which was left while the list was on its way',
    async (phone, server, goOnElsewhere) => {
      phone.dispatch(changeOwnerMemberId('another'));
      await goOnElsewhere();
      phone.dispatch(startLesson({ _id: DEMO_USER_ID }, { _id: lessonIdOf('ladder') }));
      server.trouble.on(/GET .*active-lessons/, { answerDelayMs: 100, times: 1 });
      const pass = lastValueFrom(phone.dispatch(syncTempData()), { defaultValue: undefined });
      phone.dispatch(changeOwnerMemberId(OWNER_MEMBER_ID));
      await pass;
    },
  ],
])('an answer whose send %s takes back nothing that was answered elsewhere', async (_name, interrupt) => {
  const { phone, computer, server } = await startDevices();
  const getCurrent = ({ getState }: AppStore) => getActiveLesson(getState(), lesson._id)!;
  const answer = (store: AppStore, name: string) =>
    store.dispatch(
      addQuizzAnswer({ lessonActive: getCurrent(store), quizzType: 'quizz', newAnswer: right(choiceQuestion(name)) }),
    );
  await turnTo(phone, startLesson({ _id: DEMO_USER_ID }, lesson));
  await turnTo(computer);

  answer(phone, 'a');
  await interrupt(phone, server, () => {
    answer(computer, 'b');
    // Not by a pass of the loop, of which a device has one for itself.
    return lastValueFrom(computer.dispatch(updateActiveLessonAndSendRequest(getCurrent(computer))));
  });
  await turnTo(phone);

  const onServer = attemptsOf(server.db, DEMO_USER_ID).find(({ _lessonId }) => _lessonId === lesson._id);
  expect(onServer!.answers).toHaveLength(2);
});

test('what is done in several tips within a minute has their list fetched once', async () => {
  const { store, server } = await startSignedInApp();
  const sync = () => lastValueFrom(store.dispatch(syncTempData()), { defaultValue: undefined });
  forgetLastFetches();
  for (const tipId of [tipIdOf('silence'), tipIdOf('voicemail')]) {
    for (const step of [startTips(tipId), answerTipsQuestion(tipId, 'question', []), finishTips(tipId)]) {
      store.dispatch(step);
      await sync();
    }
  }

  const isList = ({ method, path }: { method: string; path: string }) =>
    method === 'GET' && path.endsWith('/active-tips');
  expect(server.trouble.requests.filter(isList)).toHaveLength(1);
});

test('what the server refuses has a list fetched once, and a battle only itself', async () => {
  const { store, server } = await startSignedInApp();
  const { dispatch } = store;
  const battle = dispatch(startBattle(lessons(server.db).get(lesson._id)!, { _id: COLLEAGUE_IDS[0]! }));
  await turnTo(store);
  dispatch(startTips('withdrawn'));
  const lessonActive = getUserBattleLessonActive(battle, DEMO_USER_ID)!;
  dispatch(addQuizzAnswer({ lessonActive, quizzType: 'quizz', newAnswer: right(choiceQuestion('a')) }));
  const before = server.trouble.requests.length;
  for (let pass = 0; pass < 3; pass++) await lastValueFrom(dispatch(syncTempData()), { defaultValue: undefined });

  const requests = server.trouble.requests.slice(before).map(({ method, path }) => `${method} ${path}`);
  expect(requests.filter((line) => /^GET .*(active-tips|battles)/.test(line)).sort()).toEqual([
    'GET /v1/user/active-tips',
    `GET /v1/user/battles/${battle.clientId}`,
  ]);
});
