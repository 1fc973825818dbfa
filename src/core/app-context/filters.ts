/*
 * Reads the filters of a list from the store and counts those in force. The count and the
 * yes-or-no answer both go through getFilters, so a list with nothing stored counts as zero.
 */
import type { RootState } from '#/core/store/types';
import { EMPTY_MAP } from '#/models/helpers/collections';
import type { Id } from '#/models/types';

export type FilterKey =
  'lesson-list' | 'search-page' | 'catalog' | 'feed' | 'live-session-creation' | 'profile-lesson-list';

/** The filters of one list. `null` is a filter that was cleared. */
export type Filters = {
  readonly categoryId?: Id | null;
  readonly subCategoryId?: Id | null;
  readonly mediaTags?: FilterValue;
  readonly social?: FilterValue;
  readonly types?: FilterValue;
};

export type FilterName = keyof Filters;
export type FilterValue = string | readonly string[] | null;

/**
 * The shared fallback keeps the same reference between calls.
 */
export const getFilters = (state: RootState, filterKey: FilterKey): Filters =>
  state.appContextNatif.filters[filterKey] ?? EMPTY_MAP;

/**
 * Cleared filters don't count: `{ categoryId: null, social: 'x' }` gives 1.
 */
export const getNbFilters = (state: RootState, filterKey: FilterKey) =>
  Object.values(getFilters(state, filterKey)).filter(Boolean).length;

export const hasSomeFilters = (state: RootState, filterKey: FilterKey) => getNbFilters(state, filterKey) > 0;
