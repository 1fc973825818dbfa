import { type Collection, toList } from '#/models/helpers/collections';
import { memo } from '#/models/helpers/memo';
import { searchEqual } from '#/models/helpers/search';
import { getI18nValueForCurrentLang } from '#/models/helpers/translatedValues';
import type { ById, Maybe } from '#/models/types';
import { getUserDisplayName } from '#/models/user/displayNames';
import type { UserProfile } from '#/models/user/userProfile';
import type { CreatorLessons } from '../creatorLesson';
import { compareFigures, type Direction, sortRows } from './sortRows';

/** One user's work in one track, as the server counts it. */
export type TrackStats = {
  readonly _id?: { readonly user?: UserProfile };
  /** A lesson may be listed more than once. */
  readonly lessons?: CreatorLessons;
  readonly nbLessonsActive?: number;
  readonly nbLessonsAchieved?: number;
  readonly nbLessonsSucceeded?: number;
  readonly nbDistinctLessonsSucceeded?: number;
  readonly nbDistinctLessonsAchieved?: number;
  readonly nbLessonsInTrack?: number;
};

export type TrackStatsRow = ReturnType<typeof toRow>;

export const getTrackStatsDataTableData = memo(
  (
    stats: Collection<TrackStats>,
    searchText: Maybe<string>,
    usersById: Maybe<ById<UserProfile>>,
    sortKey: keyof TrackStatsRow,
    sortDirection: Direction,
    lang?: string,
  ) => {
    const rows = formatTrackStatsDataTableData(filterTrackStatsDataTableData(stats, searchText), usersById, lang);
    return sortTrackStatsDataTableData(rows, sortKey, sortDirection);
  },
);

export const filterTrackStatsDataTableData = memo((stats: Collection<TrackStats>, searchText: Maybe<string>) =>
  toList(stats).filter((entry) => matchSearchValueForTrackStatsUserEmail(entry, searchText)),
);

export const formatTrackStatsDataTableData = memo(
  (stats: Collection<TrackStats>, usersById?: Maybe<ById<UserProfile>>, lang?: string) =>
    toList(stats).map((entry) => toRow(entry, usersById, lang)),
);

export const sortTrackStatsDataTableData = memo(
  (rows: readonly TrackStatsRow[], key: keyof TrackStatsRow, direction: Direction) =>
    sortRows(rows, key, direction, compareFigures),
);

const matchSearchValueForTrackStatsUserEmail = ({ _id }: TrackStats, searchText: Maybe<string>) =>
  searchEqual(_id?.user?.email, searchText);

function toRow(stats: TrackStats, usersById: Maybe<ById<UserProfile>>, lang: string | undefined) {
  const named = stats._id?.user;
  const user = named && (usersById?.[named._id] ?? named);
  const lessons = toList(stats.lessons).filter(
    ({ _id }, index, all) => all.findIndex((lesson) => lesson._id === _id) === index,
  );
  const titles = lessons.map((source) => getI18nValueForCurrentLang({ source, keyName: 'title', lang }) || '?');
  const success = lessons.length && (100 * (stats.nbDistinctLessonsSucceeded ?? 0)) / lessons.length;
  return {
    user,
    email: getUserDisplayName(user) || '-',
    lessons: titles.join(', ') || '-',
    nbLessonsActive: stats.nbLessonsActive,
    nbLessonsAchieved: stats.nbLessonsAchieved,
    nbLessonsSucceeded: stats.nbLessonsSucceeded,
    trackSuccess: `${Number(success.toFixed(2))}%`,
    trackProgress: `${stats.nbDistinctLessonsAchieved ?? 0} / ${stats.nbLessonsInTrack ?? 0}`,
  };
}
