import { filterMap, indexBy, toList } from '#/models/helpers/collections';
import { sortByText } from '#/models/helpers/comparators';
import { createSelector } from '#/models/helpers/createSelector';
import type { Id } from '#/models/types';
import { getUgcConfig } from '../config/socialLearning';
import { allowsGroup } from '../config/tipTypes';
import type { CreatorState } from '../creatorState';
import { lessonIsInTrack } from '../lessons/lessonFilters';
import { getLessonById } from '../lessons/lessonSelectors';
import {
  getCapsulesStatRestrictedGroups,
  getTrackStatsRestrictedGroups,
  getUserStatRestrictedGroups,
  hasRestrictedCapsulesStatsGroups,
  hasRestrictedTrackStatsGroups,
  hasRestrictedUsersStatsGroups,
} from '../rights/statsRestrictions';
import { MULTI_EXPORT_TABS } from '../statistics';
import { enabledUserGroups, getGroupsByIds } from './userGroups';

export const selectUserGroups = (state: CreatorState) => state.memberUserGroups?.userGroups;

export const getEnabledGroups = createSelector([selectUserGroups], (groups) => enabledUserGroups(groups));

/** For each configured type of tip, switched on or not, the groups that may publish it. */
export const getUGCEnabledUserGroupsByTipsType = createSelector(
  [(state: CreatorState) => getUgcConfig(state)?.tipsTypeConfig, getEnabledGroups],
  (entries, groups) =>
    entries &&
    Object.fromEntries(
      entries.map((entry) => [entry.tipType, filterMap(groups, ({ _id }) => allowsGroup(entry, _id))]),
    ),
);

/** The groups that one tab of the statistics export offers, by title. */
export const getStatsUsableUserGroups = createSelector([getRestrictedGroups, getEnabledGroups], (restricted, enabled) =>
  sortByText(
    toList(restricted ? indexBy(restricted, '_id') : enabled).filter((group) => !group.disabled),
    ({ title }) => title,
  ),
);

/** By id, the groups that reach a lesson through its tracks. */
export const getAccessibleUserGroupsFromLesson = createSelector(
  [
    (state: CreatorState, lessonId: Id) => getLessonById(state, lessonId),
    (state: CreatorState) => state.memberTracks?.tracks,
    selectUserGroups,
  ],
  (lesson, tracks, groups) => {
    const ofLesson = toList(tracks).filter((track) => lesson && lessonIsInTrack(lesson, track));
    const groupIds = ofLesson.flatMap((track) => toList(track._userGroupIds));
    return indexBy(getGroupsByIds(groups, groupIds), '_id');
  },
);

/** Nothing where the rights set no limit. A limit holds even while its groups have not been fetched. */
function getRestrictedGroups(state: CreatorState, tab: string) {
  switch (tab) {
    case MULTI_EXPORT_TABS.capsules:
      return hasRestrictedCapsulesStatsGroups(state) ? getCapsulesStatRestrictedGroups(state) : undefined;
    case MULTI_EXPORT_TABS.tracks:
      return hasRestrictedTrackStatsGroups(state) ? getTrackStatsRestrictedGroups(state) : undefined;
    case MULTI_EXPORT_TABS.users:
      return hasRestrictedUsersStatsGroups(state) ? getUserStatRestrictedGroups(state) : undefined;
    default:
      return undefined;
  }
}
