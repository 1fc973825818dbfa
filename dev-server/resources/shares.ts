import { ITimelineActionTypes } from '#/models/feed/timelineAction';
import { orNotFound } from '../kit/HttpError';
import { newId } from '../kit/ids';
import type { Platform } from '../kit/platform';
import { announce, type StoredAction } from '../seed/feed';
import { lessons } from '../seed/lessons';
import { sendNotification } from '../seed/notifications';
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
      sendNotification(db, share._userId, describe(share, action));
    }
    return share;
  }

  function describe({ _senderId }: StoredShare, { lessonId, tipCid }: Pick<StoredAction, 'lessonId' | 'tipCid'>) {
    const sender = users(db).get(_senderId)?.userName;
    return lessonId
      ? {
          title: 'New capsule',
          body: `${sender} has shared a capsule with you: ${lessons(db).get(lessonId)?.title}`,
          destination: { type: 'lesson', destinationId: lessonId },
        }
      : {
          title: 'New tip',
          body: `${sender} has shared a tip with you.`,
          destination: { type: 'tips' },
          data: { tipsCid: tipCid, senderId: _senderId },
        };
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
