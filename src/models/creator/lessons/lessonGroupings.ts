/*
 * Splits lessons into groups keyed by the `_id` of a track, category, department or user group,
 * and picks out what is left over. The keyed groupings hand `groupBy` two callbacks: one tests a
 * lesson against an id, the other decides what lands under "default". The small predicates at the
 * top answer such membership questions for a single lesson, and some of them double as the
 * leftover test.
 */
import { type Collection, type Keyed, toList } from '#/models/helpers/collections';
import { memo } from '#/models/helpers/memo';
import type { Id, Maybe } from '#/models/types';
import type { CreatorLesson, CreatorLessons } from '../creatorLesson';
import { sortByTitle } from './lessonCollections';
import type { Selection } from './lessonFilters';

type Lessons = Collection<CreatorLesson>;

/** By the `_id` of a track, category or group, with the rest under "default". A lesson may stand under several keys. */
export type LessonGroups = Keyed<CreatorLessons>;

export const isLessonInOneOfUsersTracks = (lesson: CreatorLesson) => Boolean(lesson._accessingTrackIds?.length);

export const isLessonInOneOfUsersExistingTracks = (lesson: CreatorLesson, tracks: Selection) =>
  toList(tracks).some(({ _id }) => isInTrack(lesson, _id));

export const isLessonInOneOfCategories = (lesson: CreatorLesson) => Boolean(lesson.categories?.length);

export const isLessonInOneOfDepartments = (lesson: CreatorLesson, creatorGroups: Selection) =>
  toList(creatorGroups).some(({ _id }) => _id === lesson._creatorGroupId);

export const groupByTrack = memo(
  (lessons: Lessons, trackId: Id): CreatorLessons => toList(lessons).filter((lesson) => isInTrack(lesson, trackId)),
);

/**
 * A lesson whose tracks are all outside the selection counts as left over: one on track "zoo",
 * grouped by "farm" alone, goes to "default".
 */
export const groupByTracks = memo((lessons: Lessons, tracks: Selection) =>
  groupBy(lessons, tracks, isInTrack, (lesson) => !isLessonInOneOfUsersExistingTracks(lesson, tracks)),
);

/** "default" holds the lessons without any category: one whose categories are not given stands nowhere. */
export const groupByCategories = memo((lessons: Lessons, categories: Selection) =>
  groupBy(
    lessons,
    categories,
    (lesson, id) => lesson.categories?.includes(id),
    (lesson) => !isLessonInOneOfCategories(lesson),
  ),
);

/**
 * A lesson carries a single `_creatorGroupId`, so it lands under its department or, when that is
 * missing or not selected, under "default".
 */
export const groupByDepartment = memo((lessons: Lessons, creatorGroups: Selection) =>
  groupBy(
    lessons,
    creatorGroups,
    (lesson, id) => lesson._creatorGroupId === id,
    (lesson) => !isLessonInOneOfDepartments(lesson, creatorGroups),
  ),
);

/** "default" holds the lessons that reach no user group at all. */
export const groupByUserGroups = (lessons: Lessons, userGroups: Selection) =>
  groupBy(
    lessons,
    userGroups,
    (lesson, id) => lesson._accessingUserGroupIds?.includes(id),
    (lesson) => !lesson._accessingUserGroupIds?.length,
  );

/** The lessons under one key, from A to Z. */
export const getUserLessons = (key: Maybe<string>, groups: Maybe<LessonGroups>, lang: string | undefined) =>
  sortByTitle(key ? groups?.[key] : undefined, 'ASC', lang);

/**
 * Gives undefined when a lesson has no track list, which `filter` and `some` take as false.
 */
const isInTrack = (lesson: CreatorLesson, trackId: Id) => lesson._accessingTrackIds?.includes(trackId);

function groupBy(
  lessons: Lessons,
  groups: Selection,
  belongsTo: (lesson: CreatorLesson, id: Id) => boolean | undefined,
  isLeftOver: (lesson: CreatorLesson) => boolean,
): LessonGroups {
  const list = toList(lessons);
  // A group without lessons still gets its key, with an empty list, and lessons keep the order of
  // the input.
  const entries = toList(groups).map(({ _id }) => [_id, list.filter((lesson) => belongsTo(lesson, _id))] as const);
  // Written last, so a group whose `_id` were "default" would give way to the leftovers.
  return { ...Object.fromEntries(entries), default: list.filter(isLeftOver) };
}
