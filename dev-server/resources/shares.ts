import { ITimelineActionTypes } from '#/models/feed/timelineAction';
import { orNotFound } from '../kit/HttpError';
import { newId } from '../kit/ids';
import type { Platform } from '../kit/platform';
import { announce, type StoredAction } from '../seed/feed';
import { type StoredShare, shares } from '../seed/shares';
import { users } from '../seed/users';
import { openLesson } from './catalogue/lessonAccess';
import { getVisibleTip } from './tips/views';

export function mountShares({ api, db }: Platform) {
  function keep(share: StoredShare, action: Pick<StoredAction, 'actionType' | 'lessonId' | 'tipCid'>) {
    orNotFound(users(db).get(share._userId));
    const key = [share._senderId, share._lessonId ?? share._tipsId, share._userId].join();
    if (!shares(db).has(key)) {
      shares(db).set(key, share);
      announce(db, { ...action, commonId: newId(), sourceUserId: share._senderId, recipientId: share._userId });
    }
    return share;
  }

  api.post('/v1/user/lessons/:id/share/:userId', ({ user, param }) => {
    const { _id } = openLesson(db, user._id, param('id'));
    return keep(
      { _senderId: user._id, _userId: param('userId'), _lessonId: _id },
      { actionType: ITimelineActionTypes.ACTIVITY_SHARE_CAPSULE, lessonId: _id },
    );
  });

  api.post('/v1/user/tips/:id/share/:userId', ({ user, param }) => {
    const { _id, cid } = getVisibleTip(db, user._id, '_id', param('id'));
    return keep(
      { _senderId: user._id, _userId: param('userId'), _tipsId: _id },
      { actionType: ITimelineActionTypes.ACTIVITY_SHARE_TIPS, tipCid: cid },
    );
  });
}
