import type { Tip } from '#/models/tips/tip';
import { TIPS_STATUS } from '#/models/tips/tipsEnums';
import { fireAndForget } from '#/services/request/fireAndForget';
import { toastFailure } from '#/services/toasts/toastOnFailure';
import type { Thunk } from '#/store/types';
import { deleteLocalTips } from '../media/deletion';
import { deleteTip } from './actions';

/**
 * With their files, and also those that the server holds. One that it cannot delete now stays in the list, unless its
 * publication was asked for: the synchronisation loop takes that back.
 */
export const deleteDrafts =
  (drafts: readonly Tip[]): Thunk =>
  (dispatch, getState) => {
    fireAndForget(dispatch(deleteLocalTips(drafts)));
    for (const { cid } of drafts) {
      const { tips, tipsToDelete } = getState().memberTips;
      const stored = tips[cid];
      if (stored?.status !== TIPS_STATUS.DRAFT || cid in tipsToDelete) continue;
      dispatch(deleteTip(stored)).subscribe({ error: toastFailure });
    }
  };
