/*
 * Makes timeline actions on the device for completed tips that their feed doesn't announce yet.
 * The selector takes the feed's tips, drops those that are announced, withdrawn or too old, and
 * turns the rest into actions marked as virtual. `now` is one of its inputs, so the result depends
 * on the value that the caller passes.
 */
import { EMPTY_LIST } from '#/models/helpers/collections';
import { createSelector } from '#/models/helpers/createSelector';
import { toTime } from '#/models/helpers/dates';
import { getCompletedTipsCreatedSortByDate } from '#/models/tips/editing/editList';
import { filterTipsByFeedId } from '#/models/tips/lists/tipFilters';
import type { Tip } from '#/models/tips/tip';
import { TIPS_VALIDATION_STATUS } from '#/models/tips/tipsEnums';
import type { RootState } from '#/store/types';
import { getRemovedActionsCommonIdSet, getTipsTimelineActions } from './selectors';
import { getTipActionType, type TimelineAction } from './timelineAction';

/** A tip that the learner has just published stands in its feed until the server announces it. */
export const getFeedVirtualTimelineAction = createSelector(
  [
    (state: RootState, feedId: string) => filterTipsByFeedId(getCompletedTipsCreatedSortByDate(state), feedId),
    getTipsTimelineActions,
    getRemovedActionsCommonIdSet,
    (_state: RootState, _feedId: string, now: number) => now,
  ],
  (tips, tipActions, removed, now): readonly TimelineAction[] => {
    // Announcements are matched by `cid`, but withdrawals by the tip's `_id`.
    const announced = new Set(tipActions.map(({ data }) => data?.tips?.cid));
    const waiting = tips?.filter((tip) => !announced.has(tip.cid) && !removed.has(tip._id ?? '') && isRecent(tip, now));
    return waiting?.length ? waiting.map((tip) => toVirtualAction(tip, now)) : EMPTY_LIST;
  },
);

const HOUR_MS = 60 * 60 * 1000;

/**
 * A tip that waits for validation has 24 hours, another has one. At exactly one hour, 3,600,000 <
 * 3,600,000 is false, so the tip goes.
 */
function isRecent({ validationStatus, updatedAt, createdAt }: Tip, now: number) {
  if (validationStatus === TIPS_VALIDATION_STATUS.REFUSED) return false;
  const hours = validationStatus === TIPS_VALIDATION_STATUS.PENDING ? 24 : 1;
  return now - toTime(updatedAt ?? createdAt) < hours * HOUR_MS;
}

/**
 * The id comes from the tip's `cid` and stays the same from one call to the next, while
 * `createdAt` follows `now`.
 */
const toVirtualAction = (tip: Tip, now: number): TimelineAction => ({
  _id: `virtual-${tip.cid}`,
  actionType: getTipActionType(tip),
  data: { tips: tip },
  virtual: true,
  public: !tip._accessingUserGroupIds?.length,
  _userGroupIds: tip._accessingUserGroupIds,
  createdAt: new Date(now).toISOString(),
});
