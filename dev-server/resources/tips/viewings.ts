/*
 * Lists a user's own tip viewings and stores new or updated ones under the client id the caller
 * chose. Posting again under the same id replaces the viewing, so it does not raise the view count
 * of the tip.
 */
import type { TipsActive } from '#/models/tips/viewings/tipsActive';
import { HttpError } from '../../kit/HttpError';
import { keepFields } from '../../kit/keepFields';
import type { Platform } from '../../kit/platform';
import { tipViewings } from '../../seed/tips';
import { getVisibleTip } from './views';

const VIEWING_FIELDS = {
  version: true,
  creationCreationDate: true,
  creationStartDate: true,
  answers: { _questionId: true, startTimeStamp: true, results: { type: true, value: true }, endTimeStamp: true },
  stats: true,
  completion: true,
} as const;

export function mountTipViewings({ api, db }: Platform) {
  api.get('/v1/{scope}/active-tips', ({ user }) =>
    [...tipViewings(db).values()].filter(({ _userId }) => _userId === user._id),
  );

  api.post<TipsActive>('/v1/{scope}/active-tips/:clientId', ({ user, param, body }) => {
    const clientId = param('clientId');
    const known = tipViewings(db).get(clientId);
    // An id already held by another user is refused before anything is written.
    if (known && known._userId !== user._id) throw new HttpError(403, { message: 'Not your viewing' });

    // The server's own values follow the spread and so win over the body. The tip lookup also runs
    // before the store, so an unseen tip leaves no viewing.
    const viewing = {
      ...keepFields(body, VIEWING_FIELDS),
      clientId,
      _userId: user._id,
      _tipsId: getVisibleTip(db, user._id, '_id', body._tipsId)._id,
    };
    tipViewings(db).set(clientId, viewing);
    return viewing;
  });
}
