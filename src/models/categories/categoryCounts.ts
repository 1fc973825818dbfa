/*
 * Counts the content filed under categories, in two ways. The distributions climb from each item's
 * categories to their roots and add up there, which feeds the ranking of the roots. The other
 * counts start from one category and filter the lists by it, with its children if asked. The two
 * can differ: a child with two parents counts for its first parent alone in a distribution, but
 * for either parent when children are included.
 */
import { type Collection, EMPTY_LIST, toList, toListMemo } from '#/models/helpers/collections';
import { sortByNumber } from '#/models/helpers/comparators';
import { memo } from '#/models/helpers/memo';
import { sumBy } from '#/models/helpers/numbers';
import type { Lesson, Lessons } from '#/models/lessons/lesson';
import { getLessonsFromCategory } from '#/models/lessons/lists/filters';
import { getEarlierList } from '#/models/lessons/lists/ignoringProgress';
import { getTipsFromCategory } from '#/models/tips/lists/tipFilters';
import type { Tip } from '#/models/tips/tip';
import type { Track, Tracks } from '#/models/tracks/track';
import { getTracksFromCategory } from '#/models/tracks/trackLists';
import type { ById, Id } from '#/models/types';
import type { Categories, Category } from './category';
import { getRootCategoryId } from './categoryTree';

/** By root id. An item with two categories under one root counts twice. */
type Distribution = ById<number>;

/**
 * Each call wraps a counter of its own in `memo`, so lessons, tips and tracks do not share one.
 */
const distributionOf = <Item>(getCategoryIds: (item: Item) => readonly Id[] | undefined) =>
  memo((items: Collection<Item>, categoriesById: ById<Category> | undefined): Distribution => {
    const counts: Record<Id, number> = {};
    for (const item of toList(items)) {
      for (const categoryId of getCategoryIds(item) ?? EMPTY_LIST) {
        // An unknown category, or a child whose first parent is unknown, has no root. Such items
        // are gathered under one fallback key instead of being dropped.
        const rootId = getRootCategoryId(categoryId, categoriesById) ?? '';
        counts[rootId] = (counts[rootId] ?? 0) + 1;
      }
    }
    return counts;
  });

const distributionOfLessons = distributionOf((lesson: Lesson) => lesson.categories);

export const createRootCategoryDistributionFromLessons = (
  lessons: Lessons,
  categoriesById: ById<Category> | undefined,
) => distributionOfLessons(getEarlierList(lessons), categoriesById);
export const createRootCategoryDistributionFromTips = distributionOf((tip: Tip) => tip._categoryIds);
export const createRootCategoryDistributionFromTracks = distributionOf((track: Track) => track._categoryIds);

/** The roots that have content, the fullest first. */
export const sortCategoryByNbrOfContent = memo(
  (
    roots: Categories | undefined,
    categoriesById: ById<Category> | undefined,
    tips: Collection<Tip>,
    lessons: Lessons | undefined,
    tracks: Tracks | undefined,
    limit?: number,
  ): Categories => {
    // Ranking waits until all four inputs are there. An empty list passes this check, which is how
    // the variant without tracks gets its result.
    if (!roots || !tips || !lessons || !tracks) return EMPTY_LIST;
    const distributions = [
      createRootCategoryDistributionFromLessons(lessons, categoriesById),
      createRootCategoryDistributionFromTips(tips, categoriesById),
      createRootCategoryDistributionFromTracks(tracks, categoriesById),
    ];
    // A lesson filed under two children of one root gives that root 2, and one tip there makes it
    // 3.
    const amount = ({ _id }: Category) => sumBy(distributions, (counts) => counts[_id] ?? 0);
    // `amount` doubles as the filter, since a count of 0 is falsy. The limit cuts after sorting,
    // so the fullest roots remain, and an undefined limit keeps them all.
    return sortByNumber(roots.filter(amount), amount).slice(0, limit);
  },
);

/**
 * The order of `tips` and `lessons` is swapped between this signature and the call.
 */
export const sortCategoryByNbOfLessonsAndTipsVideo = (
  roots: Categories | undefined,
  categoriesById: ById<Category> | undefined,
  lessons: Lessons | undefined,
  tips: Collection<Tip>,
  limit?: number,
) => sortCategoryByNbrOfContent(roots, categoriesById, tips, lessons, EMPTY_LIST, limit);

export const getNumberOfLessonsAndTipsVideoInCategory = (
  lessons: Lessons,
  tips: Collection<Tip>,
  category: Category | undefined,
  withChildren?: boolean,
) =>
  category
    ? getLessonsFromCategory(lessons, category, withChildren).length +
      getTipsFromCategory(toListMemo(tips), category, withChildren).length
    : 0;

export const getNumberOfAllContentInCategory = (
  tracks: Tracks,
  lessons: Lessons,
  tips: Collection<Tip>,
  category: Category | undefined,
  withChildren?: boolean,
) =>
  category
    ? getNumberOfLessonsAndTipsVideoInCategory(lessons, tips, category, withChildren) +
      getTracksFromCategory(tracks, category, withChildren).length
    : 0;
