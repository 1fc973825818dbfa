import { compact, EMPTY_LIST, isEmpty } from '#/models/helpers/collections';
import { memo } from '#/models/helpers/memo';
import type { ById, Id } from '#/models/types';
import type { Categories, Category } from './category';

type CategoriesById = ById<Category> | undefined;

export const isSubCategory = (category: Category | undefined) => Boolean(category?._parentIds?.length);

export const getCategory = (categoryId: Id | null | undefined, categoriesById: CategoriesById) =>
  categoryId ? categoriesById?.[categoryId] : undefined;

/** In the order of `ids`, without those that are unknown. */
export const getCategoriesByIds = memo(
  (ids: readonly Id[] | undefined, categoriesById: CategoriesById): Categories =>
    compact(ids?.map((id) => getCategory(id, categoriesById))),
);

export const getChildCategories = (categoriesById: CategoriesById, category: Category | undefined) =>
  getCategoriesByIds(category?._childIds, categoriesById);

/** It climbs one level only, so a tree with a loop cannot trap it. */
export function getRootCategory(categoryId: Id | undefined, categoriesById: CategoriesById): Category | undefined {
  const category = getCategory(categoryId, categoriesById);
  return isSubCategory(category) ? getCategory(category?._parentIds?.[0], categoriesById) : category;
}

export const getRootCategoryId = (categoryId: Id | undefined, categoriesById: CategoriesById) =>
  getRootCategory(categoryId, categoriesById)?._id;

/** The ids under which the content of a category may be filed. */
export const getCategoryScope = memo((category: Category, withChildren?: boolean): readonly Id[] => [
  ...((withChildren && category._childIds) || []),
  category._id,
]);

export const getCategoriesIdsFromCategory = (categoriesById: CategoriesById, category: Category | undefined) =>
  category && !isEmpty(categoriesById) ? getCategoryScope(category, true) : EMPTY_LIST;

/** Reads `_parentIds`, for categories whose child links have not been worked out. */
export const getChildOfCategory = (category: Category, categories: Categories): Categories =>
  categories.filter(({ _parentIds }) => _parentIds?.includes(category._id));
