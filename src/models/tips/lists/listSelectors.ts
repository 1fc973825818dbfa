import { getFilters } from '#/models/app-context/filters';
import { getCategoriesById, selectCategory } from '#/models/categories/selectors';
import { EMPTY_LIST, isEmpty, toList } from '#/models/helpers/collections';
import { sortByNumber } from '#/models/helpers/comparators';
import { createSelector } from '#/models/helpers/createSelector';
import { toTime } from '#/models/helpers/dates';
import type { Id } from '#/models/types';
import type { RootState } from '#/store/types';
import type { Tip } from '../tip';
import { getTips } from '../tipsSelectors';
import { getAllActiveTips, isTipComplete } from '../viewings/viewingSelectors';
import { filterTips, getTipRootCategories, getTipsFromCategory } from './tipFilters';
import { findViewing, sortTipsBySocialFilter } from './tipOrders';

/** Despite its name: the newest first. */
export const getTipsListSortByViews = createSelector([getTips], (tips) =>
  sortByNumber(toList(tips), (tip) => toTime(tip.createdAt)),
);

/** What the learner has not completed comes first, and within that the newest. */
export const getTipsListSortByDateAndCompleted = createSelector(
  [getTipsListSortByViews, getAllActiveTips],
  (tips, viewings) => sortByNumber(tips, (tip) => Number(isTipComplete(findViewing(tip, viewings))), 'ASC'),
);

/** The tips under the filters of one screen. */
export const getFilteredTips = createSelector(
  [getTipsListSortByDateAndCompleted, getAllActiveTips, getCategoriesById, getFilters],
  (tips, tipsActive, categoriesById, filter): readonly Tip[] =>
    isEmpty(filter)
      ? tips
      : sortTipsBySocialFilter({
          tips: filterTips(tips, categoriesById, filter),
          tipsActive,
          socialFilter: filter.social,
        }),
);

/** Stands for a category's id where tips have none. */
const OTHER_TIPS_ID = 'others';

export type TipsOfCategory = { readonly categoryId: Id; readonly categoryName?: string; readonly list: readonly Tip[] };

/** By the name of the root category. Tips that have none are in a last group, "others". */
export const getTipsListByCategories = createSelector(
  [getTipsListSortByDateAndCompleted, getCategoriesById],
  (tips, categoriesById): readonly TipsOfCategory[] => {
    const groups = new Map<Id, TipsOfCategory & { list: Tip[] }>();
    for (const tip of tips) {
      const roots = getTipRootCategories(tip, categoriesById);
      for (const root of new Set(roots.length > 0 ? roots : [undefined])) {
        const categoryId = root?._id ?? OTHER_TIPS_ID;
        const group = groups.get(categoryId) ?? { categoryId, categoryName: root?.name, list: [] };
        group.list.push(tip);
        groups.set(categoryId, group);
      }
    }
    return [...groups.values()].sort(byCategoryName);
  },
);

/** Those of a category and of its children. An id that names no category gives all the tips. */
export function getTipsOfCategoryScreen(state: RootState, categoryId: Id): readonly Tip[] {
  if (categoryId !== OTHER_TIPS_ID)
    return getTipsFromCategory(getTipsListSortByDateAndCompleted(state), selectCategory(state, categoryId), true);
  return getTipsListByCategories(state).find((group) => group.categoryId === OTHER_TIPS_ID)?.list ?? EMPTY_LIST;
}

function byCategoryName({ categoryName: a }: TipsOfCategory, { categoryName: b }: TipsOfCategory) {
  if (!a || !b) return Number(!a) - Number(!b);
  return Number(a > b) - Number(a < b);
}
