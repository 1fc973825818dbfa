import { type Collection, toList, toListMemo } from '#/models/helpers/collections';
import { sortByNumber } from '#/models/helpers/comparators';
import { createSelector } from '#/models/helpers/createSelector';
import { toTime } from '#/models/helpers/dates';
import { memo } from '#/models/helpers/memo';
import { creatorGroup, getMemberLoggedId } from '../account/memberSelectors';
import type { CreatorGroupNode } from '../creatorGroupTree';
import { type CreatorLessons, isOnline } from '../creatorLesson';
import type { CreatorState } from '../creatorState';
import { canAccessForumOnLesson } from '../rights/animationRights';
import type { Member } from '../rights/authorisation';
import { getAnimationRights } from '../rights/rightsSelectors';
import {
  type CreatorTracks,
  filterFromCreatorGroup,
  filterLessonsFromCategories,
  filterLessonsFromGroups,
  filterLessonsFromMembers,
  filterLessonsFromTracks,
  filterLessonsWithText,
  type Selection,
} from './lessonFilters';
import { groupByUserGroups } from './lessonGroupings';
import { selectLessons, sortedLessons } from './lessonSelectors';

type Filters = [categories: Selection, groups: Selection, tracks: Selection, members: Collection<Member>];

export const selectLessonsFromGroupsAndCategories = (state: CreatorState, categories: Selection, groups: Selection) =>
  filterLessonsFromGroups(filterLessonsFromCategories(toListMemo(selectLessons(state)), categories), groups);

/** The oldest first. */
export const selectLessonsFromGroupsAndCategoriesAndMembersAndSortByDate = (
  state: CreatorState,
  ...[categories, groups, tracks, members, searchText]: [...Filters, searchText?: string]
) => filterLessonsWithText(ofMembersByDate(narrow(state, categories, groups, tracks), members), searchText);

/** From Z to A. */
export const selectLessonsFromGroupsAndCategoriesAndMembersAndSortByTracks = (
  state: CreatorState,
  ...[categories, groups, tracks, members, searchText]: [...Filters, searchText?: string]
) => filterLessonsWithText(ofMembers(narrow(state, categories, groups, tracks), members), searchText);

/** Under each of `userGroups` that the filter `groups` lets pass, the oldest first. */
export const selectLessonsFromGroupsAndCategoriesAndMembersAndSortByGroups = (
  state: CreatorState,
  ...[categories, groups, tracks, members, userGroups]: [...Filters, userGroups: Selection]
) => underSelectedGroups(ofMembersByDate(narrow(state, categories, groups, tracks), members), groups, userGroups);

type ForumFilters = [categories: Selection, groups: Selection, tracks: CreatorTracks, selectedGroup?: CreatorGroupNode];

/** The online lessons whose forum the creator may open. */
export const selectLessonsFromForum = createSelector(
  [
    (state: CreatorState, ...[categories, groups, tracks]: ForumFilters) =>
      filterLessonsFromGroups(filterLessonsFromCategories(sortedLessons(state), categories), groups, tracks),
    (_: CreatorState, ...[, , , selectedGroup]: ForumFilters) => selectedGroup,
    creatorGroup,
    getMemberLoggedId,
    getAnimationRights,
  ],
  (lessons, selectedGroup, actingGroup, memberId, rights): CreatorLessons =>
    filterFromCreatorGroup(lessons, selectedGroup, actingGroup, memberId).filter(
      (lesson) =>
        isOnline(lesson) && !lesson.forumDisable && canAccessForumOnLesson(rights, actingGroup, memberId, lesson),
    ),
);

function narrow(state: CreatorState, categories: Selection, groups: Selection, tracks: Selection) {
  const inTracks = filterLessonsFromTracks(sortedLessons(state), tracks);
  return filterLessonsFromGroups(filterLessonsFromCategories(inTracks, categories), groups);
}

const ofMembers = memo(filterLessonsFromMembers);

const ofMembersByDate = memo((lessons: CreatorLessons, members: Collection<Member>) =>
  filterLessonsFromMembers(
    sortByNumber(lessons, ({ creationDate }) => toTime(creationDate), 'ASC'),
    members,
  ),
);

const underSelectedGroups = memo((lessons: CreatorLessons, groups: Selection, userGroups: Selection) => {
  const selected = toList(groups).map(({ _id }) => _id);
  const shown = toList(userGroups).filter(({ _id }) => selected.length === 0 || selected.includes(_id));
  return groupByUserGroups(lessons, shown);
});
