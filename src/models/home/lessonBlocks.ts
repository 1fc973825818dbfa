import { getWidgetCarouselBlocList } from '#/models/app-context/homeWidgets';
import { createSelector } from '#/models/helpers/createSelector';
import type { Lessons } from '#/models/lessons/lesson';
import { LESSON_CAROUSEL_BLOCLIST as BLOCKS, CONTENT_FILTERS } from '#/models/lessons/lessonEnums';
import {
  getLessonFilterFromCarouselItem,
  getLessonsByBlockCarouselType,
  getOrderedLessonCarouselTabs,
} from '#/models/lessons/lists/carousels';
import { filterLessonsOnlyAvailableInTracks } from '#/models/lessons/lists/filters';
import { getAllOngoingLessons, getFavoriteLessons, getRegisteredLessons } from '#/models/lessons/lists/learnerLessons';
import { getAllAvailableLessons } from '#/models/lessons/mergedLessons';
import { getLessonsActivities } from '#/models/lessons/selectors';
import { getIdSetOfRegisteredCapsules } from '#/models/sessions/participation';
import { getFavoritePlaylistTrack } from '#/models/tracks/selectors';
import type { RootState } from '#/store/types';

/** The available lessons that may be offered outside their tracks. */
export const getStandaloneLessons = (state: RootState) =>
  filterLessonsOnlyAvailableInTracks(getAllAvailableLessons(state));

/** The blocks that the organisation chose. There are none without lessons. */
export function getLessonsAvailableTabs(state: RootState) {
  const lessons = getAllAvailableLessons(state);
  return lessons.length ? getOrderedLessonCarouselTabs(lessons, getWidgetCarouselBlocList(state)) : undefined;
}

export const getMyLessonsAvailableTabs = createSelector(
  [
    (state: RootState) => getRegisteredLessons(state).length > 0,
    (state: RootState) => getAllOngoingLessons(state).length > 0,
    (state: RootState) => getFavoriteLessons(state).length > 0,
  ],
  (hasSessions, hasOngoing, hasFavorites): readonly string[] => [
    ...(hasSessions ? [BLOCKS.INCOMING_SESSIONS] : []),
    ...(hasOngoing ? [BLOCKS.ONGOING] : []),
    ...(hasFavorites ? [BLOCKS.FAVORITE] : []),
  ],
);

const blockInputs = [
  (_: RootState, lessons: Lessons) => lessons,
  getLessonsActivities,
  getFavoritePlaylistTrack,
  getIdSetOfRegisteredCapsules,
] as const;

/** Those of `lessons` that a block shows, in its order. */
export const getBlockLessons = createSelector(
  [...blockInputs, (_: RootState, _lessons: Lessons, block: string | undefined) => block],
  getLessonsByBlockCarouselType,
);

const SLIDE_ORDER = [
  BLOCKS.FEATURED,
  BLOCKS.BEST_RATINGS,
  BLOCKS.MOST_VIEWED,
  BLOCKS.INCOMING_SESSIONS,
  BLOCKS.ONGOING,
  BLOCKS.FAVORITE,
];

const LESSONS_PER_SLIDE = 3;

/** A slide for each allowed block that has lessons. Their order is fixed, whatever that of `allowedBlocks`. */
export const getCarouselSlides = createSelector(
  [...blockInputs, (_: RootState, _lessons: Lessons, allowedBlocks: readonly string[]) => allowedBlocks],
  (lessons, activities, favorites, registeredIds, allowedBlocks) =>
    SLIDE_ORDER.filter((type) => allowedBlocks.includes(type) && (type !== BLOCKS.FAVORITE || favorites))
      .map((type) => {
        const items = getLessonsByBlockCarouselType(lessons, activities, favorites, registeredIds, type);
        return { type, items: items.slice(0, LESSONS_PER_SLIDE) };
      })
      .filter(({ items }) => items.length > 0),
);

/** The social filter under which the lesson list shows all of a block. */
export const getBlockFilter = (block: string | undefined) =>
  block === BLOCKS.INCOMING_SESSIONS ? CONTENT_FILTERS.INCOMING_SESSIONS : getLessonFilterFromCarouselItem(block);
