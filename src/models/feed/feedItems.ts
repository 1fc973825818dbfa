import { EMPTY_LIST } from '#/models/helpers/collections';
import { createSelector } from '#/models/helpers/createSelector';
import { memo } from '#/models/helpers/memo';
import type { RootState } from '#/store/types';
import { getFeedTimelineActions } from './selectors';
import { ITimelineActionTypes, type TimelineAction } from './timelineAction';
import { getFeedVirtualTimelineAction } from './virtualActions';

/** A card of a feed. */
export type FeedItem = {
  readonly type: TimelineAction['actionType'];
  readonly data: TimelineAction;
  /** What its discussions hang on. A virtual action has none. */
  readonly timelineActionCommonId: string | undefined;
  readonly virtual: boolean;
};

/** `now` decides which of the learner's own tips are still recent: round it, or nothing is remembered. */
export const getTimelineFeedData = (state: RootState, feedId: string, now: number) =>
  getFeedDataArray(getFeedTimelineActionsWithVirtuals(state, feedId, now));

export const getNbrOfWidgetInGroupFeed = (state: RootState, feedId: string, now: number) =>
  getTimelineFeedData(state, feedId, now).length;

export const getFeedTimelineActionsWithVirtuals = createSelector(
  [getFeedVirtualTimelineAction, getFeedTimelineActions],
  (virtuals, stored = EMPTY_LIST): readonly TimelineAction[] =>
    virtuals.length > 0 ? [...virtuals, ...stored] : stored,
);

/** One card for each thing that is announced, and one for each run of the same automatic action. */
export const getFeedDataArray = memo((actions: readonly TimelineAction[] = EMPTY_LIST): readonly FeedItem[] => {
  const announced = new Set<string>();
  const items: FeedItem[] = [];
  for (const action of actions) {
    const { commonId, actionType } = action;
    if (commonId && announced.has(commonId)) continue;
    // Every ranking is news, even under the same id.
    if (commonId && actionType !== AUTO_RANKING) announced.add(commonId);
    if (isAutomatic(action) && items.at(-1)?.type === actionType) continue;
    items.push(toFeedItem(action));
  }
  return items;
});

const { AUTO_RANKING, AUTO_MEMORIZATION_SUGGESTION } = ITimelineActionTypes;

const isAutomatic = ({ actionType }: TimelineAction) =>
  actionType === AUTO_RANKING || actionType === AUTO_MEMORIZATION_SUGGESTION;

/** The same item for the same action, so that a new page leaves the cards above it alone. */
const toFeedItem = memo(
  (action: TimelineAction): FeedItem => ({
    type: action.actionType,
    data: action,
    timelineActionCommonId: action.commonId,
    virtual: Boolean(action.virtual),
  }),
);
