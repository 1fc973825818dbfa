import { sortCategoryByNbrOfContent } from '#/models/categories/categoryCounts';
import { getCategoriesById, selectRootCategories } from '#/models/categories/selectors';
import { getUsedRootCategories } from '#/models/categories/usedCategories';
import { getLessonsByBlockCarouselType } from '#/models/lessons/lists/carousels';
import { featuredLessons, sortedFeaturedLessons } from '#/models/lessons/lists/featuredLessons';
import { getAllAchievedLessons } from '#/models/lessons/lists/learnerLessons';
import { getAllAvailableLessons } from '#/models/lessons/mergedLessons';
import { shouldShowIntroductionTrack } from '#/models/tracks/introduction';
import {
  getPreviewTracksRecommandationList,
  getRecommandedTracksSortByMandatory,
} from '#/models/tracks/recommendations';
import { getTracksWithContent } from '#/models/tracks/trackContent';
import type { RootState } from '#/store/types';

const CAROUSELS = [
  'lesson-best-rating',
  'lesson-most-view',
  'lesson-featured',
  'favorite-lessons',
  'ongoing-lessons',
  'incoming-sessions',
] as const;

/** Every list that a home with all its widgets asks for. */
export function selectHomeLists(state: RootState) {
  const lessons = getAllAvailableLessons(state);
  const tracks = getTracksWithContent(state);
  const activities = state.lessonsActivity.lessonsActivity;
  return [
    CAROUSELS.map((type) => getLessonsByBlockCarouselType(lessons, activities, undefined, undefined, type)),
    sortedFeaturedLessons(featuredLessons(lessons, getAllAchievedLessons(state))),
    getPreviewTracksRecommandationList(state),
    getRecommandedTracksSortByMandatory(state),
    shouldShowIntroductionTrack(state),
    getUsedRootCategories(state),
    sortCategoryByNbrOfContent(
      selectRootCategories(state),
      getCategoriesById(state),
      state.tips.tips,
      lessons,
      tracks,
      6,
    ),
  ];
}
