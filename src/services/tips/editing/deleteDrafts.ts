import type { Tip } from '#/models/tips/tip';
import { TIPS_STATUS } from '#/models/tips/tipsEnums';
import { defaultErrorToast } from '#/services/toasts/toast';
import type { Thunk } from '#/store/types';
import { deleteTip } from './actions';
import { deleteMultipleLocalTips } from './localActions';

/** Also those that the server holds. One that it cannot delete now stays in the list. */
export const deleteDrafts =
  (drafts: readonly Tip[]): Thunk =>
  (dispatch, getState) => {
    dispatch(deleteMultipleLocalTips(drafts.map(({ cid }) => cid)));
    for (const { cid } of drafts) {
      const stored = getState().memberTips.tips[cid];
      if (stored?.status !== TIPS_STATUS.DRAFT) continue;
      dispatch(deleteTip(stored)).subscribe({ error: () => defaultErrorToast() });
    }
  };
