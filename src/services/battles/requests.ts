/*
 * Lists, reads, creates and updates battles under the `user` scope of the API. One shape check,
 * `isBattle`, serves the four requests, so loosening it for one of them loosens it for the others
 * too.
 */
import type { Battle } from '#/models/battles/battle';
import {
  either,
  isRecord,
  isText,
  listOf,
  optional,
  orLeftOut,
  recordWith,
  wholeListOf,
} from '#/models/helpers/shapes';
import type { LessonActive } from '#/models/progress/lessonActive';
import { isLessonActive } from '../active-lessons/requests';
import { apiRequest } from '../request/apiRequest';
import { path } from '../request/path';

/**
 * `clientId` and `users` are the keys without a wrapper here. A user may come without a name, or
 * without a progress record while the battle has not been played.
 */
const isBattle = recordWith({
  clientId: isText,
  lastUpdate: orLeftOut(isText),
  users: wholeListOf(
    recordWith({ _userId: isText, userName: orLeftOut(isText), lessonActive: optional(isLessonActive) }),
  ),
});

export const fetchBattles = () =>
  apiRequest<{ results: readonly Battle[] }>({
    scope: 'user',
    path: path`/battles`,
    accepts: recordWith({ results: listOf(isBattle) }),
  });

/** An answer without a battle is no failure: a poll may begin before the battle has been sent. */
export const fetchBattle = (clientId: string) =>
  apiRequest<Battle | undefined>({
    scope: 'user',
    path: path`/battles/${clientId}`,
    accepts: either(isBattle, (body) => !isRecord(body) || !body.clientId),
  });

/**
 * Destructuring takes `updateTimeStamp` out, so the body holds the rest of the battle without it.
 */
export const createBattle = ({ updateTimeStamp: _updateTimeStamp, ...battle }: Battle) =>
  apiRequest<Battle>({ method: 'POST', scope: 'user', path: path`/battles`, body: battle, accepts: isBattle });

/**
 * The body is the learner's progress record, not a battle, and its own `battleId` picks the
 * address. What comes back is the battle.
 */
export const updateBattle = (record: LessonActive) =>
  apiRequest<Battle>({
    method: 'PUT',
    scope: 'user',
    path: path`/battles/${record.battleId ?? ''}`,
    body: record,
    accepts: isBattle,
  });
