import { type Collection, compact, toList } from '#/models/helpers/collections';
import { memo } from '#/models/helpers/memo';
import { matchSearchValue } from '#/models/helpers/search';
import type { Id, Maybe } from '#/models/types';
import { type CreatorGroupNode, isCreatorGroupIdInCreatorGroupOrChildren, NO_CREATOR_GROUP } from './creatorGroupTree';
import { type CreatorLessons, hasCoAuthor } from './creatorLesson';
import type { Member } from './creatorState';

// Every filter keeps the order of its lessons, and all of them when nothing is selected.

/** Selected tracks, categories or user groups. */
export type Selection = Collection<{ readonly _id: Id }>;

export type CreatorTracks = Collection<{ readonly _id: Id; readonly _userGroupIds?: readonly Id[] }>;

export const filterLessonsFromTracks = memo((lessons: CreatorLessons, tracks: Selection): CreatorLessons => {
  const ids = idsOf(tracks);
  return ids.size === 0 ? lessons : lessons.filter((lesson) => hasOneOf(lesson._accessingTrackIds, ids));
});

export const filterLessonsFromCategories = memo((lessons: CreatorLessons, categories: Selection): CreatorLessons => {
  const ids = idsOf(categories);
  return ids.size === 0 ? lessons : lessons.filter((lesson) => hasOneOf(lesson.categories, ids));
});

/** The lessons that are given to one of the groups, directly or through one of `tracks`. */
export const filterLessonsFromGroups = memo(
  (lessons: CreatorLessons, groups: Selection, tracks?: CreatorTracks): CreatorLessons => {
    const groupIds = idsOf(groups);
    if (groupIds.size === 0) return lessons;
    const trackIds = idsOf(toList(tracks).filter((track) => hasOneOf(track._userGroupIds, groupIds)));
    return lessons.filter(
      (lesson) => hasOneOf(lesson._accessingUserGroupIds, groupIds) || hasOneOf(lesson._accessingTrackIds, trackIds),
    );
  },
);

/** The lessons that the members created, then those that they helped to write. */
export function filterLessonsFromMembers(lessons: CreatorLessons, members: Collection<Member>): CreatorLessons {
  if (toList(members).length === 0) return lessons;
  const ids = compact(toList(members).map(({ auth }) => auth?.userId));
  const created = lessons.filter(({ _creatorId }) => _creatorId && ids.includes(_creatorId));
  const coAuthored = lessons.filter((lesson) => ids.some((id) => hasCoAuthor(lesson, id)));
  return [...new Set([...created, ...coAuthored])];
}

export const filterLessonsWithText = memo(
  (lessons: CreatorLessons, searchText: Maybe<string>): CreatorLessons =>
    lessons.filter((obj) => matchSearchValue({ obj, keyName: 'title', alternativeKeyName: 'lessonTitle', searchText })),
);

export function filterFromCreatorGroup(
  lessons: CreatorLessons,
  selectedGroup: Maybe<CreatorGroupNode>,
  actingCreatorGroup: Maybe<CreatorGroupNode>,
  memberId: Id | undefined,
): CreatorLessons {
  if (!selectedGroup) return lessons;
  if (selectedGroup._id === NO_CREATOR_GROUP) {
    return lessons.filter(({ _creatorGroupId }) => (_creatorGroupId || undefined) === actingCreatorGroup?._id);
  }
  return lessons.filter(
    (lesson) =>
      (!lesson._creatorGroupId && (lesson.bookmarked || hasCoAuthor(lesson, memberId))) ||
      isCreatorGroupIdInCreatorGroupOrChildren(lesson._creatorGroupId, selectedGroup),
  );
}

const idsOf = (selection: Selection) => new Set(toList(selection).map(({ _id }) => _id));

const hasOneOf = (ids: Maybe<readonly Id[]>, wanted: ReadonlySet<Id>) => Boolean(ids?.some((id) => wanted.has(id)));
