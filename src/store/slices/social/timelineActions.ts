/*
 * Keeps the timeline as one list per feed, newest first, together with the paging flags and the
 * last action seen. Grouped pages, new global actions and older pages all end in `addActions`,
 * which merges them by id, applies withdrawals and returns the same state object when nothing has
 * changed. Grouped pages first pass through `withoutGaps`, and older pages are first cut to what
 * lies behind the end of the feed. After a restart `restore` shortens the saved lists and clears
 * the flags that no longer hold.
 */
import {
  type ActionsByFeed,
  groupByFeed,
  isIdMoreRecentThanTheOther,
  isWithdrawal,
  leavesGap,
  MAIN_FEED_ID,
  type NewsRequest,
  type TimelineAction,
} from '#/models/feed/timelineAction';
import { compact, indexBy, type Keyed, omitKeys } from '#/models/helpers/collections';
import { isDeepEqual } from '#/models/helpers/mergeDeep';
import type { Id } from '#/models/types';
import { CHANGE_OWNER_MEMBER_ID, LOGOUT, TimelineActionsActionTypes } from '#/store/ActionTypes';
import type { LogoutAction } from '#/store/logoutAction';
import { REHYDRATE, type RehydrateAction } from '#/store/rehydrate';
import { type RequestActions, reject, resolve, type SuccessAction } from '#/store/requestActions';

const { FETCH_ACTIONS_GROUP_BY_FEEDS, FETCH_GLOBAL_FEED_ACTIONS, FETCH_OLD_FEED_ACTIONS, SET_LAST_ACTION_SEEN } =
  TimelineActionsActionTypes;

export type TimelineActionsState = {
  /**
   * `unite` sorts each list newest first. Paging takes the last entry as the oldest, and `restore`
   * keeps the front of the list, so both depend on this order.
   */
  readonly actionsByFeed: ActionsByFeed;
  readonly lastActionSeenByFeed: Keyed<Id | undefined>;
  /** False once a page of older actions has come back empty. */
  readonly canFetchOldActionsByFeed: Keyed<boolean>;
  /**
   * True from the request until it succeeds or fails.
   */
  readonly oldActionsLoadingByFeed: Keyed<boolean>;
  /** What the withdrawn actions announced, each once. */
  readonly removedActionsCommonIds: readonly string[];
};

/** Earlier versions of the app stored all feeds in one list. */
type StoredState = TimelineActionsState & { readonly actions: readonly TimelineAction[] };

type Action =
  | RequestActions<typeof FETCH_OLD_FEED_ACTIONS, readonly TimelineAction[], { feedId: string }>
  | SuccessAction<typeof FETCH_ACTIONS_GROUP_BY_FEEDS, ActionsByFeed, NewsRequest>
  | SuccessAction<typeof FETCH_GLOBAL_FEED_ACTIONS, readonly TimelineAction[], NewsRequest>
  | { type: typeof SET_LAST_ACTION_SEEN; feedId: string; actionId: Id | undefined }
  | RehydrateAction<'timelineActions', StoredState>
  | { type: typeof CHANGE_OWNER_MEMBER_ID }
  | LogoutAction;

const initialState: TimelineActionsState = {
  actionsByFeed: {},
  lastActionSeenByFeed: {},
  canFetchOldActionsByFeed: {},
  oldActionsLoadingByFeed: {},
  removedActionsCommonIds: [],
};

/**
 * These limits apply only when a saved state is restored. While the app runs, the lists grow
 * without a cut.
 */
const RESTORED_ACTIONS = { ofMainFeed: 120, ofCommunity: 30, ofSingleList: 200 };

export function timelineActionsReducer(state = initialState, action: Action): TimelineActionsState {
  switch (action.type) {
    case resolve(FETCH_ACTIONS_GROUP_BY_FEEDS):
      // Gaps have to go before the merge, because afterwards stored actions and those of the page
      // can no longer be told apart.
      return addActions(withoutGaps(state, action.payload, action.originalData), action.payload);
    case resolve(FETCH_GLOBAL_FEED_ACTIONS):
      // A page that leaves a gap is ignored as a whole here, whereas the grouped fetch drops the
      // stored part behind the gap.
      return leavesGap(action.payload, action.originalData) ? state : addActions(state, groupByFeed(action.payload));

    case FETCH_OLD_FEED_ACTIONS:
      return withLoading(state, action.originalData.feedId, true);
    case resolve(FETCH_OLD_FEED_ACTIONS):
      return addOlderActions(state, action.originalData.feedId, action.payload);
    case reject(FETCH_OLD_FEED_ACTIONS):
      // A failure leaves `canFetchOldActionsByFeed` alone, so it does not mark the feed as
      // exhausted.
      return withLoading(state, action.originalData.feedId, false);

    case SET_LAST_ACTION_SEEN:
      // Seeing the same action again keeps the state object, so nothing that compares by reference
      // is updated.
      if (state.lastActionSeenByFeed[action.feedId] === action.actionId) return state;
      return { ...state, lastActionSeenByFeed: { ...state.lastActionSeenByFeed, [action.feedId]: action.actionId } };

    case REHYDRATE:
      return action.payload.timelineActions ? restore(action.payload.timelineActions) : state;
    case CHANGE_OWNER_MEMBER_ID:
    case LOGOUT:
      return initialState;
    default:
      return state;
  }
}

/** Paging only goes on from the end of a feed. So what lies behind a gap is dropped, and paged in again. */
function withoutGaps(state: TimelineActionsState, page: ActionsByFeed, asked: NewsRequest): TimelineActionsState {
  const gapped = Object.keys(page).filter((feedId) => leavesGap(page[feedId], asked));
  if (gapped.length === 0) return state;

  const { actionsByFeed, canFetchOldActionsByFeed } = state;
  // Keeps only stored actions newer than the oldest one of the page. With `e`, `c` stored and a
  // page `h`, `g` that leaves a gap, both stored actions go, and paging continues from `g`. The
  // feed's `canFetchOldActionsByFeed` entry goes too, since the end has moved up.
  const newest = gapped.map((feedId) => {
    const oldestId = page[feedId]?.at(-1)?._id;
    return [feedId, actionsByFeed[feedId]?.filter(({ _id }) => isIdMoreRecentThanTheOther(_id, oldestId)) ?? []];
  });
  return {
    ...state,
    actionsByFeed: { ...actionsByFeed, ...Object.fromEntries(newest) },
    canFetchOldActionsByFeed: omitKeys(canFetchOldActionsByFeed, gapped),
  };
}

/** A withdrawal is not stored. It takes its action out of whichever feed holds it, this very page included. */
function addActions(state: TimelineActionsState, page: ActionsByFeed): TimelineActionsState {
  // Withdrawals are collected from all feeds of the page before any feed is handled, since one can
  // arrive in another feed than the action it names.
  const withdrawals = Object.values(page).flat().filter(isWithdrawal);
  const withdrawnIds = new Set(withdrawals.map(({ data }) => data?.deletedActionId));
  const isWithdrawn = ({ _id }: TimelineAction) => withdrawnIds.has(_id);

  let { actionsByFeed } = state;
  const removed = new Set(state.removedActionsCommonIds);
  // Goes through stored feeds as well as those of the page: the former may lose an action to a
  // withdrawal, the latter may be new.
  for (const feedId of Object.keys({ ...actionsByFeed, ...page })) {
    const stored = actionsByFeed[feedId] ?? [];
    const all = unite(stored, page[feedId]?.filter((action) => !isWithdrawal(action)) ?? []);
    const kept = all.filter((action) => !isWithdrawn(action));
    // Replaces the list only when its contents differ. An empty page for an unknown feed therefore
    // adds no key.
    if (!isDeepEqual(kept, stored)) actionsByFeed = { ...actionsByFeed, [feedId]: kept };
    // Reads from `all`, not from `kept`, so an action that arrives together with its withdrawal is
    // recorded too, though it never reaches the state.
    for (const commonId of compact(all.filter(isWithdrawn).map((action) => action.commonId))) removed.add(commonId);
  }

  // `removed` starts from the stored ids and only grows, so an equal size means that no id was
  // added.
  if (actionsByFeed === state.actionsByFeed && removed.size === state.removedActionsCommonIds.length) return state;
  return { ...state, actionsByFeed, removedActionsCommonIds: [...removed] };
}

/**
 * Indexing by `_id` leaves one entry per action: `e`, `c` with `f`, `e` gives `f`, `e`, `c`. The
 * comparison never returns 0, which is fine only because no two ids are equal by then.
 */
const unite = (stored: readonly TimelineAction[], incoming: readonly TimelineAction[]) =>
  Object.values(indexBy([...stored, ...incoming], '_id')).sort((a, b) =>
    isIdMoreRecentThanTheOther(a._id, b._id) ? -1 : 1,
  );

/**
 * Drops what is not older than the end of the feed, so an overlapping page cannot bring back newer
 * actions, such as one withdrawn earlier. A feed with nothing stored takes the whole page. Whether
 * more can be fetched depends on the page as received: one that overlaps completely still counts
 * as not empty.
 */
function addOlderActions(state: TimelineActionsState, feedId: string, page: readonly TimelineAction[]) {
  const oldestId = state.actionsByFeed[feedId]?.at(-1)?._id;
  const older = oldestId ? page.filter(({ _id }) => isIdMoreRecentThanTheOther(oldestId, _id)) : page;
  return {
    ...withLoading(addActions(state, { [feedId]: older }), feedId, false),
    canFetchOldActionsByFeed: { ...state.canFetchOldActionsByFeed, [feedId]: page.length > 0 },
  };
}

const withLoading = (state: TimelineActionsState, feedId: string, isLoading: boolean): TimelineActionsState => ({
  ...state,
  oldActionsLoadingByFeed: { ...state.oldActionsLoadingByFeed, [feedId]: isLoading },
});

/**
 * A filled `actions` list takes precedence, and then everything else that was saved is left out.
 * Otherwise the saved fields are kept, except for two: a request does not survive a restart, and a
 * feed that was exhausted may have just lost its older end.
 */
function restore({ actions, actionsByFeed, ...stored }: Partial<StoredState>): TimelineActionsState {
  if (actions?.length) {
    return { ...initialState, actionsByFeed: groupByFeed(actions.slice(0, RESTORED_ACTIONS.ofSingleList)) };
  }
  const newest = Object.entries(actionsByFeed ?? {}).map(([feedId, list]) => [
    feedId,
    list.slice(0, feedId === MAIN_FEED_ID ? RESTORED_ACTIONS.ofMainFeed : RESTORED_ACTIONS.ofCommunity),
  ]);
  return {
    ...initialState,
    ...stored,
    actionsByFeed: Object.fromEntries(newest),
    canFetchOldActionsByFeed: {},
    oldActionsLoadingByFeed: {},
  };
}
