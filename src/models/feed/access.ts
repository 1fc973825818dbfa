import { getFeedConfig, getMainFeedEnabled } from '#/models/design/selectors';
import { hasFeedCommunities } from '#/models/user/communities';
import { selectUserGroups } from '#/models/user/groupSelectors';
import type { RootState } from '#/store/types';

/** The main feed is on, and either open to everybody or to one of the learner's groups. */
export function isMasterFeedEnabled(state: RootState) {
  const groupIds = getFeedConfig(state)?._restrictedAccessUserGroupIds;
  return getMainFeedEnabled(state) && (!groupIds?.length || groupIds.some((id) => id in selectUserGroups(state)));
}

export const hasAnyFeedEnabled = (state: RootState) => isMasterFeedEnabled(state) || hasFeedCommunities(state);
