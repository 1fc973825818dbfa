/*
 * Works out the lessons a screen shows from the filters stored under its key. The social filter
 * counts twice: first it decides which lessons are let in at all, and at the end it selects or
 * reorders them. In between, category, types and media tags narrow the list and the rest is sorted
 * by title. State is read in the outer functions, while `filterLessons` and
 * `filterLessonsWithAggregator` work on their arguments alone.
 */
import { type Filters, getFilters } from '#/models/app-context/filters';
import type { Category } from '#/models/categories/category';
import { getCategory } from '#/models/categories/categoryTree';
import { getCategoriesById } from '#/models/categories/selectors';
import type { FilterKey } from '#/models/filters/filterKeys';
import { toListMemo } from '#/models/helpers/collections';
import { memo, memoize } from '#/models/helpers/memo';
import { getPreferedLocale } from '#/models/language/selectors';
import type { IntegrationType } from '#/models/launch/integrationTypes';
import { getIdSetOfRegisteredCapsules } from '#/models/sessions/participation';
import { getFavoritePlaylistTrack } from '#/models/tracks/selectors';
import type { Track } from '#/models/tracks/track';
import type { ById, Id } from '#/models/types';
import type { RootState } from '#/store/types';
import { activeLessonSelector } from '../activeLessons';
import { type Actives, isLessonVisibleForLive } from '../availability';
import type { Lessons } from '../lesson';
import { CONTENT_FILTERS } from '../lessonEnums';
import { filterAvailableLessons, getAllLessons, getLessonsIntegrationType } from '../mergedLessons';
import { getLessonsActivities, getPrivateLessons } from '../selectors';
import { getFeaturedLessons } from './featuredLessons';
import { filterFromTrack, filterLessonsByMediaTags, filterLessonsByTypes, getLessonsFromCategory } from './filters';
import { filterAchievedLessons, filterOngoingLessons, filterRegisteredLessons } from './learnerLessons';
import { type Lang, sortLessonsByTitle } from './orders';
import { type Activities, getMostViewedLessons, getTopRatedLessons } from './popularLessons';

/** The lessons of the screen that keeps its filters under `filterKey`. */
export const getAllFilteredLessons = (state: RootState, filterKey: FilterKey) =>
  filterLessonsWithFilters(state, filterKey, getAllLessons(state));

/** These carry no progress. */
export const getPrivateFilteredLessons = (state: RootState, filterKey: FilterKey) =>
  filterLessonsWithFilters(state, filterKey, toListMemo(getPrivateLessons(state)));

export function filterLessonsWithFilters(state: RootState, filterKey: FilterKey, lessons: Lessons): Lessons {
  const filters = getFilters(state, filterKey);
  const actives = activeLessonSelector(state);
  switch (filters.social) {
    case CONTENT_FILTERS.ACTIVE:
      // Ongoing lessons are taken from the whole list without the availability check. The
      // aggregator applies the same filter again after the title sort, which changes nothing more.
      return applyFilters(state, filters, filterOngoingLessons(lessons));
    case CONTENT_FILTERS.ACHIEVED:
      // What the learner has achieved stays on this list once it is hidden, and so carries no record.
      return applyFilters(state, filters, filterAchievedLessons(lessons, actives), actives);
    default:
      return applyFilters(state, filters, filterAvailableLessons(lessons, actives, getLessonsIntegrationType(state)));
  }
}

/**
 * The set of live-usable lessons takes the place of the availability check here, whatever the
 * social filter is.
 */
export const getCreationLiveLessons = (state: RootState, filterKey: FilterKey) =>
  applyFilters(
    state,
    getFilters(state, filterKey),
    getLiveUsableLessons(getAllLessons(state), activeLessonSelector(state), getLessonsIntegrationType(state)),
  );

/**
 * `disableLiveCreationInApp` overrules both other conditions. Otherwise a lesson in live
 * activation mode passes without its visibility being looked at.
 */
export const getLiveUsableLessons = memo(
  (lessons: Lessons, actives: Actives | undefined, integrationType?: IntegrationType): Lessons =>
    lessons.filter(
      (lesson) =>
        !lesson.disableLiveCreationInApp &&
        (lesson.activationMode === 'live' || isLessonVisibleForLive(lesson, actives, integrationType)),
    ),
);

/** Every filter but the social one. A category that is not known narrows nothing. */
export function filterLessons(lessons: Lessons, categoriesById: ById<Category> | undefined, filters: Filters): Lessons {
  // The sub-category wins when both ids are set: with `root` and its child `child` selected, only
  // lessons of `child` stay. The parent id is not tried if the sub-category turns out to be
  // unknown.
  const category = getCategory(filters.subCategoryId || filters.categoryId, categoriesById);
  const ofCategory = getLessonsFromCategory(lessons, category, true);
  return filterLessonsByMediaTags(
    filterLessonsByTypes(ofCategory, toValues(filters.types)),
    toValues(filters.mediaTags),
  );
}

/** Orders by title, then applies the social filter. */
export function filterLessonsWithAggregator(
  lessons: Lessons,
  activities: Activities | undefined,
  favoriteTrack: Track | undefined,
  registeredLessonIds: ReadonlySet<Id> | undefined,
  socialFilter: Filters['social'],
  lang: Lang,
  actives?: Actives,
): Lessons {
  // This has to come first: the filters below keep the title order, and it decides between lessons
  // that tie on views.
  const byTitle = sortLessonsByTitle(lessons, lang);
  switch (socialFilter) {
    case CONTENT_FILTERS.ACTIVE:
      return filterOngoingLessons(byTitle);
    case CONTENT_FILTERS.ACHIEVED:
      return filterAchievedLessons(byTitle, actives);
    case CONTENT_FILTERS.FEATURED:
      return getFeaturedLessons(byTitle);
    case CONTENT_FILTERS.TOP_RATED:
      // Without a limit, this and the most viewed only reorder the list and leave no lesson out.
      return getTopRatedLessons(byTitle, activities);
    case CONTENT_FILTERS.MOST_VIEWED:
      return getMostViewedLessons(byTitle, activities);
    case CONTENT_FILTERS.FAVORITE:
      return filterFromTrack(byTitle, favoriteTrack?._id);
    case CONTENT_FILTERS.INCOMING_SESSIONS:
      return filterRegisteredLessons(byTitle, registeredLessonIds);
    default:
      return byTitle;
  }
}

/**
 * Gathers from the state what the aggregator needs. `actives` is passed on only for the achieved
 * lessons, so that the second run of that filter judges by the same records as the first.
 */
const applyFilters = (state: RootState, filters: Filters, lessons: Lessons, actives?: Actives) =>
  filterLessonsWithAggregator(
    filterLessons(lessons, getCategoriesById(state), filters),
    getLessonsActivities(state),
    getFavoritePlaylistTrack(state),
    getIdSetOfRegisteredCapsules(state),
    filters.social,
    getPreferedLocale(state),
    actives,
  );

/**
 * A single value becomes a list of one, a list is copied, and null becomes undefined. The result
 * is remembered because a new array on each call would look like a changed filter to functions
 * that compare arguments by reference.
 */
const toValues = memoize((value: Filters['types']) => (value ? [value].flat() : undefined));
