/*
 * Tells from the user's profile whether there are duplicate accounts and how their merge stands.
 * The merge selectors go through `getAccountMergeData`, so without a current organisation they
 * report no merge.
 */
import type { RootState } from '#/store/types';

export const getDuplicatesAccounts = (state: RootState) => state.userProfile.duplicates;
export const checkIfHasDuplicateAccounts = (state: RootState) => Boolean(getDuplicatesAccounts(state)?.length);
export const getFirstDuplicateAccountUserId = (state: RootState) => getDuplicatesAccounts(state)?.[0]?._id;

/** Where the merge of the user's accounts stands in the current organisation. */
export function getAccountMergeData({ userProfile, appContextNatif: { _ownerMemberId } }: RootState) {
  return _ownerMemberId ? userProfile.accountsMerge?.find((merge) => merge._ownerId === _ownerMemberId) : undefined;
}

export const getAccountMergeTokenId = (state: RootState) => getAccountMergeData(state)?._tokenId;

/**
 * Being pending is not enough: the merge must also be marked `needMerge`. No merge gives false.
 */
export function isInValidMergeProcess(state: RootState) {
  const merge = getAccountMergeData(state);
  return merge?.status === 'pending' && Boolean(merge.needMerge);
}

/**
 * A merge without a `seen` field counts as not seen.
 */
export function isAccountMergePendingAndNotSeen(state: RootState) {
  const merge = getAccountMergeData(state);
  return merge?.status === 'pending' && !merge.seen;
}
