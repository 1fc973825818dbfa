/*
 * Decides whether a tip answers a search, by title, name, author or category, and filters lists
 * with those tests. The `match` functions judge one tip, and the memoized filters apply them to a
 * collection.
 */
import { type Collection, toList } from '#/models/helpers/collections';
import { memo } from '#/models/helpers/memo';
import { searchEqual, searchEqualLangMatch } from '#/models/helpers/search';
import type { Id } from '#/models/types';
import type { Tip } from '../tip';
import { isFiledUnder } from './tipFilters';

type Tips = Collection<Tip>;

/** The title that lists show. */
export const getTipMainTitle = (tip?: Tip) => tip?.notion?.mainTitle || tip?.notion?.name || '';

/**
 * Searches the main title when there is one, and then ignores `name`. `matchTipsByName` does the
 * reverse: it reads `name` and its translations, never `mainTitle`.
 */
export const matchSearchValue = (tip: Tip | undefined, search?: string) => searchEqual(getTipMainTitle(tip), search);

/** In any of the tip's languages. */
export const matchTipsByName = (tip: Tip | undefined, search?: string) =>
  !search || (!!tip && (searchEqual(tip.notion?.name, search) || searchEqualLangMatch(tip.notion?.name_i18n, search)));

export const matchTipsByAuthorName = (tip: Tip | undefined, search?: string) =>
  !search || (!!tip && searchEqual(tip.creatorDisplayName, search));

export const filterTipsByTextSearch = memo((tips: Tips, text?: string) =>
  toList(tips).filter((tip) => matchSearchValue(tip, text)),
);

/**
 * The limit is cut last, so it counts only tips that passed both tests: with five matches and a
 * limit of 3, the first three remain. A limit of 0 becomes undefined, and `slice` then keeps them
 * all.
 */
export const filterTipsByCategoriesAndTextSearch = memo(
  (tips: Tips, searchText?: string, categoryIds?: readonly Id[], limit?: number) =>
    filterTipsByTextSearch(tips, searchText)
      .filter((tip) => !categoryIds?.length || isFiledUnder(tip, categoryIds))
      .slice(0, limit || undefined),
);

export const filterTipsWithFilters = memo(
  (tips: Tips, filters?: { readonly searchText?: string; readonly authorFilter?: string }) =>
    toList(tips).filter(
      (tip) => matchTipsByName(tip, filters?.searchText) && matchTipsByAuthorName(tip, filters?.authorFilter),
    ),
);
