/*
 * Joins a profile's progress entries, which carry just a category id, with the categories in the
 * store. Selectors for a profile or for the user's own one feed the same memoised join, and a
 * lookup of a single category searches its result.
 */
import type { Category } from '#/models/categories/category';
import { getCategoriesById } from '#/models/categories/selectors';
import { compact } from '#/models/helpers/collections';
import { memo } from '#/models/helpers/memo';
import type { ById, Id } from '#/models/types';
import type { RootState } from '#/store/types';
import { type CategoryProgression, type JoinedCategoryProgression, OWN_PROFILE_ID } from './profilePage';
import { getProfile } from './selectors';

export const getProfileCategoryProgression = (state: RootState, id: Id) => getProfile(state, id)?.categoryProgression;

export const getOwnCategoryProgression = (state: RootState) => getProfileCategoryProgression(state, OWN_PROFILE_ID);

/**
 * The join takes the two slices rather than the state, so that its memo depends on them and not on
 * unrelated changes to the store.
 */
export const getProfileCategoryProgressionList = (state: RootState, id: Id) =>
  getCategoryProgressionList(getProfileCategoryProgression(state, id), getCategoriesById(state));

export const getOwnCategoryProgressionList = (state: RootState) =>
  getProfileCategoryProgressionList(state, OWN_PROFILE_ID);

/**
 * Undefined when there is no entry, and also when the category is unknown, since the join has
 * already dropped that entry.
 */
export const getOwnSingleCategoryProgression = (state: RootState, categoryId: Id | undefined) =>
  getOwnCategoryProgressionList(state).find((entry) => entry._categoryId === categoryId);

/** The entries with their categories. Those of a category that the learner does not know are left out. */
export const getCategoryProgressionList = memo(
  (entries: readonly CategoryProgression[] | undefined, categories: ById<Category> | undefined) =>
    compact(entries?.map((entry) => getCategoryProgressionData(entry, categories))),
);

export function getCategoryProgressionData(
  entry: CategoryProgression | undefined,
  categories: ById<Category> | undefined,
): JoinedCategoryProgression | undefined {
  // Undefined if either the entry, the map or the category is missing;
  // `getCategoryProgressionList` then removes it.
  const category = entry && categories?.[entry._categoryId];
  // Spreads into a new object, because the entry belongs to the store and must not be changed.
  return category && { ...entry, category };
}
