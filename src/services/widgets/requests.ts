/*
 * Describes the three widget requests and the shapes their answers must have. The checks are
 * lenient about single fields, which may be left out, but not about the outer form: authors and
 * ranking must be lists.
 */
import { isNumber, isText, listOf, orLeftOut, recordWith } from '#/models/helpers/shapes';
import type { Contributor, GlobalStats, RankingEntry } from '#/models/home/widgetData';
import { apiRequest } from '../request/apiRequest';
import { path } from '../request/path';

const [text, number] = [orLeftOut(isText), orLeftOut(isNumber)];
const pictures = orLeftOut(listOf(recordWith({ url: isText })));
/**
 * Only `_id` is compulsory. A contributor without a name, pictures or counts still passes, so
 * whoever shows one must cope with the gaps.
 */
const isContributor = recordWith({
  _id: isText,
  userName: text,
  firstName: text,
  img: pictures,
  userImg: pictures,
  nbLessons: number,
  nbTips: number,
});

export const fetchAuthorSmallWidgetDataUrl = () =>
  apiRequest<readonly Contributor[]>({
    scope: 'user',
    path: path`/widgets/author-small`,
    accepts: listOf(isContributor),
  });

export const fetchGlobalStatsSmallWidgetDataUrl = () =>
  apiRequest<GlobalStats>({
    scope: 'user',
    path: path`/widgets/global-stats-small`,
    accepts: recordWith({ nbrOfConnectedUsers: number, nbrOfTips: number, nbrOfLessons: number }),
  });

/**
 * A row may lack its name or its score, but an object in place of the list is refused, as the
 * widget test shows with `{ not: 'a list' }`.
 */
export const fetchRankingSmallWidgetDataUrl = () =>
  apiRequest<readonly RankingEntry[]>({
    scope: 'user',
    path: path`/widgets/ranking-small`,
    accepts: listOf(recordWith({ name: text, score: number })),
  });
