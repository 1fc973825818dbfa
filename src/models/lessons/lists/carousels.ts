import { memo } from '#/models/helpers/memo';
import type { Track } from '#/models/tracks/track';
import type { Id } from '#/models/types';
import type { Lessons } from '../lesson';
import { LESSON_CAROUSEL_BLOCLIST as BLOCKS, CONTENT_FILTERS, type SocialFilter } from '../lessonEnums';
import { getFeaturedLessons, hasFeaturedLessons } from './featuredLessons';
import { filterFromTrack } from './filters';
import { filterRegisteredLessons, getSortedOngoingLessons } from './learnerLessons';
import { type Activities, getMostViewedLessons, getTopRatedLessons } from './popularLessons';

/** Block types come from the organisation's configuration: one that is unknown shows all lessons. */
export function getLessonsByBlockCarouselType(
  lessons: Lessons,
  activities: Activities | undefined,
  favoriteTrack: Track | undefined,
  registeredLessonIds: ReadonlySet<Id> | undefined,
  blockType: string | undefined,
): Lessons {
  switch (blockType) {
    case BLOCKS.BEST_RATINGS:
      return getTopRatedLessons(lessons, activities);
    case BLOCKS.MOST_VIEWED:
      return getMostViewedLessons(lessons, activities);
    case BLOCKS.FEATURED:
      return getFeaturedLessons(lessons);
    case BLOCKS.FAVORITE:
      return filterFromTrack(lessons, favoriteTrack?._id);
    case BLOCKS.ONGOING:
      return getSortedOngoingLessons(lessons);
    case BLOCKS.INCOMING_SESSIONS:
      return filterRegisteredLessons(lessons, registeredLessonIds);
    default:
      return lessons;
  }
}

/** The blocks that are worth a tab: the featured first, the most viewed second, the others as they were given. */
export const getOrderedLessonCarouselTabs = memo(
  <Type extends string>(lessons: Lessons | undefined, blockTypes: readonly Type[] | undefined) =>
    blockTypes
      ?.filter((type) => (type === BLOCKS.FEATURED ? hasFeaturedLessons(lessons) : lessons?.length))
      .sort((a, b) => tabRank(a) - tabRank(b)),
);

/** The filter with which a block's "show more" opens the lesson list. */
export const getLessonFilterFromCarouselItem = (blockType: string | undefined) => FILTER_OF_BLOCK.get(blockType);

const tabRank = (type: string) => (type === BLOCKS.FEATURED ? 0 : type === BLOCKS.MOST_VIEWED ? 1 : 2);

const FILTER_OF_BLOCK = new Map<string | undefined, SocialFilter>([
  [BLOCKS.FEATURED, CONTENT_FILTERS.FEATURED],
  [BLOCKS.BEST_RATINGS, CONTENT_FILTERS.TOP_RATED],
  [BLOCKS.MOST_VIEWED, CONTENT_FILTERS.MOST_VIEWED],
  [BLOCKS.ONGOING, CONTENT_FILTERS.ACTIVE],
  [BLOCKS.FAVORITE, CONTENT_FILTERS.FAVORITE],
]);
