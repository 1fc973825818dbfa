/*
 * Prepares categories for display: sorted by name, narrowed to a set of ids, shaped as filter
 * options or matched against a search. The functions that build lists are wrapped in `memo`, and
 * none of them changes the list it receives.
 */
import { EMPTY_LIST, indexBy } from '#/models/helpers/collections';
import { sortByText } from '#/models/helpers/comparators';
import { memo } from '#/models/helpers/memo';
import { normalizeText } from '#/models/helpers/search';
import type { ById, Id } from '#/models/types';
import type { Categories, Category } from './category';
import { getCategoriesByIds } from './categoryTree';

/** Those without a name come first. */
export const sortCategoryAlphabeticaly = memo(
  (categories: Categories): Categories => sortByText(categories, (category) => category.name),
);

/**
 * Takes any iterable, such as a Set of ids. Unknown ids drop out, and a repeated id leaves one
 * entry, as the result is keyed by id.
 */
export const getUsedCategories = memo(
  (ids: Iterable<Id> | undefined, categoriesById: ById<Category> | undefined): ById<Category> =>
    indexBy(getCategoriesByIds([...(ids ?? [])], categoriesById), '_id'),
);

export const getCategoriesToFilterList = memo((categories: Categories) =>
  sortCategoryAlphabeticaly(categories).map((data) => ({ data, value: data._id, label: data.name })),
);

/** `searchText` must have been through `normalizeText`. */
export const matchSearchValue = (category: Category | undefined, searchText: string | undefined) =>
  !searchText || normalizeText(category?.name).includes(searchText);

/** The limit cuts only the results of a search. */
export const selectCategoriesFromSearch = memo(
  (categories: Categories | undefined, searchText: string | undefined, limit?: number): Categories => {
    if (!categories || !searchText) return categories ?? EMPTY_LIST;
    // Normalized once for the whole list, because `matchSearchValue` normalizes the name alone.
    const search = normalizeText(searchText);
    return categories.filter((category) => matchSearchValue(category, search)).slice(0, limit);
  },
);
