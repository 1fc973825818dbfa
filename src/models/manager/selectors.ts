import dayjs from 'dayjs';
import { EMPTY_MAP } from '#/models/helpers/collections';
import { createSelector } from '#/models/helpers/createSelector';
import type { ById, Id } from '#/models/types';
import { toMilliseconds } from '#/models/user/timeSpent';
import type { RootState } from '#/store/types';
import type { ManagedGroupStats, ManagedGroupUsers } from './managedUser';

type GroupId = Id | undefined;

/** The groups that the signed-in user manages, by id. */
export const getManagedGroups = (state: RootState) => state.manager.userGroups;

export const getManagedGroupById = (state: RootState, groupId: GroupId) => ofGroup(getManagedGroups(state), groupId);

/** What a screen shows when it is opened without a group. */
export const getFirstManagedGroupId = (state: RootState): GroupId => Object.values(getManagedGroups(state))[0]?._id;

export const getManagedUsersByGroup = (state: RootState) => state.manager.usersByGroup;

export const getManagedUsersForGroup = (usersByGroup: ById<ManagedGroupUsers>, groupId: GroupId) =>
  ofGroup(usersByGroup, groupId)?.userList;

/** By user id. Nothing until they have been fetched. */
export const getGroupUsers = (state: RootState, groupId: GroupId) =>
  getManagedUsersForGroup(getManagedUsersByGroup(state), groupId);

export const getManagedUser = (state: RootState, groupId: GroupId, userId: Id) =>
  getGroupUsers(state, groupId)?.[userId];

export const getNbrOfUsersInManagedGroup = createSelector(
  [getGroupUsers],
  (users) => Object.keys(users ?? EMPTY_MAP).length,
);

export const getManagerGlobalStats = (state: RootState) => state.manager.globalStats;

export const getGlobalStatsForGroup = (globalStats: ById<ManagedGroupStats>, groupId: GroupId) =>
  ofGroup(globalStats, groupId)?.groupStats;

/** Nothing while the stored statistics are somebody else's. */
export function getManagedUserTracksStats({ manager: { userStats } }: RootState, groupId: Id, userId: Id) {
  return userStats.groupId === groupId && userStats.userId === userId ? userStats.stats : undefined;
}

export const isLoadingManagedUsers = (state: RootState) => state.manager.usersByGroupLoadingStatus === 'loading';
export const isLoadingGlobalStats = (state: RootState) => state.manager.globalStatsLoadingStatus === 'loading';
export const isDeactivatingUser = (state: RootState) => state.manager.deactivateUserLoadingStatus === 'loading';

export const isUserDeactivationWarningIgnored = (state: RootState, userId: Id) =>
  state.manager.ignoreUserDeactivationWarnings[userId] === true;

export const getManagedUserTimeSpentStats = (state: RootState, userId: Id) => state.manager.userTimeSpentStats[userId];

export const getManagedUserTimeSpentStartTime = (state: RootState, userId: Id) =>
  toMilliseconds(getManagedUserTimeSpentStats(state, userId)?.startDate);

export const getManagedUserTimeSpentEndTime = (state: RootState, userId: Id) =>
  toMilliseconds(getManagedUserTimeSpentStats(state, userId)?.endDate);

/** Without a choice, the last month. The block fetches each new period, so its `now` must hold still. */
export const getManagedUserTimeSpentStartTimeFilter = (state: RootState, userId: Id, now: number) =>
  toMilliseconds(state.manager.userTimeSpentFilters[userId]?.startDate) ?? dayjs(now).subtract(1, 'month').valueOf();

export const getManagedUserTimeSpentEndTimeFilter = (state: RootState, userId: Id, now: number) =>
  toMilliseconds(state.manager.userTimeSpentFilters[userId]?.endDate) ?? now;

const ofGroup = <Entry>(entries: ById<Entry>, groupId: GroupId) => (groupId ? entries[groupId] : undefined);
