/*
 * Merges the server's tips with the local copies, leaves out those marked for deletion, and splits
 * the result into drafts, pending, refused and validated tips. The filters and sorts are plain
 * functions over any collection of tips; the selectors further down apply them to the merged list.
 * Completed tips are told apart by `validationStatus`.
 */
import { type Collection, isEmpty, omitKeys, toList } from '#/models/helpers/collections';
import { sortByNumber } from '#/models/helpers/comparators';
import { createSelector } from '#/models/helpers/createSelector';
import { toTime } from '#/models/helpers/dates';
import type { RootState } from '#/store/types';
import type { Tip, TipsByCid } from '../tip';
import { TIPS_STATUS, TIPS_VALIDATION_STATUS, type TipsValidationStatus } from '../tipsEnums';

type Tips = Collection<Tip>;

export const getLocalTips = (state: RootState) => state.memberTips.tempTips;

/**
 * Only the keys count for the merge below. Each is the cid of a tip to hide, and it hides the
 * local copy as well as the server's.
 */
export const getTipsToDelete = (state: RootState) => state.memberTips.tipsToDelete;

/** The member's own tips. A local copy stands in the place of the server's. */
export const getEditTipList = createSelector(
  [(state: RootState) => state.memberTips.tips, getLocalTips, getTipsToDelete],
  (confirmed, local, deleted): TipsByCid => omitKeys({ ...confirmed, ...local }, Object.keys(deleted)),
);

/**
 * Undefined without a cid, and also for a tip that is marked for deletion, since the merged list
 * no longer has it.
 */
export const getCurrentEditedTip = (state: RootState, cid: string | undefined) =>
  cid ? getEditTipList(state)[cid] : undefined;

export const isDraftTips = (tip?: Tip) => tip?.status === TIPS_STATUS.DRAFT;

export const isTipsInValidation = (tip?: Tip) => isCompletedAnd(tip, TIPS_VALIDATION_STATUS.PENDING);

/** A tip that was opened and never changed is no draft. */
export const getDraftTips = (tips: Tips) =>
  toList(tips).filter((tip) => isDraftTips(tip) && (tip.localUpdatedAt || tip.updatedAt));

export const getNeedValidationTips = (tips: Tips) => toList(tips).filter(isTipsInValidation);

export const getRefusedTips = (tips: Tips) =>
  toList(tips).filter((tip) => isCompletedAnd(tip, TIPS_VALIDATION_STATUS.REFUSED));

/**
 * Two forms count as validated: the plain status `validated`, whatever the validation status says,
 * and a completed tip whose validation status is validated.
 */
export const getValidatedTips = (tips: Tips) =>
  toList(tips).filter((tip) => tip.status === 'validated' || isCompletedAnd(tip, TIPS_VALIDATION_STATUS.VALIDATED));

/** Those that were changed on this device come first. */
export const getDraftTipsListSortedByUpdateAt = (tips: Tips) =>
  sortByNumber(
    sortByNumber(getDraftTips(tips), (tip) => toTime(tip.updatedAt)),
    (tip) => tip.localUpdatedAt,
  );

export const getNeedValidationTipsSortedByUpdateAt = (tips: Tips) => lastUpdatedFirst(getNeedValidationTips(tips));

export const getRefusedTipsSortedByUpdateAt = (tips: Tips) => lastUpdatedFirst(getRefusedTips(tips));

export const getValidatedTipsSortedByUpdateAt = (tips: Tips) => lastUpdatedFirst(getValidatedTips(tips));

/**
 * The sort function is handed over while the module loads, so it must be declared above this line.
 * The helpers at the end may stay below, because they are read only when a list is computed.
 */
export const getDraftTipsList = createSelector([getEditTipList], getDraftTipsListSortedByUpdateAt);

export const getNeedValidationTipsList = createSelector([getEditTipList], getNeedValidationTipsSortedByUpdateAt);

export const getRefusedTipsList = createSelector([getEditTipList], getRefusedTipsSortedByUpdateAt);

export const getValidatedTipsList = createSelector([getEditTipList], getValidatedTipsSortedByUpdateAt);

/** Nothing when the member has no tip at all. */
export const getCompletedTipsCreatedSortByDate = createSelector([getEditTipList], (tips) => {
  // A member who has tips but no completed one gets an empty list instead, so callers can tell the
  // two cases apart.
  if (isEmpty(tips)) return undefined;
  const completed = toList(tips).filter((tip) => tip.status === TIPS_STATUS.COMPLETED);
  return sortByNumber(completed, (tip) => toTime(tip.updatedAt));
});

const isCompletedAnd = (tip: Tip | undefined, validationStatus: TipsValidationStatus) =>
  tip?.status === TIPS_STATUS.COMPLETED && tip.validationStatus === validationStatus;

/**
 * A tip without `updatedAt` is dropped, not put last. A completed local copy that lacks the date
 * is therefore missing from the sorted lists, though the unsorted functions still return it.
 */
const lastUpdatedFirst = (tips: readonly Tip[]) =>
  sortByNumber(
    tips.filter((tip) => tip.updatedAt),
    (tip) => toTime(tip.updatedAt),
  );
