import { WIDGETS, type WidgetName } from '#/models/app-context/homeWidgets';
import type { Author } from '#/models/authors/author';
import { canShowLoader } from '#/models/helpers/canShowLoader';
import { EMPTY_LIST } from '#/models/helpers/collections';
import { memo } from '#/models/helpers/memo';
import type { IsoDate } from '#/models/types';
import type { RootState } from '#/store/types';

export type Contributor = Author & { readonly lastCreatorDate?: IsoDate };

export type GlobalStats = {
  readonly nbrOfConnectedUsers?: number;
  readonly nbrOfTips?: number;
  readonly nbrOfLessons?: number;
};

export type RankingEntry = { readonly name?: string; readonly score?: number };

export const getAuthorSmallWidgetData = (state: RootState) => listOf<Contributor>(state, WIDGETS.AUTHOR_SMALL);

export const getGlobalStatsSmallWidgetData = (state: RootState): GlobalStats =>
  state.widgets[WIDGETS.GLOBAL_STATS_SMALL].data;

/** In the order of the ranking. */
export const getRankingSmallWidgetData = (state: RootState) => listOf<RankingEntry>(state, WIDGETS.RANKING_SMALL);

export const isAuthorSmallWidgetLoading = isLoading(WIDGETS.AUTHOR_SMALL);
export const isGlobalStatsSmallWidgetLoading = isLoading(WIDGETS.GLOBAL_STATS_SMALL);
export const isRankingSmallWidgetLoading = isLoading(WIDGETS.RANKING_SMALL);

/** Who published last comes first; at the same date, who has published more. */
export const sortedAuthors = memo((contributors: readonly Contributor[] | undefined) =>
  contributors?.slice().sort((a, b) => {
    const [dateOfA, dateOfB] = [a.lastCreatorDate ?? '', b.lastCreatorDate ?? ''];
    if (dateOfA === dateOfB) return countWorks(b) - countWorks(a);
    return dateOfA > dateOfB ? -1 : 1;
  }),
);

const countWorks = ({ nbLessons, nbTips }: Contributor) => (nbLessons ?? 0) + (nbTips ?? 0);

/** Until its first answer, a widget's data is an empty record. */
function listOf<Item>(state: RootState, name: WidgetName): readonly Item[] {
  const { data } = state.widgets[name];
  return Array.isArray(data) ? data : EMPTY_LIST;
}

function isLoading(name: WidgetName) {
  return (state: RootState) => {
    const { data, loading, hasFetchData } = state.widgets[name];
    return canShowLoader({ data, isLoading: loading, hasFetch: hasFetchData });
  };
}
