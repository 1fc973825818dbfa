/*
 * Runs battles between two users over one lesson. The challenger posts the battle, then each
 * player puts their own attempt, which is paid, stored in their entry and, once finished,
 * announced to the other. Both writing routes end in save, which trims the fields and stamps the
 * time. Battles are found through battlesOf, so a user reaches only those they play in.
 */
import type { Battle } from '#/models/battles/battle';
import { getBattleUser } from '#/models/battles/battleRules';
import type { LessonActive } from '#/models/progress/lessonActive';
import type { Id } from '#/models/types';
import { HttpError, orNotFound } from '../../kit/HttpError';
import { keepFields } from '../../kit/keepFields';
import type { Platform } from '../../kit/platform';
import { now } from '../../kit/time';
import { battles } from '../../seed/battles';
import { sendNotification } from '../../seed/notifications';
import { users } from '../../seed/users';
import { openLesson } from '../catalogue/lessonAccess';
import { ATTEMPT_FIELDS } from './attemptFields';
import { payProgress } from './userPoints';

const BATTLE_FIELDS = {
  clientId: true,
  _lessonId: true,
  users: { _userId: true, userName: true, points: true, lessonActive: ATTEMPT_FIELDS },
} as const;

export function mountBattles({ api, db }: Platform) {
  const battlesOf = (userId: Id) => [...battles(db).values()].filter((battle) => getBattleUser(battle, userId));

  // A battle of other players gives the same 404 as one that does not exist.
  const openBattle = (userId: Id, id: string) => orNotFound(battlesOf(userId).find(({ clientId }) => clientId === id));

  const save = (battle: Battle) => {
    const saved = { ...keepFields(battle, BATTLE_FIELDS), lastUpdate: now() };
    battles(db).set(saved.clientId, saved);
    return saved;
  };

  const notify = (recipientId: Id, { clientId }: Battle, body: string) =>
    sendNotification(db, recipientId, { title: 'Battle', body, data: { battleId: clientId } });

  api.get('/v1/{scope}/battles', ({ user }) => ({ results: battlesOf(user._id) }));

  api.get('/v1/{scope}/battles/:clientId', ({ user, param }) => openBattle(user._id, param('clientId')));

  api.post<Battle>('/v1/{scope}/battles', ({ user, body }) => {
    // A repeated post returns the stored battle without overwriting progress or notifying again.
    // If the id belongs to a battle of others, openBattle answers 404.
    if (battles(db).has(body.clientId)) return openBattle(user._id, body.clientId);

    const [challenger, opponent, ...others] = body.users ?? [];
    // The caller must be the first of exactly two users.
    if (!body.clientId || challenger?._userId !== user._id || !opponent || others.length > 0) {
      throw new HttpError(400, { message: 'A battle needs a client id, you and one opponent' });
    }
    // The opponent and the lesson are checked before the notification, so a refused battle sends
    // none.
    orNotFound(users(db).get(opponent._userId));
    openLesson(db, user._id, body._lessonId);
    notify(opponent._userId, body, `${user.userName} challenges you to a battle.`);
    return save(body);
  });

  api.put<LessonActive>('/v1/{scope}/battles/:clientId', ({ user, param, body }) => {
    const battle = openBattle(user._id, param('clientId'));
    const own = getBattleUser(battle, user._id);
    const opponent = battle.users.find((player) => player !== own);
    // Fires on the step to 100 only: going from 80 to 100 notifies, sending 100 again does not.
    if (opponent && body.achieved === 100 && own?.lessonActive?.achieved !== 100) {
      notify(opponent._userId, battle, `${user.userName} has finished your battle.`);
    }
    // Pays the difference between the player's stored attempt and the new one, so a repeated copy
    // adds nothing.
    payProgress(db, user._id, openLesson(db, user._id, battle._lessonId), own?.lessonActive, body);
    return save({
      ...battle,
      users: battle.users.map((player) => (player === own ? { ...player, lessonActive: body } : player)),
    });
  });
}
