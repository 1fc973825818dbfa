import { sortByNumber } from '#/models/helpers/comparators';
import { createSelector } from '#/models/helpers/createSelector';
import { toTime } from '#/models/helpers/dates';
import { memo } from '#/models/helpers/memo';
import type { IntegrationType } from '#/models/launch/integrationTypes';
import { getIdSetOfRegisteredCapsules } from '#/models/sessions/participation';
import { getFavoritePlaylistTrack } from '#/models/tracks/selectors';
import type { Id } from '#/models/types';
import type { RootState } from '#/store/types';
import { activeLessonSelector } from '../activeLessons';
import { type Actives, isLessonActivated } from '../availability';
import type { Lesson, Lessons } from '../lesson';
import { isSessionLesson } from '../lessonFields';
import { getAllAvailableLessons, getAllLessons, getLessonsIntegrationType } from '../mergedLessons';
import { filterAllowedForObjective, filterFromTrack, lessonFilter } from './filters';
import { type Lang, sortLessonsByRank, sortLessonsBySharedSimilaritiesWithOtherLesson } from './orders';

export const isLessonOngoing = ({ lessonActive }: Lesson) => Boolean(lessonActive && lessonActive.achieved !== 100);

export const filterOngoingLessons = lessonFilter(isLessonOngoing);

/** The last one worked on first; those that the server has not dated yet come last. */
export const getSortedOngoingLessons = memo(
  (lessons: Lessons | undefined): Lessons =>
    sortByNumber(filterOngoingLessons(lessons), (lesson) => toTime(lesson.lessonActive?.lastDate)),
);

/** `actives` answers for the lessons that carry no record, such as hidden ones. */
export const filterAchievedLessons = memo(
  (lessons: Lessons | undefined, actives?: Actives): Lessons =>
    lessons?.filter((lesson) => (lesson.lessonActive ?? actives?.[lesson._id])?.achieved === 100) ?? [],
);

export const filterUnachievedLessons = memo(
  (lessons: Lessons | undefined, actives: Actives | undefined): Lessons =>
    lessons?.filter((lesson) => actives?.[lesson._id]?.achieved !== 100) ?? [],
);

/** Drops them. */
export const filterAchieved = lessonFilter((lesson) => !lesson.lessonAchieved);

export const getCompletedLessons = lessonFilter((lesson) => lesson.lessonAchieved);
export const getAchievedLessonsInLessons = getCompletedLessons;

export const filterRegisteredLessons = memo(
  (lessons: Lessons, registeredLessonIds: ReadonlySet<Id> | undefined): Lessons =>
    lessons.filter((lesson) => isSessionLesson(lesson) && registeredLessonIds?.has(lesson._id)),
);

export const getAllOngoingLessons = (state: RootState) => filterOngoingLessons(getAllLessons(state));

export const getAllAchievedLessons = (state: RootState) =>
  filterAchievedLessons(getAllLessons(state), activeLessonSelector(state));

export const getAllUnachievedLessons = (state: RootState) =>
  filterUnachievedLessons(getAllLessons(state), activeLessonSelector(state));

export const getRegisteredLessons = (state: RootState) =>
  filterRegisteredLessons(getAllAvailableLessons(state), getIdSetOfRegisteredCapsules(state));

export const getFavoriteLessons = (state: RootState) =>
  filterFromTrack(getAllAvailableLessons(state), getFavoritePlaylistTrack(state)?._id);

export function isLessonInFavoritesTrack(state: RootState, lesson: Lesson | undefined) {
  const favorites = getFavoritePlaylistTrack(state);
  return Boolean(favorites && lesson?._accessingTrackIds?.includes(favorites._id));
}

/**
 * What its start page would let the learner start, or go on with, at once: nothing that is locked, and no training
 * sessions. Start dates are tested every hour, with those of `getAllAvailableLessons`.
 */
export const getStartableLessons = (state: RootState) =>
  filterStartable(getAllAvailableLessons(state), activeLessonSelector(state), getLessonsIntegrationType(state));

const filterStartable = memo(
  (lessons: Lessons, actives: Actives, integrationType?: IntegrationType): Lessons =>
    lessons.filter((lesson) => !isSessionLesson(lesson) && isLessonActivated(lesson, actives, integrationType)),
);

/** What a timed challenge starts after `currentLesson`. */
export const getNextAvailableLesson = (lessons: Lessons, currentLesson: Lesson | undefined, lang: Lang) =>
  filterAllowedForObjective(filterAchieved(sortLessonsByRank(lessons, undefined, lang))).find(
    ({ _id }) => _id !== currentLesson?._id,
  );

/** Lessons that the learner can see and has not achieved, the most similar first. They may be locked, too. */
export const getSimilarLessons = createSelector(
  [
    (state: RootState) => filterUnachievedLessons(getAllAvailableLessons(state), activeLessonSelector(state)),
    (_: RootState, lesson: Lesson | undefined) => lesson,
    (_: RootState, _lesson: Lesson | undefined, limit?: number) => limit,
  ],
  (lessons, lesson, limit): Lessons => {
    const others = lessons.filter(({ _id }) => _id !== lesson?._id);
    return sortLessonsBySharedSimilaritiesWithOtherLesson(others, lesson).slice(0, limit);
  },
);
