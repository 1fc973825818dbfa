import { indexBy, isEmpty, toList, toListMemo } from '#/models/helpers/collections';
import { createSelector } from '#/models/helpers/createSelector';
import { memo } from '#/models/helpers/memo';
import type { Lesson } from '#/models/lessons/lesson';
import { getAllLessonsById, getLessonFromId } from '#/models/lessons/mergedLessons';
import type { LessonActive } from '#/models/progress/lessonActive';
import { doesUserHaveAnsweredAtleastOneQuestion } from '#/models/progress/recordedAnswers';
import type { ById, Id, Maybe } from '#/models/types';
import type { RootState } from '#/store/types';
import type { Battle } from './battle';
import {
  getUserBattleLessonActive,
  isBattleConcluded,
  isBattleOngoing,
  isBattleRecent,
  isBattleUncompleteForOtherUser,
  isBattleUncompleteForUser,
} from './battleRules';

/** By client id, as they were created or fetched. Screens want `getAllBattlesWithActiveUpdate`. */
export const getAllBattles = createSelector(
  [(state: RootState) => state.battles.tempBattles, (state: RootState) => state.battles.battles],
  (unsent, stored): ById<Battle> => ({ ...unsent, ...stored }),
);

export const getAllBattleActiveUpdates = (state: RootState) => state.battles.battleActiveLessonUpdates;

/** By client id, with the progress that the learner has made but not yet sent. */
export const getAllBattlesWithActiveUpdate = createSelector(
  [getAllBattles, getAllBattleActiveUpdates],
  (battles, updates) => {
    if (isEmpty(updates)) return battles;
    return indexBy(
      toList(battles).map((battle) => withProgress(battle, updates[battle.clientId])),
      'clientId',
    );
  },
);

export const getBattleFromClientId = (state: RootState, clientId: Maybe<string>): Battle | undefined =>
  clientId ? getAllBattlesWithActiveUpdate(state)[clientId] : undefined;

export const getAllBattlesOfLesson = selectBattlesBy((battle, lessonId) => battle._lessonId === lessonId);

export const getAllBattlesForLesson = (state: RootState, lesson: Maybe<Lesson>) =>
  getAllBattlesOfLesson(state, lesson?._id);

export const getAllOngoingBattles = createSelector([getBattleList], (battles) => battles.filter(isBattleOngoing));

export const getAllConcludedBattles = createSelector([getBattleList], (battles) => battles.filter(isBattleConcluded));

export const getAllUserUncompletedBattles = selectBattlesBy(isBattleUncompleteForUser);

/** Whether or not the user has played yet. */
export const getAllAwaitingOpponentBattles = selectBattlesBy(isBattleUncompleteForOtherUser);

export const lessonFromBattle = (state: RootState, battle: Maybe<Battle>): Lesson | undefined =>
  battle ? getAllLessonsById(state)[battle._lessonId] : undefined;

/** A battle whose lesson is out of reach stays in its list for a few days, to say so. */
export const isBattleListed = (state: RootState, battle: Battle, now: number) =>
  isBattleRecent(battle, now) || getLessonFromId(state, battle._lessonId) !== undefined;

/** The signed-in learner's latest progress in the battle that the record belongs to. */
export const findOwnBattleLessonActive = (state: RootState, record: Maybe<LessonActive>) =>
  getUserBattleLessonActive(getBattleFromClientId(state, record?.battleId), state.userProfile._id);

/** The battles that wait to be sent. */
export const getBattlesToCreate = (state: RootState) => toListMemo(state.battles.tempBattles);

/** The progress that waits to be sent. It is worth sending from the first answer on, and when a round has ended. */
export const getBattleActiveToUpdate = createSelector([getAllBattleActiveUpdates], (updates) =>
  toList(updates).filter((record) => record.achieved === 100 || doesUserHaveAnsweredAtleastOneQuestion(record)),
);

function getBattleList(state: RootState) {
  return toListMemo(getAllBattlesWithActiveUpdate(state));
}

function selectBattlesBy(keep: (battle: Battle, id: Maybe<Id>) => boolean) {
  return createSelector([getBattleList, (_: RootState, id: Maybe<Id>) => id], (battles, id) =>
    battles.filter((battle) => keep(battle, id)),
  );
}

const withProgress = memo((battle: Battle, progress: LessonActive | undefined): Battle => {
  if (!progress) return battle;
  const users = battle.users.map((user) =>
    user._userId === progress._userId ? { ...user, lessonActive: progress } : user,
  );
  return { ...battle, users };
});
