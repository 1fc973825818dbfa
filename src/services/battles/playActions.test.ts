/*
 * Checks that a battle is finished and paid a single time, and when a battle lesson gets a new
 * attempt for playing alone.
 */
import { findOwnBattleLessonActive } from '#/models/battles/selectors';
import type { Lesson } from '#/models/lessons/lesson';
import { getActiveLesson } from '#/models/progress/selectors';
import { UPDATE_BATTLE_ACTIVE_LESSON } from '#/store/ActionTypes';
import { buildLesson, choiceQuestion } from '#dev-server/seed/content/builders';
import { userIdOf } from '#dev-server/seed/users';
import { attempt } from '#test/fixtures/progress';
import { startSignedInApp } from '#test/testApp';
import { createActiveLesson } from '../active-lessons/progressActions';
import { startBattle } from './actions';
import { finishBattle, prepareSoloAttempt } from './playActions';

/**
 * Two questions, so that a draw of one leaves something out.
 */
const questions = [choiceQuestion('Ready?', ['No', '*Yes']), choiceQuestion('Steady?', ['No', '*Yes'])];
const FIXED = buildLesson('fixed', { chapters: [{ quizz: { questions } }] });
/**
 * Differs from `FIXED` in its random draw, which an attempt must hold before it can be played.
 */
const DRAWN = buildLesson('drawn', { chapters: [{ quizz: { questions, random: true, questionNumber: 1 } }] });

test('only the visit that finishes a battle pays, and it finishes the latest record', async () => {
  const { dispatch, getState } = (await startSignedInApp()).store;
  const points = () => getState().userProfile.points ?? 0;
  // Kept on purpose while the store moves on. A screen can hold such an old record as well.
  const stale = dispatch(startBattle(FIXED, { _id: userIdOf('hugo') })).users[0]!.lessonActive!;
  dispatch({ type: UPDATE_BATTLE_ACTIVE_LESSON, payload: { ...stale, timeSpent: 700 }, timestamp: 1 });
  const before = points();

  dispatch(finishBattle(stale));
  // The same object must still be there after the second call, which shows that nothing was stored
  // again.
  const { battles } = getState();
  dispatch(finishBattle(stale));

  // The 700 comes from the update that the old record lacks, so the finish was built on the stored
  // one.
  expect(findOwnBattleLessonActive(getState(), stale)).toMatchObject({ achieved: 100, timeSpent: 700 });
  expect(getState().battles).toBe(battles);
  // Two calls, but 10 points and not 20.
  expect(points()).toBe(before + 10);
});

// The third column is the attempt's progress, with undefined for no attempt. The last one tells
// whether that attempt stays.
test.each([
  ['starts a lesson that has no attempt', FIXED, undefined, false],
  ['keeps an attempt under way', FIXED, {}, true],
  ['replaces a finished one', FIXED, { achieved: 100 }, false],
  ['keeps one that has its draw', DRAWN, { drawQuestions: ['q'] }, true],
  ['replaces one that lacks its draw', DRAWN, { drawQuestions: [] }, false],
])('solo mode %s', async (_, lesson: Lesson, progress, isKept) => {
  const { dispatch, getState } = (await startSignedInApp()).store;
  const lessonActive = progress && attempt({ ...progress, _lessonId: lesson._id });
  if (lessonActive) dispatch(createActiveLesson(lessonActive));

  dispatch(prepareSoloAttempt({ ...lesson, lessonActive }));

  // Attempts are told apart by `clientId`. Where there was none before, the new id differs from
  // undefined and the result is false.
  expect(getActiveLesson(getState(), lesson._id)!.clientId === lessonActive?.clientId).toBe(isKept);
});
