/*
 * Arranges the lessons of a track by sub-track, either as one flat list with positions or as
 * groups keyed by sub-track id. The flat list puts each lesson in one sub-track at most, going by
 * its first place in the track; the groups go by all of its places. Ranking comes from
 * `sortLessonsByRank`, and lessons outside the sub-tracks are kept and come last in both ordered
 * results.
 */
import { compact } from '#/models/helpers/collections';
import { sortByText } from '#/models/helpers/comparators';
import { memo } from '#/models/helpers/memo';
import {
  getSubTrack as getSubTrackById,
  sortSubtracksByOrder,
  subTracksSortAlgoByOrder,
} from '#/models/tracks/subTracks';
import type { SubTrack, Track } from '#/models/tracks/track';
import type { ById, Id } from '#/models/types';
import type { Lesson, Lessons } from '../lesson';
import { type Lang, sortLessonsByRank } from './orders';
import { getSubTrack, getSubTrackIds } from './trackOrganization';

/** The group of the lessons outside any sub-track has nothing but `lessons`. */
export type SubTrackGroup = {
  readonly lessons: Lessons;
  readonly subTrackId?: Id;
  readonly rank?: number;
  readonly name?: string;
  readonly subTrackLabel?: string;
};

const NO_SUB_TRACK = '$noSubtrack';

/** A track's lessons in the order of its page, each knowing its place in its sub-track. The others come last. */
export const lessonsWithSubTrack = memo((lessons: Lessons, track: Track | undefined, lang: Lang): Lessons => {
  // Ranking once is enough, since the filters below keep this order within each sub-track.
  const ranked = sortLessonsByRank(lessons, track, lang);
  if (!track) return ranked;
  // Sub-tracks are compared by identity, so the sorted list must hold the same objects that
  // `getSubTrack` finds in the track.
  const laidOut = sortSubtracksByOrder(track.subTracks).flatMap((subTrack) =>
    layOut(
      subTrack,
      ranked.filter((lesson) => getSubTrack(lesson, track) === subTrack),
    ),
  );
  return [...laidOut, ...lessonsWithoutTracks(ranked, track)];
});

/**
 * Without a track no sub-track can be found, so every lesson is kept.
 */
export const lessonsWithoutTracks = memo(
  (lessons: Lessons, track: Track | undefined): Lessons => lessons.filter((lesson) => !getSubTrack(lesson, track)),
);

/** The sub-tracks that hold one of the lessons, by name. */
export const subTracks = memo((lessons: Lessons, track: Track | undefined): readonly SubTrack[] =>
  sortByText([...new Set(compact(lessons.map((lesson) => getSubTrack(lesson, track))))], ({ name }) => name),
);

/** By sub-track id, the others under "withoutsubtrack". A lesson with several places in the track is in each. */
export const groupBySubTrack = memo(
  (lessons: Lessons, track: Track | undefined): ById<Lessons> =>
    groupBy(lessons, (lesson) => {
      const entries = lesson._trackOrganization?.filter((entry) => track && entry?._trackId === track._id);
      // A place without a sub-track counts too: a lesson with one such place and one in a
      // sub-track is in both groups.
      return entries?.length ? entries.map((entry) => entry._subTrackId || 'withoutsubtrack') : ['withoutsubtrack'];
    }),
);

/** By sub-track id, the others under "$noSubtrack". A lesson in several sub-tracks is in each. */
export const groupBySubTrackV2 = memo((lessons: Lessons | undefined, track: Track | undefined): ById<SubTrackGroup> => {
  const groups = groupBy(lessons ?? [], (lesson) => {
    // Places without a sub-track are already dropped here, so a lesson goes under `NO_SUB_TRACK`
    // only if none of its places names one.
    const places = getSubTrackIds(lesson, track);
    return places.length > 0 ? places : [NO_SUB_TRACK];
  });
  return Object.fromEntries(
    Object.entries(groups).map(([subTrackId, lessons]) => {
      if (subTrackId === NO_SUB_TRACK) return [subTrackId, { lessons }];
      // A sub-track that the track does not know still gets its group, with rank and name
      // undefined.
      const { rank, name } = getSubTrackById(subTrackId, track) ?? {};
      return [subTrackId, { lessons, subTrackId, rank, name, subTrackLabel: name }];
    }),
  );
});

export const getSortedLessonsArrayGroupBySubtracks = memo(
  (lessons: Lessons | undefined, track: Track | undefined, lang: Lang): readonly SubTrackGroup[] => {
    // The others are taken out before the sort because they have no rank to be sorted by. If there
    // are none, `compact` removes the gap.
    const { [NO_SUB_TRACK]: others, ...groups } = groupBySubTrackV2(lessons, track);
    return compact([...Object.values(groups).sort(subTracksSortAlgoByOrder), others]).map((group) => ({
      ...group,
      lessons: sortLessonsByRank(group.lessons, track, lang),
    }));
  },
);

/**
 * Works on copies, so the lessons passed in stay unchanged. Of three lessons with two achieved,
 * the first gets a total of 3 and 2 completed, and the third is marked as last. A lone lesson is
 * both first and last.
 */
const layOut = (subTrack: SubTrack, lessons: Lessons): Lessons =>
  lessons.map((lesson, index) => ({
    ...lesson,
    subTrack,
    nbInTrack: index + 1,
    ...(index === 0 && {
      firstOfTrack: true,
      nbTotalInTrack: lessons.length,
      nbCompletedInTrack: lessons.filter(({ lessonAchieved }) => lessonAchieved).length,
    }),
    ...(index === lessons.length - 1 && { lastOfTrack: true }),
  }));

/**
 * A lesson is added once for each key it returns, and each group keeps the order of `lessons`.
 */
function groupBy(lessons: Lessons, getKeys: (lesson: Lesson) => readonly string[]): ById<Lessons> {
  const groups: Record<string, Lesson[]> = {};
  for (const lesson of lessons) {
    for (const key of getKeys(lesson)) {
      groups[key] ??= [];
      groups[key].push(lesson);
    }
  }
  return groups;
}
