import { isCatalogModuleEnabled } from '#/models/app-context/memberOptions';
import { hasAnyFeedEnabled } from '#/models/feed/access';
import { checkIfHasDuplicateAccounts, getAccountMergeData } from '#/models/user/accountMerge';
import type { RootState } from '#/store/types';

export const canShowHomeHeaderTabs = (state: RootState) => hasAnyFeedEnabled(state) || isCatalogModuleEnabled(state);

/** The learner has been told of the merge, and has yet to follow the link in its e-mail. */
export function canShowMergeBanner(state: RootState) {
  const merge = getAccountMergeData(state);
  return checkIfHasDuplicateAccounts(state) && merge?.status === 'pending' && Boolean(merge.seen);
}
