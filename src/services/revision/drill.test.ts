import { concat, lastValueFrom } from 'rxjs';
import { getLessonFromId } from '#/models/lessons/mergedLessons';
import { getActiveLesson } from '#/models/progress/selectors';
import { availableQuizzes, currentRevisionQuizzes, privateAvailableQuizzes } from '#/models/revision/pools';
import { isDrillUnderWay, revisionToSynchronisze } from '#/models/revision/selectors';
import { LOGOUT } from '#/store/ActionTypes';
import { buildLesson, choiceQuestion } from '#dev-server/seed/content/builders';
import { GROUP_IDS } from '#dev-server/seed/groups';
import { lessons } from '#dev-server/seed/lessons';
import { revisions } from '#dev-server/seed/revisions';
import { finalAnswer } from '#test/fixtures/progress';
import { startSignedInApp } from '#test/testApp';
import { finishLesson, startLesson } from '../active-lessons/attemptActions';
import { fetchLesson, fetchLessonChapters } from '../lessons/actions';
import { finishRevision, sendRevisionSession } from './actions';
import {
  answerRevisionQuizz,
  nextRevisionQuestion,
  resetRevisionSession,
  startRevisionSession,
  updateRevisionSessionDuration,
} from './drillActions';

const quizzOf = (...titles: string[]) => ({ questions: titles.map((title) => choiceQuestion(title, ['No', '*Yes'])) });

const FINISHED = [
  buildLesson('for-all', { chapters: [{ entryQuizz: quizzOf('A'), quizz: { ...quizzOf('Poll'), type: 'survey' } }] }),
  buildLesson('for-sales', { _accessingUserGroupIds: [GROUP_IDS.sales], chapters: [{ quizz: quizzOf('B') }] }),
  buildLesson('public', {
    private: false,
    _accessingUserGroupIds: [GROUP_IDS.sales],
    chapters: [{ quizz: quizzOf('C') }],
  }),
];
const BEGUN = buildLesson('begun', { chapters: [{ quizz: quizzOf('D') }] });

async function setUp() {
  const { store, server } = await startSignedInApp();
  const { dispatch, getState } = store;

  for (const served of [...FINISHED, BEGUN]) {
    const { _id } = served;
    lessons(server.db).set(_id, served);
    await lastValueFrom(concat(dispatch(fetchLesson(_id)), dispatch(fetchLessonChapters(_id))));
    const lesson = getLessonFromId(getState(), _id)!;
    dispatch(startLesson(getState().userProfile, lesson));
    if (served !== BEGUN) dispatch(finishLesson({ lesson, lessonActive: getActiveLesson(getState(), _id)! }));
  }

  const drill = () => currentRevisionQuizzes(getState());
  /** Answers the question on screen, and says whether another follows. */
  const answer = (value: number) => {
    const question = drill().questions[getState().revision.currentQuestionIndex]!;
    const { lesson, chapter } = question;
    dispatch(answerRevisionQuizz({ question, lesson, chapter, answerResults: finalAnswer(question, value).results }));
    return dispatch(nextRevisionQuestion(drill().questions.length));
  };
  return { dispatch, getState, server, drill, answer };
}

test('a drill draws from the finished lessons, without their surveys', async () => {
  const state = (await setUp()).getState();
  const titles = ({ questions }: ReturnType<typeof availableQuizzes>) =>
    Object.values(questions)
      .map(({ title }) => title)
      .sort();

  expect(titles(availableQuizzes(state))).toEqual(['A', 'B', 'C']);
  expect(titles(privateAvailableQuizzes({ state }))).toEqual(['A', 'B']);
  expect(titles(privateAvailableQuizzes({ state, groupId: GROUP_IDS.sales }))).toEqual(['B']);
});

test('a finished drill pays once and reaches the server once', async () => {
  const { dispatch, getState, server, drill, answer } = await setUp();
  const pointsBefore = getState().userProfile.points!;
  dispatch(startRevisionSession());
  const abandoned = getState().revisions.revisions;
  dispatch(startRevisionSession());

  expect([answer(1), answer(0), answer(1)]).toEqual([true, true, false]);
  expect(drill()).toMatchObject({ pointsWon: 2, successRatio: expect.closeTo(66.667) });
  expect(revisionToSynchronisze(getState())).toEqual([]);

  dispatch(finishRevision(2));
  dispatch(finishRevision(2));
  expect(getState().userProfile.points).toBe(pointsBefore + 2);

  const send = () => lastValueFrom(dispatch(sendRevisionSession(revisionToSynchronisze(getState())[0]!)));
  server.trouble.on('/revision', { drop: 'answer', times: 1 });
  await expect(send()).rejects.toBeDefined();
  await send();

  const received = [...revisions(server.db).values()];
  expect(received).toMatchObject([
    { answers: drill().questions.map(({ _id, lesson }) => ({ _questionId: _id, _lessonId: lesson._id })) },
  ]);
  expect(JSON.stringify(received)).not.toMatch(/"cid"|validated/);

  dispatch(finishRevision(2));
  expect([getState().revisions.revisions, getState().userProfile.points]).toEqual([abandoned, pointsBefore + 2]);
});

test('a drill is under way until its last answer or the end of its time', async () => {
  const { dispatch, getState, answer } = await setUp();
  const isUnderWay = (secondsFromNow = 0) => isDrillUnderWay(getState(), Date.now() + secondsFromNow * 1000);
  expect(isUnderWay()).toBe(false);
  dispatch(startRevisionSession());
  expect([isUnderWay(), isUnderWay(91)]).toEqual([true, false]);
  for (const isLast of [false, false, true]) {
    answer(1);
    expect(isUnderWay()).toBe(!isLast);
  }
});

test('a drill that ends without an answer is reported, and one that was given up is not', async () => {
  const { dispatch, getState } = await setUp();
  dispatch(startRevisionSession());
  dispatch(resetRevisionSession());
  dispatch(finishRevision(0));
  expect(revisionToSynchronisze(getState())).toEqual([]);

  dispatch(startRevisionSession());
  dispatch(finishRevision(0));
  expect(revisionToSynchronisze(getState())).toMatchObject([{ answers: [], endTimeStamp: expect.any(Number) }]);
});

test('a new drill keeps the chosen length and nothing else of the last', async () => {
  const { dispatch, getState, drill, answer } = await setUp();
  dispatch(updateRevisionSessionDuration(30));
  dispatch(startRevisionSession());
  answer(1);
  dispatch(startRevisionSession());

  expect(drill()).toMatchObject({ pointsWon: 0, successRatio: 0 });
  expect(getState().revision).toMatchObject({ duration: 1_800_000, currentQuestionIndex: 0 });

  const running = getState().revision;
  dispatch({ type: LOGOUT });
  expect(getState().revision).toBe(running);
  expect(getState().revisions.revisions).toEqual({});
});
