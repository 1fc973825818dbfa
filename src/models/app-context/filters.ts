/*
 * Reads the filters that the store keeps for each list, under its `FilterKey`. A list without an
 * entry gets `EMPTY_MAP`, the same object each time, so its reference does not change between
 * calls and its count is 0.
 */
import type { FilterKey, FilterValue } from '#/models/filters/filterKeys';
import { EMPTY_MAP } from '#/models/helpers/collections';
import type { Id } from '#/models/types';
import type { RootState } from '#/store/types';

/** The filters of one list. `null` is a filter that was cleared. */
export type Filters = {
  readonly categoryId?: Id | null;
  readonly subCategoryId?: Id | null;
  readonly mediaTags?: FilterValue | null;
  readonly social?: FilterValue | null;
  readonly types?: FilterValue | null;
  /** The feed's chosen community. */
  readonly groupId?: Id | null;
};

export const getFilters = (state: RootState, filterKey: FilterKey): Filters =>
  state.appContextNatif.filters[filterKey] ?? EMPTY_MAP;

/**
 * Cleared filters hold null and are left out: `{ categoryId: 'a', types: null }` counts as 1.
 */
export const getNbFilters = (state: RootState, filterKey: FilterKey) =>
  Object.values(getFilters(state, filterKey)).filter(Boolean).length;

export const hasSomeFilters = (state: RootState, filterKey: FilterKey) => getNbFilters(state, filterKey) > 0;
