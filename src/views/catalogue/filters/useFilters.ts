import { getFilters, getNbFilters } from '#/models/app-context/filters';
import type { FilterKey, FilterName, FilterValue } from '#/models/filters/filterKeys';
import { resetFilters, updateFilter } from '#/services/app-context/filters';
import { useAppDispatch, useAppSelector } from '#/store/hooks';

/** The filters of one list. A choice is stored at once, and every view of the same key follows it. */
export function useFilters(filterKey: FilterKey) {
  const dispatch = useAppDispatch();
  const filters = useAppSelector((state) => getFilters(state, filterKey));
  const count = useAppSelector((state) => getNbFilters(state, filterKey));
  return {
    filters,
    count,
    update: (filter: FilterName, value: FilterValue | null) => dispatch(updateFilter({ filterKey, filter, value })),
    reset: () => dispatch(resetFilters({ filterKey })),
  };
}
