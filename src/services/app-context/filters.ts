import type { Filters } from '#/models/app-context/filters';
import { getFilters } from '#/models/app-context/filters';
import { selectCategory } from '#/models/categories/selectors';
import type { FilterKey, FilterName, FilterValue } from '#/models/filters/filterKeys';
import { RESET_FILTERS, UPDATE_FILTER } from '#/store/action-types/AppContextActionTypes';
import { batch } from '#/store/batch';
import type { Thunk } from '#/store/types';

/** Keeps category and subcategory in step: a subcategory brings its parent, another category drops the subcategory. */
export const updateFilter =
  ({ filterKey, filter, value }: { filterKey: FilterKey; filter: keyof Filters; value: FilterValue | null }): Thunk =>
  (dispatch, getState) => {
    const { categoryId, subCategoryId } = getFilters(getState(), filterKey);
    const set = (name: keyof Filters, to: FilterValue | null) =>
      dispatch({ type: UPDATE_FILTER, filterKey, filter: name, value: to });

    batch(() => {
      if (filter === 'subCategoryId' && typeof value === 'string' && value !== subCategoryId) {
        const parentIds = selectCategory(getState(), value)?._parentIds;
        const parentId = parentIds?.find((id) => id === categoryId) ?? parentIds?.[0];
        if (parentId) set('categoryId', parentId);
      }
      if (filter === 'categoryId' && value !== categoryId) set('subCategoryId', null);
      set(filter, value);
    });
  };

export const resetFilters = ({ filterKey, exclude }: { filterKey: FilterKey; exclude?: readonly FilterName[] }) =>
  ({ type: RESET_FILTERS, filterKey, exclude }) as const;
