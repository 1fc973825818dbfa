/*
 * Joins tracks with the lessons that name them, to tell which tracks have content, how far the
 * learner is and what a filtered screen lists. `getAllFilteredTracks` starts from the tracks with
 * content, narrows them by category in `filterTracks`, and passes them to
 * `sortTracksBySocialFilter`, which sorts them and may narrow them again by progress. The progress
 * functions take the lessons as an argument, so their caller decides whether hidden ones count.
 */
import { type Filters, getFilters } from '#/models/app-context/filters';
import type { Category } from '#/models/categories/category';
import { getCategory } from '#/models/categories/categoryTree';
import { getCategoriesById } from '#/models/categories/selectors';
import type { FilterKey } from '#/models/filters/filterKeys';
import { EMPTY_LIST, isEmpty } from '#/models/helpers/collections';
import { createSelector } from '#/models/helpers/createSelector';
import { memo } from '#/models/helpers/memo';
import type { Lessons } from '#/models/lessons/lesson';
import { CONTENT_FILTERS } from '#/models/lessons/lessonEnums';
import { getLessonsOfTrack } from '#/models/lessons/lists/filters';
import { getAchievedLessonsInLessons, isLessonOngoing } from '#/models/lessons/lists/learnerLessons';
import { getAllAvailableLessons, getAllLessons } from '#/models/lessons/mergedLessons';
import type { ById, Id } from '#/models/types';
import type { RootState } from '#/store/types';
import { getEnabledTracks } from './selectors';
import type { Track, Tracks } from './track';
import { isIntroductionTrack } from './trackFields';
import { getTracksFromCategory, sortByName } from './trackLists';

/** The enabled tracks that lead to a lesson the learner may see, the introductions left out. */
export const getTracksWithContent = createSelector(
  [getEnabledTracks, getAllAvailableLessons],
  (tracks, lessons): Tracks =>
    tracks.filter((track) => !isIntroductionTrack(track) && getLessonsOfTrack(lessons, track._id).length > 0),
);

/** Hidden lessons count. */
export const getNbrOfLessonsInTrack = (state: RootState, trackId: Id | undefined) =>
  getLessonsOfTrack(getAllLessons(state), trackId).length;

/** True for a track without lessons. */
export const isTrackAchieved = (trackId: Id, lessons: Lessons) =>
  getLessonsOfTrack(lessons, trackId).every((lesson) => lesson.lessonAchieved);

export const getAllAchievedTracks = memo(
  (tracks: Tracks, lessons: Lessons): Tracks => tracks.filter(({ _id }) => isTrackAchieved(_id, lessons)),
);

/**
 * One ongoing lesson is enough. A track without lessons is not ongoing, as `some` is false for an
 * empty list.
 */
export const getAllOngoingTracks = memo(
  (tracks: Tracks, lessons: Lessons): Tracks =>
    tracks.filter(({ _id }) => getLessonsOfTrack(lessons, _id).some(isLessonOngoing)),
);

/** The tracks of the screen that keeps its filters under `filterKey`. */
export function getAllFilteredTracks(state: RootState, filterKey: FilterKey): Tracks {
  const tracks = getTracksWithContent(state);
  const filters = getFilters(state, filterKey);
  // Unfiltered tracks keep the rank order of `enabledTracks`; past this line they are sorted by
  // name.
  if (isEmpty(filters)) return tracks;
  // The lessons are the same available ones that `getTracksWithContent` uses, so an unfinished
  // lesson the learner cannot see does not keep a track from counting as achieved.
  return sortTracksBySocialFilter({
    tracks: filterTracks(tracks, getCategoriesById(state), filters),
    allLessons: getAllAvailableLessons(state),
    socialFilter: filters.social,
  });
}

/**
 * The sub-category wins over the category. The final `true` includes child categories, so a parent
 * also lists the tracks of its children. When no category is found, the tracks come back
 * unfiltered.
 */
export const filterTracks = (
  tracks: Tracks,
  categoriesById: ById<Category> | undefined,
  filters: Filters | undefined,
) => getTracksFromCategory(tracks, getCategory(filters?.subCategoryId || filters?.categoryId, categoriesById), true);

export function sortTracksBySocialFilter({
  tracks,
  allLessons,
  socialFilter,
}: {
  tracks: Tracks;
  allLessons: Lessons;
  socialFilter?: Filters['social'];
}): Tracks {
  switch (socialFilter) {
    // Sorting comes first, and the filter after it keeps that order.
    case CONTENT_FILTERS.ACTIVE:
      return getAllOngoingTracks(sortByName(tracks), allLessons);
    case CONTENT_FILTERS.ACHIEVED:
      return getAllAchievedTracks(sortByName(tracks), allLessons);
    // These filters list no track, whatever the category. Without these cases they would reach the
    // default and list every track given.
    case CONTENT_FILTERS.INCOMING_SESSIONS:
    case CONTENT_FILTERS.FAVORITE:
    case CONTENT_FILTERS.FEATURED:
      return EMPTY_LIST;
    // Also reached when only a category is chosen and `socialFilter` is undefined.
    default:
      return sortByName(tracks);
  }
}

/** How far the learner is in a track, among `lessons`. */
export function getTrackProgress(track: Track, lessons: Lessons | undefined) {
  const own = getLessonsOfTrack(lessons, track._id);
  const achieved = getAchievedLessonsInLessons(own).length;
  // One achieved lesson of three gives 33. The check on the length avoids NaN from 0 / 0. Rounding
  // can reach 100 early: 299 of 300 gives 100, so only `achieved === total` tells that nothing is
  // left.
  return { achieved, total: own.length, percent: own.length ? Math.round((achieved / own.length) * 100) : 0 };
}
