/*
 * Reads the learner's categories from the store and derives lists from them. The list sorted by
 * name feeds the roots, and the roots feed both their count and the list of parents with children.
 * In that last list a child appears once under each root that links to it.
 */
import { canShowLoader } from '#/models/helpers/canShowLoader';
import { isEmpty, toListMemo } from '#/models/helpers/collections';
import { createSelector } from '#/models/helpers/createSelector';
import type { Id } from '#/models/types';
import type { RootState } from '#/store/types';
import type { Categories } from './category';
import { sortCategoryAlphabeticaly } from './categoryLists';
import { getCategory, getChildCategories, isSubCategory } from './categoryTree';

export const getCategoriesById = (state: RootState) => state.categories.categories;

export const selectCategory = (state: RootState, categoryId: Id | undefined) =>
  getCategory(categoryId, getCategoriesById(state));

/** By name. */
export const selectAllCategories = (state: RootState) =>
  sortCategoryAlphabeticaly(toListMemo(getCategoriesById(state)));

/**
 * Filtering keeps the order by name. A category whose parents have all been deleted still has
 * their ids, so it does not become a root.
 */
export const selectRootCategories = createSelector(
  [selectAllCategories],
  (categories): Categories => categories.filter((category) => !isSubCategory(category)),
);

/** Each root, followed by its children. */
export const getAllCategoriesSortByParents = createSelector(
  [selectRootCategories, getCategoriesById],
  (roots, categoriesById): Categories =>
    roots.flatMap((root) => [root, ...sortCategoryAlphabeticaly(getChildCategories(categoriesById, root))]),
);

export const hasCategories = (state: RootState) => !isEmpty(getCategoriesById(state));

/** Counts the roots only. */
export const getNumberOfCategories = (state: RootState) => selectRootCategories(state).length;

/**
 * Only the status "loading" counts as loading; `canShowLoader` weighs it together with the data
 * and the fetch flag.
 */
export const isLoadingCategories = ({ categories }: RootState) =>
  canShowLoader({
    data: categories.categories,
    isLoading: categories.status === 'loading',
    hasFetch: categories.hasFetchCategories,
  });
