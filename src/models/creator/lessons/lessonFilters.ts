import { type Collection, compact, toList } from '#/models/helpers/collections';
import { memo } from '#/models/helpers/memo';
import { matchSearchValue } from '#/models/helpers/search';
import type { Id, Maybe } from '#/models/types';
import type { AccessingAccount } from '../account/memberProfile';
import { type CreatorGroupNode, isCreatorGroupIdInCreatorGroupOrChildren, NO_CREATOR_GROUP } from '../creatorGroupTree';
import { type CreatorLesson, type CreatorLessons, hasCoAuthor, isOnline } from '../creatorLesson';
import { canEditAndCreateSessionFromLesson } from '../rights/animationRights';
import type { AnimationRights, EditionRights, Member } from '../rights/authorisation';
import { hasLessonEditionRights, hasLessonTranslationRights } from '../rights/lessonRights';
import type { CreatorTrack } from '../tracks/creatorTrack';

// Every filter keeps the order of its lessons, and all of them when nothing is selected.

type Lessons = Collection<CreatorLesson>;

/** Selected tracks, categories or user groups. */
export type Selection = Collection<{ readonly _id: Id }>;

export type CreatorTracks = Collection<CreatorTrack>;

/** A lesson must match one entry of each list. Among tracks and categories, "none" matches a lesson without any. */
export type LessonFilters = {
  readonly textSearch?: string;
  readonly tracks?: readonly Id[];
  readonly categories?: readonly Id[];
  /** Co-authors do not count. */
  readonly authors?: readonly Id[];
  /** An online lesson that waits for approval has the status "requireOwnerValidation" here. */
  readonly status?: readonly string[];
  readonly types?: readonly string[];
};

export const lessonHasCategory = (lesson: CreatorLesson, categoryId: Maybe<Id>) =>
  Boolean(categoryId && lesson.categories?.includes(categoryId));

export const lessonIsInTrack = (lesson: CreatorLesson, track: { readonly _id: Id }) =>
  Boolean(lesson._accessingTrackIds?.includes(track._id));

export const filterLessonsFromTracks = memo((lessons: Lessons, tracks: Selection): CreatorLessons => {
  const ids = idsOf(tracks);
  return ids.size === 0
    ? toList(lessons)
    : toList(lessons).filter((lesson) => hasOneOf(lesson._accessingTrackIds, ids));
});

export const filterLessonsFromTrackId = (lessons: Lessons, trackId: Maybe<Id>): CreatorLessons =>
  trackId ? toList(lessons).filter((lesson) => lessonIsInTrack(lesson, { _id: trackId })) : toList(lessons);

export const filterLessonsFromCategories = memo((lessons: Lessons, categories: Selection): CreatorLessons => {
  const ids = idsOf(categories);
  return ids.size === 0 ? toList(lessons) : toList(lessons).filter((lesson) => hasOneOf(lesson.categories, ids));
});

/** The tracks that are given to one of the groups. */
export const filterFromGroups = memo((tracks: CreatorTracks, groups: Selection): readonly CreatorTrack[] => {
  const ids = idsOf(groups);
  return ids.size === 0 ? toList(tracks) : toList(tracks).filter((track) => hasOneOf(track._userGroupIds, ids));
});

/** The lessons that are given to one of the groups, directly or through one of `tracks`. */
export const filterLessonsFromGroups = memo(
  (lessons: Lessons, groups: Selection, tracks?: CreatorTracks): CreatorLessons => {
    const groupIds = idsOf(groups);
    if (groupIds.size === 0) return toList(lessons);
    const trackIds = idsOf(filterFromGroups(tracks, groups));
    return toList(lessons).filter(
      (lesson) => hasOneOf(lesson._accessingUserGroupIds, groupIds) || hasOneOf(lesson._accessingTrackIds, trackIds),
    );
  },
);

/** The lessons that the members created, then those that they helped to write. */
export function filterLessonsFromMembers(lessons: Lessons, members: Collection<Member>): CreatorLessons {
  const list = toList(lessons);
  if (toList(members).length === 0) return list;
  const ids = compact(toList(members).map(({ auth }) => auth?.userId));
  const created = list.filter(({ _creatorId }) => _creatorId && ids.includes(_creatorId));
  const coAuthored = list.filter((lesson) => ids.some((id) => hasCoAuthor(lesson, id)));
  return [...new Set([...created, ...coAuthored])];
}

export const filterLessonsWithText = memo(
  (lessons: Lessons, searchText: Maybe<string>): CreatorLessons =>
    toList(lessons).filter((obj) =>
      matchSearchValue({ obj, keyName: 'title', alternativeKeyName: 'lessonTitle', searchText }),
    ),
);

export const filterLessonsWithFilters = memo(
  (lessons: Lessons, filters: Maybe<LessonFilters>): CreatorLessons =>
    filterLessonsWithText(lessons, filters?.textSearch).filter(
      (lesson) =>
        passes(filters?.tracks, orNone(lesson._accessingTrackIds)) &&
        passes(filters?.categories, orNone(lesson.categories)) &&
        passes(filters?.authors, [lesson._creatorId]) &&
        passes(filters?.status, [getFilterStatus(lesson)]) &&
        passes(filters?.types, [lesson.type]),
    ),
);

export function filterFromCreatorGroup(
  lessons: Lessons,
  selectedGroup: Maybe<CreatorGroupNode>,
  actingCreatorGroup: Maybe<CreatorGroupNode>,
  memberId: Id | undefined,
): CreatorLessons {
  const list = toList(lessons);
  if (!selectedGroup) return list;
  if (selectedGroup._id === NO_CREATOR_GROUP) {
    return list.filter(({ _creatorGroupId }) => (_creatorGroupId || undefined) === actingCreatorGroup?._id);
  }
  return list.filter(
    (lesson) =>
      (!lesson._creatorGroupId && (lesson.bookmarked || hasCoAuthor(lesson, memberId))) ||
      isCreatorGroupIdInCreatorGroupOrChildren(lesson._creatorGroupId, selectedGroup),
  );
}

export const getLessonsWithEditionOrTranslationRights = memo(
  (lessons: Lessons, editionRights: Maybe<EditionRights>, memberId?: Id, accessingAccount?: AccessingAccount) =>
    toList(lessons).filter((lesson) => {
      const claim = { lesson, editionRights, memberId, accessingAccount };
      return hasLessonEditionRights(claim) || hasLessonTranslationRights(claim);
    }),
);

export const filterLessonsAvailiableToCreateSession = memo(
  (
    lessons: Lessons,
    editionRights: Maybe<EditionRights>,
    animationRights: Maybe<AnimationRights>,
    memberId?: Id,
    accessingAccount?: AccessingAccount,
  ) =>
    toList(lessons).filter(
      (lesson) =>
        hasLessonEditionRights({ lesson, editionRights, memberId, accessingAccount }) &&
        canEditAndCreateSessionFromLesson({ lesson, loggedUserId: memberId, animationRights }),
    ),
);

const idsOf = (selection: Selection) => new Set(toList(selection).map(({ _id }) => _id));

const hasOneOf = (ids: Maybe<readonly Id[]>, wanted: ReadonlySet<Id>) => Boolean(ids?.some((id) => wanted.has(id)));

const passes = (wanted: Maybe<readonly string[]>, values: readonly Maybe<string>[]) =>
  !wanted?.length || wanted.some((value) => values.includes(value));

const orNone = (ids: Maybe<readonly Id[]>) => (ids?.length ? ids : ['none']);

const getFilterStatus = (lesson: CreatorLesson) =>
  isOnline(lesson) && lesson.requireOwnerValidation ? 'requireOwnerValidation' : lesson.status;
