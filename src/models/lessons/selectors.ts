/*
 * Reads lessons, chapters, activities and loading flags from the store. The three lesson selectors
 * pass their slice through one overlay, which rewrites the track ids of lessons whose favourite
 * state has changed. The overlay is memoized and leaves untouched slices as they are, so that
 * selectors built on these do not recompute without need.
 */
import { indexBy, isEmpty, toList, toListMemo } from '#/models/helpers/collections';
import { memoize } from '#/models/helpers/memo';
import { getFavoriteChanges, getFavoritePlaylistTrack } from '#/models/tracks/selectors';
import type { FavoriteChange } from '#/models/tracks/track';
import type { ById, Id } from '#/models/types';
import type { RootState } from '#/store/types';
import type { Lesson, LessonActivity } from './lesson';

// The slices' own records, by id. Screens read `mergedLessons`, which adds progress and chapters.
export const getCatalogLessons = (state: RootState) => withFavorites(state, state.lessonsCatalog.lessons);
export const getExternalLessons = (state: RootState) => withFavorites(state, state.lessonsExternal.lessons);
export const getPrivateLessons = (state: RootState) => withFavorites(state, state.lessonsPrivate.lessonsPrivate);
export const getChaptersByLesson = (state: RootState) => state.lessonsChapters.chapters;

export const getLessonFromSession = (lessonsById: ById<Lesson> | undefined, session: { _lessonId?: Id } | undefined) =>
  session?._lessonId ? lessonsById?.[session._lessonId] : undefined;

export const isLoadingMainLessons = (state: RootState) => state.lessonsPrivate.loading;
export const isLoadingLessonsCatalog = (state: RootState) => state.lessonsCatalog.loading;
/**
 * Loading and fetched flags look at the private and catalogue slices; the external slice has no
 * part in them.
 */
export const isLoadingAnyLessons = (state: RootState) => isLoadingMainLessons(state) || isLoadingLessonsCatalog(state);
export const hasFetchMainLessons = (state: RootState) => state.lessonsPrivate.hasFetchLessons;
/** Until their list has come, nobody can say that a lesson is gone. One that a link has brought is no list. */
export const hasPrivateLessonList = (state: RootState) => state.lessonsPrivate.since !== null;
export const hasFetchCatalogLessons = (state: RootState) => state.lessonsCatalog.hasFetchLessons;
export const hasFetchAllLessons = (state: RootState) => hasFetchMainLessons(state) && hasFetchCatalogLessons(state);
export const hasFetchAnyLessons = (state: RootState) => hasFetchMainLessons(state) || hasFetchCatalogLessons(state);

export const getLessonsActivities = (state: RootState) => state.lessonsActivity.lessonsActivity;

export const getLessonActivity = (activitiesById: ById<LessonActivity> | undefined, lessonId: Id | undefined) =>
  lessonId ? activitiesById?.[lessonId] : undefined;

export const selectLessonSuggestionsTemp = (state: RootState) =>
  toListMemo(state.lessonsSuggestion.lessonsSuggestionTemp);

/**
 * Without changes the slice's own object is returned, so its identity holds from call to call.
 */
function withFavorites(state: RootState, lessons: ById<Lesson>) {
  const changes = getFavoriteChanges(state);
  return isEmpty(changes) ? lessons : applyFavorites(lessons, changes, getFavoritePlaylistTrack(state)?._id ?? '');
}

/** The learner's favourites count before the server has them. */
const applyFavorites = memoize((lessons: ById<Lesson>, changes: ById<FavoriteChange>, trackId: Id): ById<Lesson> => {
  // Each slice receives all the changes, so one whose lesson is held by another slice is skipped
  // here.
  const changed = toList(changes).flatMap(({ lessonId, isFavorite }) => {
    const lesson = lessons[lessonId];
    if (!lesson) return [];
    // The favourites track is taken out first in either case, so adding it cannot list it twice:
    // with track t, [t, x] becomes [x, t] for a favourite and [x] otherwise.
    const otherIds = (lesson._accessingTrackIds ?? []).filter((id) => id !== trackId);
    return [{ ...lesson, _accessingTrackIds: isFavorite ? [...otherIds, trackId] : otherIds }];
  });
  // Patched lessons are spread last to replace the stored ones under the same id. When no change
  // concerns this slice, the same object goes back and nothing downstream is renewed.
  return changed.length > 0 ? { ...lessons, ...indexBy(changed, '_id') } : lessons;
});
