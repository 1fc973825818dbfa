/*
 * Works out which categories are in use, starting from the content and not from the tree. The ids
 * on lessons, tips and tracks are gathered into one set for each kind, then merged in two steps.
 * The merged ids are turned into categories or into their roots, sorted by name. Unknown ids stay
 * in the sets and drop out only at that last step.
 */
import { type Collection, compact, EMPTY_LIST, toList } from '#/models/helpers/collections';
import { createSelector } from '#/models/helpers/createSelector';
import { getAllAvailableLessons, getStoredLessons } from '#/models/lessons/mergedLessons';
import { getTips } from '#/models/tips/tipsSelectors';
import { getTracksWithContent } from '#/models/tracks/trackContent';
import type { Id } from '#/models/types';
import type { RootState } from '#/store/types';
import type { Categories, Category } from './category';
import { getNumberOfAllContentInCategory } from './categoryCounts';
import { getUsedCategories, sortCategoryAlphabeticaly } from './categoryLists';
import { getRootCategory, isSubCategory } from './categoryTree';
import { getCategoriesById } from './selectors';

type IdSet = ReadonlySet<Id>;
type IdSetSelector = (state: RootState) => IdSet;

/**
 * Reads the stored lessons, whereas `selectNbrOfContentInCategory` counts the available ones, so
 * the two need not agree.
 */
export const getCategoriesIdsInLessons = createSelector([getStoredLessons], (lessons) =>
  collectIds(lessons, (lesson) => lesson.categories),
);

export const getCategoriesIdsInTips = createSelector([getTips], (tips) => collectIds(tips, (tip) => tip._categoryIds));

export const getCategoriesIdsInTracksSet = createSelector([getTracksWithContent], (tracks) =>
  collectIds(tracks, (track) => track._categoryIds),
);

/**
 * `union` and `categoriesOf` are called while the module loads, above their bodies. This works
 * because function declarations are hoisted; as `const` arrows they would throw here.
 */
export const getCategoriesIdsInLessonsAndTips = union(getCategoriesIdsInLessons, getCategoriesIdsInTips);
export const getCategoriesIdsUsedInAllContent = union(getCategoriesIdsInLessonsAndTips, getCategoriesIdsInTracksSet);

// Each by name.
export const getCategoriesInTips = categoriesOf(getCategoriesIdsInTips);
export const getCategoriesInLessonsAndTips = categoriesOf(getCategoriesIdsInLessonsAndTips);
export const getCategoriesUsedInAllContent = categoriesOf(getCategoriesIdsUsedInAllContent);

/**
 * Several ids can lead to the same root. They yield the same object from `categoriesById`, so the
 * Set keeps it once.
 */
export const getUsedRootCategories = createSelector(
  [getCategoriesIdsUsedInAllContent, getCategoriesById],
  (ids, categoriesById): Categories =>
    sortCategoryAlphabeticaly([...new Set(compact([...ids].map((id) => getRootCategory(id, categoriesById))))]),
);

export const getNbrOfUsedRootCategories = (state: RootState) => getUsedRootCategories(state).length;

export const getNbrOfUsedSubCategories = (state: RootState) =>
  getCategoriesUsedInAllContent(state).filter(isSubCategory).length;

function collectIds<Item>(items: Collection<Item>, getIds: (item: Item) => readonly Id[] | undefined): IdSet {
  const ids = new Set<Id>();
  // The fallback also covers a null list, as an item without categories may have.
  for (const item of toList(items)) for (const id of getIds(item) ?? EMPTY_LIST) ids.add(id);
  return ids;
}

function union(first: IdSetSelector, second: IdSetSelector): IdSetSelector {
  // Makes a new set, because adding to `a` would change the result that the first selector keeps
  // and shares.
  return createSelector([first, second], (a, b): IdSet => new Set([...a, ...b]));
}

function categoriesOf(getIds: IdSetSelector) {
  // `getUsedCategories` returns an object keyed by id, hence the step back to a list before
  // sorting.
  return createSelector([getIds, getCategoriesById], (ids, categoriesById) =>
    sortCategoryAlphabeticaly(toList(getUsedCategories(ids, categoriesById))),
  );
}

/** The lessons, tips and tracks that the learner finds in a category and in its children. */
export const selectNbrOfContentInCategory = (state: RootState, category: Category) =>
  getNumberOfAllContentInCategory(
    getTracksWithContent(state),
    getAllAvailableLessons(state),
    getTips(state),
    category,
    true,
  );
