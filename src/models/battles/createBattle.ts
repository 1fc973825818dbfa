/*
 * Builds a battle between two players on one lesson, without storing or sending it. One client id
 * is created first and shared by the battle and both players' progress, which is how a progress
 * record finds its battle again.
 */
import { createClientId } from '#/models/ids';
import type { Lesson } from '#/models/lessons/lesson';
import { createActiveLesson } from '#/models/progress/builders';
import type { Id, Maybe } from '#/models/types';
import type { Battle, BattleUser } from './battle';

export type Player = { readonly _id: Id; readonly points?: number } & {
  readonly [Name in 'alias' | 'userName' | 'email' | 'login']?: Maybe<string>;
};

/** Each player gets a draw of their own. */
export function createBattle(lesson: Lesson, learner: Player, opponent: Player): Battle {
  const clientId = createClientId();
  // `||` skips empty names as well as missing ones. The cut at "@" applies to whichever name is
  // chosen, not just to an email.
  const toBattleUser = (user: Player, chosenName: Maybe<string>): BattleUser => ({
    _userId: user._id,
    userName: (chosenName || user.email || user.login || 'anonyme').split('@')[0],
    points: user.points,
    lessonActive: { ...createActiveLesson({ user, lesson }), type: 'battle', battleId: clientId },
  });
  return {
    clientId,
    _lessonId: lesson._id,
    users: [toBattleUser(learner, learner.alias), toBattleUser(opponent, opponent.userName)],
  };
}
