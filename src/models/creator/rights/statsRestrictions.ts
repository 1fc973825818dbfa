/*
 * Builds, for each statistics scope, one selector that returns the restricting groups and one that
 * tells whether there are any. Both start from the same list of ids in the acting creator's
 * statistics rights.
 */
import { createSelector } from '#/models/helpers/createSelector';
import { getStatisticsRight } from '../account/memberSelectors';
import type { CreatorState } from '../creatorState';
import { getGroupsByIds } from '../groups/userGroups';
import type { StatisticsScope } from './authorisation';
import { getStatRestrictedGroupsIds } from './statisticsRights';

// The user groups to which the acting creator's statistics are restricted.

export const getGlobalStatRestrictedGroups = groupsOf('global');
export const getCapsulesStatRestrictedGroups = groupsOf('capsules');
export const getUserStatRestrictedGroups = groupsOf('users');
export const getTrackStatsRestrictedGroups = groupsOf('tracks');

export const hasRestrictedGlobalStatsGroups = isRestricted('global');
export const hasRestrictedCapsulesStatsGroups = isRestricted('capsules');
export const hasRestrictedUsersStatsGroups = isRestricted('users');
export const hasRestrictedTrackStatsGroups = isRestricted('tracks');

/**
 * Each scope gets a selector of its own, which looks its ids up among `statsRestrictedUserGroups`
 * of the state.
 */
function groupsOf(scope: StatisticsScope) {
  return createSelector(
    [(state: CreatorState) => state.memberUserGroups?.statsRestrictedUserGroups, getStatisticsRight],
    (groups, rights) => getGroupsByIds(groups, getStatRestrictedGroupsIds(rights, scope)),
  );
}

/**
 * Counts the ids in the rights, not the groups found, so it does not depend on the groups being in
 * the state.
 */
function isRestricted(scope: StatisticsScope) {
  return (state: CreatorState) => getStatRestrictedGroupsIds(getStatisticsRight(state), scope).length > 0;
}
