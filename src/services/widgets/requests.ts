import { hasId, isRecord, listOf } from '#/models/helpers/shapes';
import type { Contributor, GlobalStats, RankingEntry } from '#/models/home/widgetData';
import { apiRequest } from '../request/apiRequest';
import { path } from '../request/path';

export const fetchAuthorSmallWidgetDataUrl = () =>
  apiRequest<readonly Contributor[]>({ scope: 'user', path: path`/widgets/author-small`, accepts: listOf(hasId) });

export const fetchGlobalStatsSmallWidgetDataUrl = () =>
  apiRequest<GlobalStats>({ scope: 'user', path: path`/widgets/global-stats-small`, accepts: isRecord });

export const fetchRankingSmallWidgetDataUrl = () =>
  apiRequest<readonly RankingEntry[]>({ scope: 'user', path: path`/widgets/ranking-small`, accepts: listOf(isRecord) });
