/*
 * Plays battles between two learners against the development server. `setUp` starts one that is
 * still unsent, and the tests then send the battle and the learner's progress by hand, in the
 * place of the synchronisation. They cover the order of these steps, answers that get lost, and
 * the lists, scores and counts that follow from them.
 */
import { firstValueFrom, lastValueFrom } from 'rxjs';
import { getUserScoreInBattle, isBattleWonForUser } from '#/models/battles/battleRules';
import { createBattle } from '#/models/battles/createBattle';
import {
  getAllAwaitingOpponentBattles,
  getAllConcludedBattles,
  getAllUserUncompletedBattles,
  getBattleActiveToUpdate,
  getBattleFromClientId,
  getBattlesToCreate,
} from '#/models/battles/selectors';
import { countUncompletedBattles } from '#/models/menu/waitingCounts';
import { getAllLessonActiveTempList } from '#/models/progress/selectors';
import { initStore } from '#/store/initStore';
import { battles } from '#dev-server/seed/battles';
import { buildLesson, choiceQuestion } from '#dev-server/seed/content/builders';
import { lessons } from '#dev-server/seed/lessons';
import { DEMO_USER_ID, userIdOf } from '#dev-server/seed/users';
import { right, shown } from '#test/fixtures/progress';
import { signIn, startSignedInApp } from '#test/testApp';
import {
  addQuizzAnswer,
  getCurrentLessonActive,
  incrementLessonActiveTimeSpent,
} from '../active-lessons/progressActions';
import { fetchLesson } from '../lessons/actions';
import {
  fetchBattle,
  fetchBattles,
  finishBattle,
  pollOnBattle,
  sendCreateBattle,
  sendUpdateBattle,
  startBattle,
} from './actions';

const HUGO_ID = userIdOf('hugo');
/**
 * One question with one right answer, marked by the star, is enough to decide a battle.
 */
const LESSON = buildLesson('duel', {
  chapters: [{ quizz: { questions: [choiceQuestion('Ready?', ['No', '*Yes'])] } }],
});
const question = LESSON.chapters![0]!.quizz!.questions![0]!;

/**
 * Each test gets its own app, server and battle, so trouble that is set in one does not reach
 * another.
 */
async function setUp() {
  const { store, server } = await startSignedInApp();
  const { dispatch, getState } = store;
  // The lesson is known to the server but not to the learner's store. The test of the menu relies
  // on that.
  lessons(server.db).set(LESSON._id, LESSON);
  const { clientId, users } = dispatch(startBattle(LESSON, { _id: HUGO_ID, userName: 'Hugo' }));

  return {
    dispatch,
    getState,
    server,
    clientId,
    // Functions rather than values, because each action replaces the records in the store and a
    // kept one would be out of date.
    battle: () => getBattleFromClientId(getState(), clientId)!,
    own: () => dispatch(getCurrentLessonActive(users[0]!.lessonActive!)),
    // Takes the first battle that waits to be created. With none waiting, the call fails.
    sendBattle: () => lastValueFrom(dispatch(sendCreateBattle(getBattlesToCreate(getState())[0]!))),
    sendProgress: () => lastValueFrom(dispatch(sendUpdateBattle(getBattleActiveToUpdate(getState())[0]!))),
  };
}

test('a battle is played before it is sent, and decided when the opponent has played too', async () => {
  const { dispatch, getState, server, clientId, battle, own, sendBattle, sendProgress } = await setUp();
  // Tells in which lists the battle stands: to be played, awaiting the opponent, concluded.
  const listedIn = () =>
    [getAllUserUncompletedBattles, getAllAwaitingOpponentBattles, getAllConcludedBattles].map((select) =>
      select(getState(), DEMO_USER_ID).includes(battle()),
    );

  dispatch(addQuizzAnswer({ lessonActive: own(), newAnswer: shown(question), quizzType: 'quizz' }));
  // The server does not know the battle yet, so progress in it must not be offered for sending.
  expect(getBattleActiveToUpdate(getState())).toEqual([]);
  // While the learner is still playing, the battle stands in the first two lists at once.
  expect(listedIn()).toEqual([true, true, false]);
  expect(isBattleWonForUser(battle(), LESSON, DEMO_USER_ID)).toBe(false);

  dispatch(addQuizzAnswer({ lessonActive: own(), newAnswer: right(question), quizzType: 'quizz' }));
  dispatch(finishBattle(own()));
  // The server's list lacks the unsent battle, and loading it must not remove the battle from the
  // store.
  await lastValueFrom(dispatch(fetchBattles()));
  expect(listedIn()).toEqual([false, true, false]);
  await sendBattle();
  await sendProgress();
  expect(getState().battles).toMatchObject({ status: 'loading-success' });
  expect([...getBattlesToCreate(getState()), ...getBattleActiveToUpdate(getState())]).toEqual([]);

  // The opponent plays in a second store on the same server, so the first learner sees the result
  // only after fetching it.
  const hugo = initStore();
  signIn(hugo, server, HUGO_ID);
  // Hugo's round is finished without an answer being added here.
  const hugosRound = { ...battle().users[1]!.lessonActive!, achieved: 100 };
  await lastValueFrom(hugo.dispatch(sendUpdateBattle(hugosRound)));
  await lastValueFrom(dispatch(fetchBattle(clientId)));

  expect(listedIn()).toEqual([false, false, true]);
  // Somebody who does not take part in the battle scores 0.
  expect([DEMO_USER_ID, HUGO_ID, userIdOf('lea')].map((id) => getUserScoreInBattle(battle(), LESSON, id))).toEqual([
    20, 10, 0,
  ]);
  expect([DEMO_USER_ID, HUGO_ID].map((id) => isBattleWonForUser(battle(), LESSON, id))).toEqual([true, false]);
});

test('a finish that comes while an answer is being sent is not lost', async () => {
  const { dispatch, server, clientId, own, sendBattle, sendProgress } = await setUp();
  await sendBattle();
  dispatch(addQuizzAnswer({ lessonActive: own(), newAnswer: right(question), quizzType: 'quizz' }));

  // Not awaited yet: the finish has to fall between the sending of the answer and its
  // confirmation.
  const underWay = sendProgress();
  dispatch(finishBattle(own()));
  await underWay;
  // The confirmation carries the older progress and must not undo the finish.
  expect(own().achieved).toBe(100);

  // The second send brings the 100 to the server, which is checked in its own data.
  await sendProgress();
  expect(battles(server.db).get(clientId)!.users[0]!.lessonActive!.achieved).toBe(100);
});

test('the opponent is followed through a lost poll', async () => {
  const { dispatch, server, clientId, sendBattle } = await setUp();
  await sendBattle();
  // The first poll gets no answer. The first value that comes out is then that of the second poll,
  // after the pause.
  server.trouble.on(clientId, { drop: 'request', times: 1 });
  await expect(firstValueFrom(dispatch(pollOnBattle(clientId)))).resolves.toMatchObject({ status: 200 });
});

// Both kinds of attempt share their actions, so the time must land in the battle's record and
// leave the list of ordinary attempts empty.
test('time spent in a battle stays out of the progress on its lesson', async () => {
  const { dispatch, getState, own } = await setUp();
  dispatch(incrementLessonActiveTimeSpent(own(), 700));

  expect(own().timeSpent).toBe(700);
  expect(getAllLessonActiveTempList(getState())).toEqual([]);
});

// The first player has only a mail address and gets the part before the at sign. The second has
// neither name nor address and becomes `anonyme`.
test('players are named without their mail domain', () => {
  const { users } = createBattle(LESSON, { _id: DEMO_USER_ID, email: 'camille@dornel.example' }, { _id: HUGO_ID });
  expect(users.map(({ userName }) => userName)).toEqual(['camille', 'anonyme']);
});

// The server handles the creation but its answer is dropped, so the battle still counts as unsent
// until progress in it is confirmed.
it('takes confirmed progress as the answer to a creation that was lost', async () => {
  const { dispatch, getState, server, own, sendBattle, sendProgress } = await setUp();
  server.trouble.on('POST', { drop: 'answer' });
  await expect(sendBattle()).rejects.toBeDefined();

  dispatch(addQuizzAnswer({ lessonActive: own(), newAnswer: right(question), quizzType: 'quizz' }));
  await sendProgress();

  // Kept across an expired token, that copy would be played again from the start, over the server's progress.
  expect(getBattlesToCreate(getState())).toEqual([]);
});

// The battle is unfinished from the start, but it is counted only once its lesson is in the store:
// 0 before the fetch, 1 after it.
test('the menu counts only the battles that can be opened', async () => {
  const { dispatch, getState } = await setUp();
  expect(getAllUserUncompletedBattles(getState(), DEMO_USER_ID)).toHaveLength(1);
  expect(countUncompletedBattles(getState())).toBe(0);
  await lastValueFrom(dispatch(fetchLesson(LESSON._id)));
  expect(countUncompletedBattles(getState())).toBe(1);
});
