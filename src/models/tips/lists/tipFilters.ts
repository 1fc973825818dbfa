/*
 * Narrows a collection of tips by type, feed, validation status or category. The filters turn the
 * collection into a list with `toList` and test one tip at a time, so the input stays as it is.
 * The category filters meet in `getTipsFromCategory`, which asks `getCategoryScope` for the ids
 * that count and `isFiledUnder` for the match. The last selectors go the other way, from one tip
 * to its categories and their roots.
 */
import type { Category } from '#/models/categories/category';
import { getCategoriesByIds, getCategory, getCategoryScope, getRootCategory } from '#/models/categories/categoryTree';
import { MAIN_FEED_ID } from '#/models/feed/timelineAction';
import { type Collection, compact, toList } from '#/models/helpers/collections';
import { memo } from '#/models/helpers/memo';
import type { ById, Id } from '#/models/types';
import type { Tip } from '../tip';
import { isVideoTip } from '../tipContent';
import { TIPS_VALIDATION_STATUS, type TipsType, type TipsValidationStatus } from '../tipsEnums';

type Tips = Collection<Tip>;

/** All of them without a type. */
export const filterTipsByType = memo((tips: Tips, tipsType?: TipsType) =>
  toList(tips).filter((tip) => !tipsType || tip.tipsType === tipsType),
);

export const filterTipsExcludingVideoTips = memo((tips: Tips) => toList(tips).filter((tip) => !isVideoTip(tip)));

/** The main feed holds the tips that belong to no community. */
export const filterTipsByFeedId = memo((tips: Tips, feedId?: string) => {
  // Without a collection the result is undefined rather than an empty list, so callers must allow
  // for both.
  if (!tips) return undefined;
  // A tip with the groups "a" and "b" passes for feed "a" and fails for the main feed. A tip whose
  // list is empty or absent passes for the main feed alone.
  return toList(tips).filter(({ _accessingUserGroupIds: groupIds }) =>
    feedId && feedId !== MAIN_FEED_ID ? groupIds?.includes(feedId) : !groupIds?.length,
  );
});

/**
 * A tip that has no validation status yet matches none of the values, though
 * `filterTipsUnvalidated` below keeps it.
 */
export const filterTipsByValidationStatus = memo((tips: Tips, status: TipsValidationStatus) =>
  toList(tips).filter((tip) => tip.validationStatus === status),
);

/** Leaves out the refused ones. */
export const filterTipsUnvalidated = memo((tips: Tips) =>
  toList(tips).filter((tip) => tip.validationStatus !== TIPS_VALIDATION_STATUS.REFUSED),
);

/** All of them without a category. */
export const getTipsFromCategory = memo((tips: Tips, category?: Category, withChildren?: boolean) =>
  category ? toList(tips).filter((tip) => isFiledUnder(tip, getCategoryScope(category, withChildren))) : toList(tips),
);

/**
 * Leaves `withChildren` undefined, so unlike `filterTips` it does not ask for the children's tips.
 */
export const filterTipsByCategory = (tips: Tips, category?: Category) => getTipsFromCategory(tips, category);

/** By the filter's sub-category, or else its category, children included. */
export const filterTips = (
  tips: Tips,
  categoriesById: ById<Category> | undefined,
  filter?: { readonly categoryId?: Id | null; readonly subCategoryId?: Id | null },
) => getTipsFromCategory(tips, getCategory(filter?.subCategoryId || filter?.categoryId, categoriesById), true);

export const getTipsWithoutCategoriesList = memo((tips: Tips) =>
  toList(tips).filter((tip) => !tip._categoryIds?.length),
);

/**
 * One shared id is enough. An empty `categoryIds` gives false, so a caller that takes an empty
 * list to mean "no restriction" must test for that first, as `filterTipsByCategoriesAndTextSearch`
 * does.
 */
export const isFiledUnder = (tip: Tip, categoryIds: readonly Id[]) =>
  !!tip._categoryIds?.some((id) => categoryIds.includes(id));

export const getTipCategories = (categoriesById: ById<Category> | undefined, tip?: Tip) =>
  getCategoriesByIds(tip?._categoryIds, categoriesById);

/** One for each of the tip's categories, so a root may come twice. */
export const getTipRootCategories = memo((tip: Tip | undefined, categoriesById: ById<Category> | undefined) =>
  compact(tip?._categoryIds?.map((id) => getRootCategory(id, categoriesById))),
);
