import { EMPTY_MAP, indexBy } from '#/models/helpers/collections';
import { createSelector } from '#/models/helpers/createSelector';
import type { Id, LoadingStatus } from '#/models/types';
import type { RootState } from '#/store/types';
import { getCurrentEditedTip } from './editing/editList';
import type { TipsByCid } from './tip';
import { isVideoTip } from './tipContent';
import { TIPS_VALIDATION_STATUS } from './tipsEnums';

export const getTips = (state: RootState): TipsByCid => state.tips.tips ?? EMPTY_MAP;

export const hasTips = createSelector([getTips], (tips) => Object.keys(tips).length > 0);

export const isLoadingTips = (state: RootState) => state.tips.tipsLoading;

export const hasFetchTips = (state: RootState) => state.tips.hasFetchTips;

/** Of the request that fills the lists, as long as they have nothing. */
export function getMissingTipsStatus(state: RootState): LoadingStatus {
  if (hasTips(state)) return null;
  if (isLoadingTips(state) || !hasFetchTips(state)) return 'loading';
  return state.tips.hasFailed ? 'loading-error' : null;
}

export const getTip = (state: RootState, cid: string | undefined) => (cid ? getTips(state)[cid] : undefined);

export const getTipById = (state: RootState, id: Id | undefined) => (id ? getTipsById(state)[id] : undefined);

/** Nothing for a video tip whose single video the server has not made yet. */
export function getGeneratedTip(state: RootState, cid: string | undefined) {
  const tip = getTip(state, cid);
  return isVideoTip(tip) && tip?.videoGenerationStatus !== 'generated' ? undefined : tip;
}

/** Also finds a validated tip of the member's own that the learner's list does not hold yet. */
export function getTipOrEditedTip(state: RootState, cid: string | undefined) {
  const edited = getCurrentEditedTip(state, cid);
  return getTip(state, cid) ?? (edited?.validationStatus === TIPS_VALIDATION_STATUS.VALIDATED ? edited : undefined);
}

const getTipsById = createSelector([getTips], (tips) => indexBy(tips, '_id'));
