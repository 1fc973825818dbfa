/*
 * Seeds battles over one lesson, covering the states a battle can be in for the demo learner. Each
 * side's round is played by the same function as ordinary attempts, with luck deciding the
 * mistakes. A side without luck keeps its draw of questions but has no answers.
 */
import type { Battle, BattleUser } from '#/models/battles/battle';
import { type Database, table } from '../kit/database';
import { orNotFound } from '../kit/HttpError';
import { seedId } from '../kit/ids';
import { daysAgo } from '../kit/time';
import { play } from './activeLessons';
import { lessonIdOf } from './content/builders';
import { lessons } from './lessons';
import { type Person, userIdOf, users } from './users';

/** A player, and how their round went (see `play`); nothing for one who has yet to play. */
type Side = readonly [Person, luck?: number];

/** By client id. The demo learner has been challenged, waits for an opponent, and has won, lost and drawn. */
export const battles = table((db) => {
  // The last number is the battle's age in days. In 'won', luck 0 misses nothing while luck 4
  // misses every other question.
  const seeded = [
    seedBattle(db, 'challenged', ['ines', 2], ['camille'], 0.6),
    seedBattle(db, 'waiting', ['camille', 1], ['hugo'], 1),
    seedBattle(db, 'won', ['camille', 0], ['tomas', 4], 3),
    seedBattle(db, 'lost', ['priya', 0], ['camille', 4], 6),
    seedBattle(db, 'drawn', ['camille', 0], ['kenji', 0], 9),
  ];
  return new Map(seeded.map((battle) => [battle.clientId, battle]));
});

function seedBattle(db: Database, key: string, challenger: Side, opponent: Side, age: number): Battle {
  const lesson = orNotFound(lessons(db).get(lessonIdOf('duel')));
  const clientId = seedId(`battle:client:${key}`);

  const toPlayer = ([person, luck]: Side): BattleUser => {
    const { _id: _userId, userName, points } = orNotFound(users(db).get(userIdOf(person)));
    // Played even for a side yet to start, since its client id and drawn questions come from here.
    // The battle's key keeps one person's rounds apart.
    const played = play(lesson, _userId, luck ?? 0, `battle:${key}`);
    const { drawQuestions, _lessonId } = played;
    const untouched = {
      clientId: played.clientId,
      _userId,
      _lessonId,
      drawQuestions,
      answers: [],
      entryQuizzAnswers: [],
    };
    // The test is for undefined because luck 0 is a flawless round, not an unplayed one. The
    // battleId points back to the battle's client id.
    const lessonActive = { ...(luck === undefined ? untouched : played), type: 'battle' as const, battleId: clientId };
    return { _userId, userName, points, lessonActive };
  };

  const players = [challenger, opponent].map(toPlayer);
  return {
    clientId,
    _lessonId: lesson._id,
    users: players,
    lastUpdate: daysAgo(age),
  };
}
