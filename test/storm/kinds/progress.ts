import { getUserBattleLessonActive } from '#/models/battles/battleRules';
import { getBattleFromClientId } from '#/models/battles/selectors';
import { groupMapByValue } from '#/models/helpers/collections';
import type { Lesson } from '#/models/lessons/lesson';
import type { LessonActive } from '#/models/progress/lessonActive';
import { getActiveLesson, selectAllSessionActiveLessons } from '#/models/progress/selectors';
import { finishLesson, retryLesson, startLesson } from '#/services/active-lessons/attemptActions';
import { addQuizzAnswer } from '#/services/active-lessons/progressActions';
import { startBattle } from '#/services/battles/actions';
import type { Database } from '#dev-server/kit/database';
import { attemptsOf } from '#dev-server/seed/activeLessons';
import { battles as battleRows } from '#dev-server/seed/battles';
import { COLLEAGUE_IDS, DEMO_USER_ID } from '#dev-server/seed/users';
import { inStepOrder, type Kind, pickSubject, type Scene } from '../kind';
import { LESSONS, WITHDRAWN } from '../world';

/**
 * By lesson, with the words of all its attempts. One that was begun before the learner's own had arrived is joined to
 * the older one, so no client id tells where a word ends up.
 */
export const attempts: Kind = {
  make(scene) {
    const { dispatch, ledger, random, word, isDoomed } = scene;
    const lesson = isDoomed ? WITHDRAWN.lesson : pickSubject(scene, LESSONS);
    dispatch(startLesson({ _id: DEMO_USER_ID }, lesson, sessionOf(lesson)));
    dispatch(answer(attemptAt(scene, lesson)!, word));
    if (random.chance(0.2)) dispatch(finishLesson({ lesson, lessonActive: attemptAt(scene, lesson)! }));
    ledger.append(attempts, lesson._id, word, isDoomed);
  },
  onServer: (db) =>
    Object.entries(groupMapByValue(storedAttempts(db), '_lessonId')).map(([lessonId, made]) => [
      lessonId,
      inStepOrder(made.flatMap(wordsOf)),
    ]),
  inOutbox: ({ lessonsActive }) => [
    ...Object.keys(lessonsActive.lessonsActiveTemp),
    ...Object.keys(lessonsActive.lessonsActiveTempSessions),
  ],
};

export const archives: Kind = {
  make(scene) {
    const { dispatch, ledger, isDoomed } = scene;
    const lesson = isDoomed ? WITHDRAWN.lesson : pickSubject(scene, LESSONS);
    const attempt = attemptAt(scene, lesson);
    if (!attempt) return;
    dispatch(retryLesson(lesson, attempt, sessionOf(lesson)));

    ledger.note(archives, attempt.clientId!, 'given up', isDoomed);
  },
  onServer: (db, keys) =>
    storedAttempts(db)
      .filter(({ isArchived, clientId }) => isArchived && keys.includes(clientId))
      .map(({ clientId }) => [clientId, 'given up']),
  inOutbox: ({ lessonsActive }) => Object.keys(lessonsActive.lessonsActiveArchiveTemp),
};

export const battles: Kind = {
  make({ dispatch, ledger, random, isDoomed }) {
    const lesson = isDoomed ? WITHDRAWN.lesson : random.pick(LESSONS);
    const { clientId } = dispatch(startBattle(lesson, { _id: random.pick(COLLEAGUE_IDS) }));
    ledger.note(battles, clientId, lesson._id, isDoomed);
  },
  onServer: (db) => storedBattles(db).map(({ clientId, _lessonId }) => [clientId, _lessonId]),
  inOutbox: (state) => Object.keys(state.battles.tempBattles),
};

export const battleProgress: Kind = {
  make({ dispatch, getState, ledger, random, word }) {
    const battle = getBattleFromClientId(getState(), random.pickRecent([...ledger.of(battles).keys()]));
    if (!battle) return;
    dispatch(answer(getUserBattleLessonActive(battle, DEMO_USER_ID)!, word));
    ledger.append(battleProgress, battle.clientId, word, battle._lessonId === WITHDRAWN.lesson._id);
  },
  onServer: (db) =>
    storedBattles(db)
      .map((battle) => [battle.clientId, wordsOf(getUserBattleLessonActive(battle, DEMO_USER_ID)!)] as const)
      .filter(([, words]) => words.length > 0),
  inOutbox: (state) => Object.keys(state.battles.battleActiveLessonUpdates),
};

/** Every fourth lesson is played in a training session. */
const sessionOf = (lesson: Lesson) => (LESSONS.indexOf(lesson) % 4 === 3 ? 'storm-session' : undefined);

const attemptAt = ({ getState }: Scene, lesson: Lesson) =>
  sessionOf(lesson) ? selectAllSessionActiveLessons(getState())[lesson._id] : getActiveLesson(getState(), lesson._id);

const answer = (lessonActive: LessonActive, _questionId: string) =>
  addQuizzAnswer({
    lessonActive,
    quizzType: 'quizz',
    newAnswer: { _questionId, results: [{ type: 'choice-ref', value: 1 }], endTimeStamp: Date.now() },
  });

const wordsOf = ({ answers = [] }: LessonActive) => answers.map(({ _questionId }) => _questionId);

const isOfTheStorm = ({ _lessonId }: { _lessonId: string }) => LESSONS.some(({ _id }) => _id === _lessonId);

const storedAttempts = (db: Database) => attemptsOf(db, DEMO_USER_ID).filter(isOfTheStorm);

const storedBattles = (db: Database) => [...battleRows(db).values()].filter(isOfTheStorm);
