export const TimelineActionsActionTypes = {
  FETCH_GLOBAL_FEED_ACTIONS: '@timeline-actions/fetch-global-feed-actions',
  FETCH_OLD_FEED_ACTIONS: '@timeline-actions/fetch-old-feed-actions',
  FETCH_ACTIONS_GROUP_BY_FEEDS: '@timeline-actions/fetch-actions-group-by-feeds',
  SET_LAST_ACTION_SEEN: '@timeline-actions/set-last-action-seen',
} as const;
