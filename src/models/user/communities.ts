/*
 * Picks the groups that matter to the feed and to rankings out of the user's own, and reads the
 * settings and size of a single group. The list selectors turn the record of `selectUserGroups`
 * into a list, while the functions for one group fall back to zero or an empty list where a field
 * is missing.
 */
import { getDesign } from '#/models/design/selectors';
import { type Collection, EMPTY_LIST, EMPTY_MAP, toList } from '#/models/helpers/collections';
import { createSelector } from '#/models/helpers/createSelector';
import { memo } from '#/models/helpers/memo';
import { searchEqual } from '#/models/helpers/search';
import type { Id } from '#/models/types';
import type { RootState } from '#/store/types';
import { selectUserGroups } from './groupSelectors';
import type { UserGroup } from './userGroup';

/** The learner's communities of the feed. */
export const getFluxUserGroups = createSelector([selectUserGroups], (groups) =>
  Object.values(groups).filter((group) => group.fluxCommunity),
);

export const hasFeedCommunities = (state: RootState) => getFluxUserGroups(state).length > 0;

/**
 * Only the explicit value 'none' takes a group out; one without a `rankingMode` is kept.
 */
export const getUserGroupsWithRankingMode = createSelector([selectUserGroups], (groups) =>
  Object.values(groups).filter((group) => group.rankingMode !== 'none'),
);

/** The main feed has no group: without an id the result is a record without fields. */
export const getGroupById = (state: RootState, id: Id | undefined): Partial<UserGroup> | undefined =>
  id ? selectUserGroups(state)[id] : EMPTY_MAP;

export function canUserPostInCommunity(state: RootState, community: Partial<UserGroup> | undefined) {
  // Unless the design restricts tips, posting is allowed even when no community is given.
  if (!getDesign(state).tipsOnlyAllowedInCommunities) return true;
  const ownGroups = selectUserGroups(state);
  // `in` tests the keys of the record by id, so one authorised group among the learner's own is
  // enough. Under the restriction, a missing or empty list lets nobody post.
  return Boolean(community?.fluxCommunityConfig?.tipsPublicationAuthorizedGroups?.some((id) => id in ownGroups));
}

export const getUserCreationConfigFields = (group: UserGroup | undefined) =>
  group?.userCreationConfig?.fields ?? EMPTY_LIST;

/**
 * With `||`, an active count of 0 also falls back to the number of cached ids.
 */
export const getNbrOfUserInGroup = (group: UserGroup | undefined) =>
  group?.nbActiveUser || group?.cached?.userIds?.length || 0;

/**
 * 0 can mean that no maximum is set, so it must not be read as a full group.
 */
export const getMaxNbrOfUsersInGroup = (group: UserGroup | undefined) => group?.userCreationConfig?.maxNumberUsers ?? 0;

export const filterGroupsByNameSearch = memo((groups: Collection<UserGroup>, search?: string) =>
  toList(groups).filter((group) => searchEqual(group.title, search)),
);
