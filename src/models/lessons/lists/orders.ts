import { getNbrOfListStringInSet } from '#/models/helpers/collections';
import { alphabeticStringComparator, type SortDirection, sortByText } from '#/models/helpers/comparators';
import { memo } from '#/models/helpers/memo';
import { getI18nValueForCurrentLang } from '#/models/helpers/translatedValues';
import type { Track } from '#/models/tracks/track';
import type { Lesson, Lessons } from '../lesson';
import { memoIgnoringProgress } from './ignoringProgress';
import { getLessonRank } from './trackOrganization';

/** The app's current language, in which titles are compared. */
export type Lang = string | undefined;

export type LessonComparator = (a: Lesson, b: Lesson) => number;

type SortType = 'title' | 'lastUpdate';

/** A to Z. */
export const sortLessonsByTitle = memoIgnoringProgress(
  (lessons: Lessons, lang: Lang): Lessons => sortTitles(lessons, 'ASC', lang),
);

/** The unranked first, then by rank in the track. Ties, and so all lessons without a track, go from Z to A. */
export const sortLessonsByRank = memoIgnoringProgress(
  (lessons: Lessons, track: Track | undefined, lang: Lang): Lessons => {
    const byTitle = sortTitles(lessons, 'DESC', lang);
    return track ? byTitle.sort((a, b) => compareRanks(a, b, track)) : byTitle;
  },
);

/** An unknown sort type leaves the order as it is. */
export const sortLessonsBySortType = memo(
  (lessons: Lessons, sortType: SortType | undefined, sortDirection: SortDirection | undefined, lang: Lang): Lessons => {
    const comparator = sortTypeComparator({ sortType, sortDirection, lang });
    return comparator ? [...lessons].sort(comparator) : lessons;
  },
);

export const sortLessonsByCriteria = memo((lessons: Lessons, key: keyof Lesson): Lessons => {
  const getText = (lesson: Lesson) => String(lesson[key] ?? '').toLowerCase();
  return [...lessons].sort((a, b) => compareCodeUnits(getText(a), getText(b)));
});

/** The most shared tracks first, then the most shared categories; equally similar lessons are shuffled. */
export const sortLessonsBySharedSimilaritiesWithOtherLesson = memo(
  (lessons: Lessons, reference: Lesson | undefined): Lessons => {
    if (!reference) return lessons;
    const tracks = new Set(reference._accessingTrackIds);
    const categories = new Set(reference.categories);
    return lessons
      .map((lesson) => ({
        lesson,
        tracks: getNbrOfListStringInSet({ list: lesson._accessingTrackIds, set: tracks }),
        categories: getNbrOfListStringInSet({ list: lesson.categories, set: categories }),
        luck: Math.random(),
      }))
      .sort((a, b) => b.tracks - a.tracks || b.categories - a.categories || a.luck - b.luck)
      .map(({ lesson }) => lesson);
  },
);

/** Z to A by default. */
export const lessonAlphaComparator =
  (sortDirection: SortDirection = 'DESC', lang?: Lang): LessonComparator =>
  (a, b) =>
    alphabeticStringComparator({ string1: getTitle(a, lang), string2: getTitle(b, lang), sortDirection });

/** Newest first by default. */
export const lessonLastUpdatedComparator =
  (sortDirection: SortDirection = 'DESC'): LessonComparator =>
  (a, b) =>
    sortDirection === 'ASC' ? sortByLastUpdate(b, a) : sortByLastUpdate(a, b);

export const lessonRankComparator =
  (sortDirection?: SortDirection, lang?: Lang) => (a: Lesson, b: Lesson, track?: Track) =>
    compareRanks(a, b, track) || lessonAlphaComparator(sortDirection, lang)(a, b);

export function sortTypeComparator({
  sortType,
  sortDirection,
  lang,
}: {
  sortType?: SortType;
  sortDirection?: SortDirection;
  lang?: Lang;
}): LessonComparator | undefined {
  if (sortType === 'lastUpdate') return lessonLastUpdatedComparator(sortDirection);
  return !sortType || sortType === 'title' ? lessonAlphaComparator(sortDirection, lang) : undefined;
}

/** By the lessons' own `rank`: the unranked first, the newest of them at the top. */
export const sortByRank: LessonComparator = (a, b) =>
  a.rank || b.rank ? (a.rank || 0) - (b.rank || 0) : sortByLastUpdate(a, b);

export const sortByLastUpdate: LessonComparator = (a, b) => latestFirst(a.lastUpdate, b.lastUpdate);

/** For ISO dates. A missing one is the oldest. */
export const latestFirst = (a: string | undefined, b: string | undefined) => compareCodeUnits(b ?? '', a ?? '');

const compareCodeUnits = (a: string, b: string) => (a === b ? 0 : a < b ? -1 : 1);

function compareRanks(a: Lesson, b: Lesson, track: Track | undefined) {
  const rankA = getLessonRank(a, track);
  const rankB = getLessonRank(b, track);
  return rankA && rankB ? rankA - rankB : Number(Boolean(rankA)) - Number(Boolean(rankB));
}

const getTitle = (lesson: Lesson, lang: Lang) => getI18nValueForCurrentLang({ source: lesson, keyName: 'title', lang });

const sortTitles = (lessons: Lessons, direction: SortDirection, lang: Lang) =>
  sortByText(lessons, (lesson) => getTitle(lesson, lang), direction);
