/*
 * Answers questions about one battle from its `users` list: who plays against whom, who has
 * finished and who leads. A user is found by id, and the opponent is the first entry with another
 * id. Every check on completion rests on `hasCompleted`, for which a missing battle, player or
 * progress is simply not finished.
 */
import dayjs from 'dayjs';
import type { Lesson } from '#/models/lessons/lesson';
import { getPointsInPlay } from '#/models/progress/points';
import type { Id, Maybe } from '#/models/types';
import type { Battle, BattleUser } from './battle';

export const getBattleUser = (battle: Maybe<Battle>, userId: Maybe<Id>) =>
  battle?.users?.find(({ _userId }) => _userId === userId);

export const getUserBattleLessonActive = (battle: Maybe<Battle>, userId: Maybe<Id>) =>
  getBattleUser(battle, userId)?.lessonActive;

/** The opponent of that user. */
export const getOtherBattleUser = (battle: Maybe<Battle>, userId: Maybe<Id>) =>
  battle?.users?.find(({ _userId }) => _userId !== userId);

/**
 * With an undefined `userId` this gives the first user, since that user's id differs from it.
 */
export const getOtherBattleUserId = (battle: Maybe<Battle>, userId: Maybe<Id>) =>
  getOtherBattleUser(battle, userId)?._userId;

export const getOtherBattleLessonActive = (battle: Maybe<Battle>, userId: Maybe<Id>) =>
  getOtherBattleUser(battle, userId)?.lessonActive;

/**
 * A battle with an empty `users` list counts as concluded, because `every` holds for no items. A
 * missing battle does not.
 */
export const isBattleConcluded = (battle: Maybe<Battle>) => battle?.users?.every(hasCompleted) ?? false;

export const isBattleOngoing = (battle: Maybe<Battle>) => !isBattleConcluded(battle);

/**
 * Also true for someone who does not take part in the battle.
 */
export const isBattleUncompleteForUser = (battle: Maybe<Battle>, userId: Maybe<Id>) =>
  !hasCompleted(getBattleUser(battle, userId));

export const isBattleUncompleteForOtherUser = (battle: Maybe<Battle>, userId: Maybe<Id>) =>
  !hasCompleted(getOtherBattleUser(battle, userId));

export const getUserScoreInBattle = (battle: Maybe<Battle>, lesson: Maybe<Lesson>, userId: Maybe<Id>) =>
  getPointsInPlay(lesson, getUserBattleLessonActive(battle, userId));

/** A draw is won by nobody. */
export function isBattleWonForUser(battle: Maybe<Battle>, lesson: Maybe<Lesson>, userId: Maybe<Id>): boolean {
  // The scores are compared as they stand, whether or not both players have finished. Callers that
  // want a final result must check `isBattleConcluded` too.
  const opponentId = getOtherBattleUserId(battle, userId);
  if (!opponentId) return false;
  return getUserScoreInBattle(battle, lesson, userId) > getUserScoreInBattle(battle, lesson, opponentId);
}

/** Changed three whole days ago at most. One that the server has not dated is not. */
export const isBattleRecent = ({ lastUpdate }: Battle, now: number) =>
  lastUpdate !== undefined && dayjs(now).diff(lastUpdate, 'day') <= 3;

const hasCompleted = (player: Maybe<BattleUser>) => player?.lessonActive?.achieved === 100;
