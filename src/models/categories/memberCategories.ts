/*
 * Selects from the organisation's own categories, split by whether they have an owner. Disabled
 * categories are left out of every list here. `selectAllCategories` holds the private ones only,
 * sorted by name, and `selectRootCategories` narrows that list, so public categories appear in
 * neither.
 */
import { getImageUrlWithType } from '#/models/design/images';
import { toListMemo } from '#/models/helpers/collections';
import { createSelector } from '#/models/helpers/createSelector';
import { memo } from '#/models/helpers/memo';
import type { ById, Id, TypedImage } from '#/models/types';
import type { Categories, Category } from './category';
import { sortCategoryAlphabeticaly } from './categoryLists';
import { isSubCategory } from './categoryTree';

/** The organisation's own categories. Only a creator's store has this slice. */
type CreatorState = { readonly memberCategories?: { readonly categories?: ById<Category> } };

const getMemberCategories = (state: CreatorState) => toListMemo(state.memberCategories?.categories);

export const privateCategories = memo(
  (categories: Categories): Categories => categories.filter((category) => category?._ownerId && !category.disabled),
);

/**
 * An undefined `ownerId` matches the categories that have no owner.
 */
export const ownedCategories = (ownerId: Id | undefined, categories: Categories): Categories =>
  categories.filter((category) => !category.disabled && category._ownerId === ownerId);

export const selectPrivateCategories = (state: CreatorState) => privateCategories(getMemberCategories(state));

export const selectPublicCategories = createSelector(
  [getMemberCategories],
  (categories): Categories => categories.filter((category) => !category?._ownerId && !category?.disabled),
);

export const selectAllCategories = (state: CreatorState) => sortCategoryAlphabeticaly(selectPrivateCategories(state));

/**
 * A category is a root by its own `_parentIds` alone. A private child of a public or disabled
 * parent is therefore missing here, although its parent is not in the list either.
 */
export const selectRootCategories = createSelector(
  [selectAllCategories],
  (categories): Categories => categories.filter((category) => !isSubCategory(category)),
);

export const siteImgUrl = (images: readonly TypedImage[] | undefined) => getImageUrlWithType(images, 'site');
