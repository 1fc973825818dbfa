import { createClientId } from '#/models/ids';
import type { LessonShared, TipsShared } from '#/models/shares/share';
import type { Id } from '#/models/types';
import { countGoneAsSent } from '#/services/request/countGoneAsSent';
import { fsaRequest } from '#/services/request/fsaRequest';
import { SEND_SHARE_LESSON, SEND_SHARE_TIPS, SHARE_LESSON, SHARE_TIPS } from '#/store/ActionTypes';
import type { RequestThunk, Thunk } from '#/store/types';
import { sendLessonSharedUrl, sendTipsSharedUrl } from './requests';

export const createLessonToShare =
  (lessonId: Id, userId: Id): Thunk<LessonShared> =>
  (dispatch) => {
    const lessonShared = { clientId: createClientId(), _lessonId: lessonId, _userId: userId };
    dispatch({ type: SHARE_LESSON, lessonShared });
    return lessonShared;
  };

export const createTipsToShare =
  (tipsId: Id, userId: Id): Thunk<TipsShared> =>
  (dispatch) => {
    const tipsShared = { clientId: createClientId(), _tipsId: tipsId, _userId: userId };
    dispatch({ type: SHARE_TIPS, tipsShared });
    return tipsShared;
  };

export const sendLessonShared =
  (share: LessonShared): RequestThunk =>
  (dispatch, getState) =>
    fsaRequest(dispatch, getState, sendLessonSharedUrl(share._lessonId, share._userId), SEND_SHARE_LESSON, share).pipe(
      countGoneAsSent(dispatch, SEND_SHARE_LESSON, share),
    );

export const sendTipsShared =
  (share: TipsShared): RequestThunk =>
  (dispatch, getState) =>
    fsaRequest(dispatch, getState, sendTipsSharedUrl(share._tipsId, share._userId), SEND_SHARE_TIPS, share).pipe(
      countGoneAsSent(dispatch, SEND_SHARE_TIPS, share),
    );
