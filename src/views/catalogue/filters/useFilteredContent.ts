/*
 * Gathers the lessons, tracks, tips and category for one filter key from the store. Each has its
 * own subscription, and all four read with the same key, so they reflect the same set of filters.
 */
import { getFilters } from '#/models/app-context/filters';
import { selectCategory } from '#/models/categories/selectors';
import type { FilterKey } from '#/models/filters/filterKeys';
import { filterLessonsOnlyAvailableInTracks } from '#/models/lessons/lists/filters';
import { getAllFilteredLessons } from '#/models/lessons/lists/screenFilters';
import { getFilteredTips } from '#/models/tips/lists/listSelectors';
import { getAllFilteredTracks } from '#/models/tracks/trackContent';
import { useAppSelector } from '#/store/hooks';

/** What the filters of one list let through, and their narrowest category. No lesson is of those kept to their tracks. */
export function useFilteredContent(filterKey: FilterKey) {
  const lessons = useAppSelector((state) =>
    filterLessonsOnlyAvailableInTracks(getAllFilteredLessons(state, filterKey)),
  );
  const tracks = useAppSelector((state) => getAllFilteredTracks(state, filterKey));
  const tips = useAppSelector((state) => getFilteredTips(state, filterKey));
  const category = useAppSelector((state) => {
    const { categoryId, subCategoryId } = getFilters(state, filterKey);
    // The sub-category wins when both are set. An empty or null id falls through to the category,
    // and with neither set the selector receives undefined.
    return selectCategory(state, subCategoryId || categoryId || undefined);
  });
  return { lessons, tracks, tips, category };
}
