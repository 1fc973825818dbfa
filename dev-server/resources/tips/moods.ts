/*
 * Keeps the mood each user holds on a tip and serves it as reactions and counts. The tip's moods
 * live in one map from user id to mood, so a user holds at most one per tip. The reaction and
 * rating routes reach that map through a helper that first checks the caller may see the tip.
 */
import { EMPTY_MOODS_METRICS, MOODS, type Mood } from '#/models/tips/moods/moods';
import type { Id } from '#/models/types';
import { HttpError } from '../../kit/HttpError';
import type { Platform } from '../../kit/platform';
import { tipMoods } from '../../seed/tips';
import { findPublicUser } from '../../seed/users';
import { countMetrics, getVisibleTip } from './views';

export function mountTipMoods({ api, db }: Platform) {
  function getMoodsOnTip(userId: Id, tipId: Id) {
    const { _id } = getVisibleTip(db, userId, '_id', tipId);
    const moods = tipMoods(db).get(_id) ?? new Map<Id, Mood>();
    // Storing the map at once lets callers write straight into it; a fresh map left outside the
    // table would lose the rating.
    tipMoods(db).set(_id, moods);
    return moods;
  }

  api.get('/v1/{scope}/tips/metrics', ({ user }) =>
    Object.fromEntries(
      [...tipMoods(db)].flatMap(([tipId, moods]) => {
        const mood = moods.get(user._id);
        // The key is the mood itself, so a caller who holds 'like' gets the empty metrics with
        // like set to 1, whatever others chose.
        return mood ? [[tipId, { ...EMPTY_MOODS_METRICS, [mood]: 1 }]] : [];
      }),
    ),
  );

  api.get('/v1/{scope}/tips/metrics/:cid', ({ user, param }) =>
    countMetrics(db, getVisibleTip(db, user._id, 'cid', param('cid'))._id),
  );

  api.get('/v1/{scope}/tips/:id/reactions', ({ user, param }) =>
    [...getMoodsOnTip(user._id, param('id'))].map(([_userId, type]) => ({
      type,
      _userId,
      user: findPublicUser(db, _userId),
    })),
  );

  api.post<{ moodType: Mood }>('/v1/{scope}/tips/:id/rate', ({ user, param, body }) => {
    if (!Object.values(MOODS).includes(body.moodType)) throw new HttpError(400, { message: 'Unknown mood' });
    // Setting by user id replaces an earlier mood instead of adding a second one.
    getMoodsOnTip(user._id, param('id')).set(user._id, body.moodType);
  });

  // A user holds one mood, so this clears it whichever is named.
  api.delete('/v1/{scope}/tips/:id/rate', ({ user, param }) => {
    getMoodsOnTip(user._id, param('id')).delete(user._id);
  });
}
