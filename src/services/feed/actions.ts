/*
 * Fetches the timeline rules and the actions of the feeds, and records which action was seen last.
 * Each fetch of actions takes the id it starts from out of the store when it is dispatched: the
 * newest one overall for news, the last one of a single feed for older pages. A poll whose page
 * would leave a gap turns into a fetch feed by feed, and paging back repeats itself while it
 * brings nothing new to show. Both rely on pages reaching the store before the next step reads it.
 */
import { concatMap, concatWith, defer, EMPTY, finalize, type Observable, of } from 'rxjs';
import { getFeedDataArray } from '#/models/feed/feedItems';
import {
  getFeedFirstTimelineActionId,
  getFeedLastTimelineActionId,
  getFeedTimelineActions,
  getFirstTimelineActionId,
  isLoadingOldFeedActions,
} from '#/models/feed/selectors';
import { leavesGap } from '#/models/feed/timelineAction';
import { fsaRequest } from '#/services/request/fsaRequest';
import { MaxRefresh } from '#/services/request/throttles';
import { FETCH_TIMELINE_RULES, TimelineActionsActionTypes } from '#/store/ActionTypes';
import { reject } from '#/store/requestActions';
import type { RequestThunk, Thunk } from '#/store/types';
import * as requests from './requests';

const { FETCH_ACTIONS_GROUP_BY_FEEDS, FETCH_GLOBAL_FEED_ACTIONS, FETCH_OLD_FEED_ACTIONS, SET_LAST_ACTION_SEEN } =
  TimelineActionsActionTypes;

const PAGE_SIZE = 25;
const FIRST_PAGE_SIZE = 100;

export const fetchTimelineRules = (): RequestThunk => (dispatch, getState) =>
  fsaRequest(dispatch, getState, requests.fetchTimelineRulesUrl(), FETCH_TIMELINE_RULES);

/**
 * Kept at module level so that all calls of `refreshTimelineRules` share one gate.
 * `fetchTimelineRules` goes past it.
 */
const rulesGate = MaxRefresh(30);

export const refreshTimelineRules = (): RequestThunk => (dispatch) => rulesGate(() => dispatch(fetchTimelineRules()));

export const fetchGlobalNewTimelineActions = (): RequestThunk => (dispatch, getState) => {
  const firstId = getFirstTimelineActionId(getState());
  // With nothing stored there is no `firstId`, and up to 100 actions are asked for. Later polls
  // ask for at most 25 that are newer than `firstId`.
  const news = { firstId, limit: firstId ? PAGE_SIZE : FIRST_PAGE_SIZE };
  return fsaRequest(
    dispatch,
    getState,
    requests.fetchGlobalTimelineActionsUrl(news),
    FETCH_GLOBAL_FEED_ACTIONS,
    news,
  ).pipe(
    // A page with a gap behind it is not stored. Feed by feed, it is known where each gap lies.
    concatMap((page) => (leavesGap(page.body, news) ? dispatch(fetchTimelineActionsGroupByFeeds()) : of(page))),
  );
};

export const fetchTimelineActionsGroupByFeeds =
  ({ limit = PAGE_SIZE }: { limit?: number } = {}): RequestThunk =>
  (dispatch, getState) => {
    // One `firstId` serves all the feeds: it is the newest of the whole store, not one for each
    // feed.
    const news = { firstId: getFirstTimelineActionId(getState()), limit };
    const request = requests.fetchTimelineActionsGroupByFeedsUrl(news);
    return fsaRequest(dispatch, getState, request, FETCH_ACTIONS_GROUP_BY_FEEDS, news);
  };

export const fetchFeedOldTimelineActions =
  ({ feedId }: { feedId: string }): RequestThunk =>
  (dispatch, getState) => {
    const lastId = getFeedLastTimelineActionId(getState(), feedId);
    const request = requests.fetchFeedTimelineActionsUrl(feedId, { lastId, limit: PAGE_SIZE });
    return fsaRequest(dispatch, getState, request, FETCH_OLD_FEED_ACTIONS, { feedId }).pipe(
      // A page that is given up must not keep its feed loading for ever.
      finalize(() => {
        // `finalize` runs after success and failure too, so the loading flag is checked first.
        // Only a page that was dropped midway is rejected here.
        if (isLoadingOldFeedActions(getState(), feedId))
          dispatch({ type: reject(FETCH_OLD_FEED_ACTIONS), payload: GIVEN_UP, originalData: { feedId } });
      }),
    );
  };

const GIVEN_UP = { message: 'Nobody waits for the page any more', isNetworkError: true } as const;

/** Goes on past pages that only repeat what the feed shows: they leave the list as long as it was, at its end. */
export const fetchOlderFeedItems =
  ({ feedId }: { feedId: string }): Thunk<Observable<unknown>> =>
  (dispatch, getState) =>
    defer(() => {
      const read = () => getFeedTimelineActions(getState(), feedId);
      const before = read();
      // The feed got longer but shows as many items as before. With 2 repeats stored and 25 more
      // fetched, the length goes from 2 to 27 while the items stay the same. An empty page leaves
      // the length alone, so paging ends there.
      const broughtOnlyRepeats = () =>
        read()?.length !== before?.length && getFeedDataArray(read()).length === getFeedDataArray(before).length;

      // The inner `defer` puts the comparison off until the page has been fetched. The next round
      // then takes its own `before`.
      return dispatch(fetchFeedOldTimelineActions({ feedId })).pipe(
        concatWith(defer(() => (read() && broughtOnlyRepeats() ? dispatch(fetchOlderFeedItems({ feedId })) : EMPTY))),
      );
    });

export const markMostRecentActionSeen =
  ({ feedId }: { feedId: string }): Thunk =>
  (dispatch, getState) => {
    dispatch({ type: SET_LAST_ACTION_SEEN, actionId: getFeedFirstTimelineActionId(getState(), feedId), feedId });
  };
