import { getFeedConfig, getMainFeedEnabled } from '#/models/design/selectors';
import { hasFeedCommunities } from '#/models/user/communities';
import { isOpenToUser } from '#/models/user/groupSelectors';
import type { RootState } from '#/store/types';

/** The main feed is on, and either open to everybody or to one of the learner's groups. */
export const isMasterFeedEnabled = (state: RootState) =>
  getMainFeedEnabled(state) && isOpenToUser(state, getFeedConfig(state)?._restrictedAccessUserGroupIds);

export const hasAnyFeedEnabled = (state: RootState) => isMasterFeedEnabled(state) || hasFeedCommunities(state);
