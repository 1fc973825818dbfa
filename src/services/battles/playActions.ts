import { getUserBattleLessonActive } from '#/models/battles/battleRules';
import { findOwnBattleLessonActive, getBattleFromClientId } from '#/models/battles/selectors';
import type { Lesson } from '#/models/lessons/lesson';
import { randomQuizzes } from '#/models/lessons/lessonQuestions';
import { getLessonFromId } from '#/models/lessons/mergedLessons';
import { isPlayedToTheEnd } from '#/models/lessons/progression';
import { getOwnProfileData } from '#/models/profile/selectors';
import type { LessonActive } from '#/models/progress/lessonActive';
import { isAchieved } from '#/models/progress/lessonSuccess';
import { getUserId } from '#/models/user/selectors';
import type { Thunk } from '#/store/types';
import { retryLesson, startLesson } from '../active-lessons/attemptActions';
import { addPointsForLessonSuccess } from '../activities/points';
import { finishBattle as storeFinishedRecord } from './actions';

/** Ends the learner's round and pays its points, once however often the result is opened. */
export const finishBattle =
  (record: LessonActive): Thunk =>
  (dispatch, getState) => {
    const latest = findOwnBattleLessonActive(getState(), record);
    if (!latest || latest.achieved === 100) return;
    dispatch(storeFinishedRecord(latest));
    dispatch(addPointsForLessonSuccess());
  };

/** For a learner who leaves between the last step and the result: the opponent must not wait for their return. */
export const leaveBattle =
  (clientId: string): Thunk =>
  (dispatch, getState) => {
    const state = getState();
    const battle = getBattleFromClientId(state, clientId);
    const record = getUserBattleLessonActive(battle, getUserId(state));
    if (record && isPlayedToTheEnd(getLessonFromId(state, battle?._lessonId), record)) dispatch(finishBattle(record));
  };

/** Gives a battle lesson an attempt that can be played alone. One that is under way is kept if it has its questions. */
export const prepareSoloAttempt =
  (lesson: Lesson): Thunk =>
  (dispatch, getState) => {
    const record = lesson.lessonActive;
    if (!record) return dispatch(startLesson(getOwnProfileData(getState()), lesson));
    const lacksDraw = randomQuizzes(lesson).length > 0 && !record.drawQuestions?.length;
    if (isAchieved(lesson, record) || lacksDraw) dispatch(retryLesson(lesson, record));
  };
