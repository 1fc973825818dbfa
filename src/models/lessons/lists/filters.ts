/*
 * Narrows lesson lists by user group, track, category, type, media tag or a property of the
 * lesson. Most filters are memoised on the list and the choice they are given. A single track goes
 * another way: `groupByTrack` indexes an earlier list of the same lessons once, and
 * `withProgressOf` then swaps in the current lesson objects. An empty choice of categories, types
 * or tags restricts nothing, whereas an empty choice of tracks finds no lessons.
 */
import type { Category } from '#/models/categories/category';
import { getCategoryScope } from '#/models/categories/categoryTree';
import { EMPTY_LIST } from '#/models/helpers/collections';
import { memo, memoize } from '#/models/helpers/memo';
import type { Id } from '#/models/types';
import type { Lesson, Lessons } from '../lesson';
import { isBattle, isLessonRankingActive } from '../lessonFields';
import { getEarlierList, withProgressOf } from './ignoringProgress';
import { sortByRank } from './orders';

type Ids = readonly Id[] | undefined;

/** In the order of `sortByRank`. */
export const filterFromGroup = memo(
  (lessons: Lessons, groupId: Id): Lessons =>
    lessons.filter((lesson) => lesson._accessingUserGroupIds?.includes(groupId)).sort(sortByRank),
);

/** In the order of `sortByRank`. */
export const filterFromTrack = (lessons: Lessons | undefined, trackId: Id | undefined) =>
  inRankOrder(getLessonsOfTrack(lessons, trackId));

/** Unsorted, and the one to call for many tracks in a row: all of them share one pass over the lessons. */
export function getLessonsOfTrack(lessons: Lessons | undefined, trackId: Id | undefined): Lessons {
  // The index may hold lessons with outdated progress, so its groups must not be returned as they
  // are: `withProgressOf` needs the current `lessons` to renew them.
  const group = lessons && trackId && groupByTrack(getEarlierList(lessons)).get(trackId);
  return group ? withProgressOf(lessons, group) : EMPTY_LIST;
}

/**
 * One shared track is enough, and the lessons keep the order they came in.
 */
export const filterFromTracks = memo(
  (lessons: Lessons, trackIds: Ids): Lessons =>
    lessons.filter((lesson) => overlap(lesson._accessingTrackIds, trackIds)),
);

/** In the order of `sortByRank`. Without a category, the lessons as they are. */
export const filterFromCategory = memo(
  (lessons: Lessons, categoryId: Id | undefined, limit?: number, withoutTrackOnly?: boolean): Lessons =>
    categoryId ? inCategories(lessons, [categoryId], withoutTrackOnly).sort(sortByRank).slice(0, limit) : lessons,
);

export const filterFromOneOfCategories = memo(
  (lessons: Lessons, categoryIds: Ids, withoutTrackOnly?: boolean): Lessons =>
    categoryIds?.length ? inCategories(lessons, categoryIds, withoutTrackOnly) : lessons,
);

/** Leaves out the lessons that are reached through tracks only. */
export function getLessonsFromCategory(lessons: Lessons, category: Category | undefined, withChildren?: boolean) {
  // Without a category nothing is left out, not even lessons that are reached through tracks only.
  if (!category) return lessons;
  // The two ways differ in order: across a category and its children the lessons stay as given,
  // for a single category they are sorted by rank.
  return withChildren && category._childIds?.length
    ? filterFromOneOfCategories(lessons, getCategoryScope(category, true), true)
    : filterFromCategory(lessons, category._id, undefined, true);
}

export const selectLessonsFromGroup = ({ lessons, groupId }: { lessons: Lessons; groupId: Id }) =>
  filterFromGroup(lessons, groupId);

export const selectLessonsFromTrack = ({ lessons, trackId }: { lessons?: Lessons; trackId?: Id }) =>
  filterFromTrack(lessons, trackId);

export const selectLessonsFromTracks = ({ lessons, tracksIds }: { lessons?: Lessons; tracksIds?: Ids }): Lessons =>
  lessons && tracksIds?.length ? filterFromTracks(lessons, tracksIds) : EMPTY_LIST;

/**
 * Once a type is asked for, lessons that have none are dropped.
 */
export const filterLessonsByTypes = memo(
  (lessons: Lessons, types: readonly string[] | undefined): Lessons =>
    types?.length ? lessons.filter(({ type }) => type && types.includes(type)) : lessons,
);

export const filterLessonsByMediaTags = memo(
  (lessons: Lessons, tags: readonly string[] | undefined): Lessons =>
    tags?.length ? lessons.filter(({ mediaTags }) => overlap(mediaTags, tags)) : lessons,
);

/** Makes a memoised filter, which takes a missing list for an empty one. */
export const lessonFilter = (keep: (lesson: Lesson) => unknown) =>
  memo((lessons: Lessons | undefined): Lessons => lessons?.filter((lesson) => keep(lesson)) ?? EMPTY_LIST);

export const getLessonsWithRankingEnabled = lessonFilter(isLessonRankingActive);

export const filterAllowedForObjective = lessonFilter((lesson) => !isBattle(lesson));

/** Drops them. */
export const filterLessonsOnlyAvailableInTracks = lessonFilter((lesson) => !lesson.onlyAvailableInTracks);

/**
 * Sorts a copy, because the group can be the very array that the index holds, and other callers
 * get it too. As `withProgressOf` returns the same array while no lesson of the track has changed,
 * the sort is not repeated after every answer.
 */
const inRankOrder = memo((lessons: Lessons): Lessons => [...lessons].sort(sortByRank));

/**
 * A missing list on either side counts as no match.
 */
const overlap = (list: Ids, wanted: Ids) => list?.some((entry) => wanted?.includes(entry));

/**
 * `filter` makes a new array, which is why `filterFromCategory` can sort the result in place.
 */
const inCategories = (lessons: Lessons, categoryIds: Ids, withoutTrackOnly: boolean | undefined) =>
  lessons.filter(
    (lesson) => overlap(lesson.categories, categoryIds) && !(withoutTrackOnly && lesson.onlyAvailableInTracks),
  );

const groupByTrack = memoize((lessons: Lessons): ReadonlyMap<Id, Lessons> => {
  const groups = new Map<Id, Lesson[]>();
  for (const lesson of lessons) {
    for (const trackId of lesson._accessingTrackIds ?? EMPTY_LIST) {
      // A lesson's tracks are handled in one go, so if it names a track twice, it is still the
      // last entry of that group. With the ids t, u, t, the second t finds the lesson at the end
      // of its group and adds nothing.
      const group = groups.get(trackId);
      if (!group) groups.set(trackId, [lesson]);
      else if (group.at(-1) !== lesson) group.push(lesson);
    }
  }
  return groups;
});
