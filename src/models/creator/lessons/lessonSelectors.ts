/*
 * Reads the member's lessons out of the creator state and derives the lists and counts built on
 * them. Two main sources feed these: the own lessons, stored by id, and the bookmarked ones, which
 * are copied and marked as locked. `sortedLessons` orders the former, `allCapsules` joins both
 * with the bookmarked in front, and the narrower lists hand such a selector to `filtered` together
 * with a test.
 */
import { getPage } from '#/models/chapters/chapterPages';
import {
  type Collection,
  EMPTY_LIST,
  EMPTY_MAP,
  extractValuesByKey,
  indexBy,
  toList,
} from '#/models/helpers/collections';
import { createSelector } from '#/models/helpers/createSelector';
import { getPreferedLocale } from '#/models/language/selectors';
import type { ById, Id } from '#/models/types';
import { getMemberLoggedId } from '../account/memberSelectors';
import { type CreatorLesson, type CreatorLessons, isOnline } from '../creatorLesson';
import type { CreatorState } from '../creatorState';
import type { Member } from '../rights/authorisation';
import { allCapsules, ascSortedLessonsMap, getNbLessonInProgress, getNbLessonOnline } from './lessonCollections';

/**
 * The fallback is one shared constant, so a state without lessons gives the same reference on
 * every call instead of a new object.
 */
export const selectLessons = (state: CreatorState): ById<CreatorLesson> => state.memberLesson?.lessons ?? EMPTY_MAP;

/** The moment up to which the list is known to be current. */
export const getLessonsSince = (state: CreatorState) => state.memberLesson?.since;

export const getLessonById = (state: CreatorState, lessonId: Id) => selectLessons(state)[lessonId];

export const lessonSelector = getLessonById;

/** The lesson as it was before local edits. */
export const selectOriginalLesson = (state: CreatorState, lessonId: Id) =>
  state.memberLesson?.originalLessons?.[lessonId] ?? getLessonById(state, lessonId);

export const selectLessonsForExternalId = createSelector(
  [selectLessons, (_: CreatorState, externalId: string) => externalId],
  (lessons, externalId): CreatorLessons => toList(lessons).filter(({ _externalId }) => _externalId === externalId),
);

export const getConnectedUsersFromLesson = (state: CreatorState, lessonId: Id) =>
  state.memberLesson?.connectedUsers?.[lessonId];

export const selectLessonModifications = (state: CreatorState) => state.memberLesson?.modifications;

export const videoSelector = (state: CreatorState, lessonId: Id, chapterIndex: number, page?: number) =>
  getPage(getLessonById(state, lessonId)?.chapters?.[chapterIndex], page)?.video?.[0];

/** The lessons of other organisations. They can be read, not changed. */
export const getBookmarkedCapsules = createSelector(
  [(state: CreatorState) => state.memberLesson?.bookmarkedCapsules?.data],
  (lessons): CreatorLessons =>
    toList(lessons)
      .filter(isPastDraft)
      .map((lesson) => ({ ...lesson, bookmarked: true, locked: true })),
);

export const getBookmarkedCapsulesOnline = filtered(getBookmarkedCapsules, isOnline);

export const getBookmarkedCapsulesSaved = filtered(getBookmarkedCapsules, ({ status }) => status === 'saved');

/** Without the deleted ones, from Z to A. */
export const sortedLessons = (state: CreatorState) =>
  ascSortedLessonsMap(selectLessons(state), getPreferedLocale(state) ?? undefined);

/**
 * The member's own drafts and deleted lessons stay in, as `selectLessons` holds them unfiltered.
 * `getAllSortedLessons` starts from the sorted list, which has no deleted ones.
 */
export const getAllLessons = (state: CreatorState) => allCapsules(getBookmarkedCapsules(state), selectLessons(state));

export const getAllSortedLessons = (state: CreatorState) =>
  allCapsules(getBookmarkedCapsules(state), sortedLessons(state));

/**
 * Only the member's own lessons can drop out here: the bookmarked ones have passed the same test
 * already.
 */
export const getAllLessonsWithoutDraft = filtered(getAllLessons, isPastDraft);

export const getSessionCapulses = filtered(sortedLessons, ({ registrationMode }) => registrationMode === 'session');

/** In the order in which they are stored. */
export const sortedOnlineLessons = filtered(selectLessons, isOnline);

export const sortedLessonsToBeValidatedByAdmin = filtered(
  sortedLessons,
  (lesson) => isOnline(lesson) && lesson.requireOwnerValidation,
);

/**
 * The check on `memberId` matters when no member is known: without it, undefined would match
 * lessons that have no `_creatorId`.
 */
export const getOwnLessonsThatNeedValidation = createSelector(
  [sortedLessonsToBeValidatedByAdmin, getMemberLoggedId],
  (lessons, memberId): CreatorLessons => lessons.filter(({ _creatorId }) => memberId && _creatorId === memberId),
);

export const sortedLessonsWithoutLessonToValidate = filtered(sortedLessons, (lesson) => !lesson.requireOwnerValidation);

/**
 * Together with `sortedLessonsToBeValidatedByAdmin` this splits the sorted online lessons in two,
 * by `requireOwnerValidation`; a missing flag puts a lesson here.
 */
export const getSortedAvailableOnlineLessons = filtered(sortedLessonsWithoutLessonToValidate, isOnline);

export const selectHiearchieCatalogCapsules = (state: CreatorState) =>
  state.memberLesson?.hierarchieCatalog ?? EMPTY_LIST;

/** Each department under its own name. */
export const selectDistinctCreatorGroupFromCatalogCapsules = createSelector(
  [selectHiearchieCatalogCapsules],
  (lessons) => indexBy(extractValuesByKey(lessons, 'department')),
);

export const getNbrOfAllLessonsInProgress = (state: CreatorState) => getNbLessonInProgress(getAllLessons(state));

/**
 * Bookmarked lessons count too: one of them and three own ones online give 4.
 */
export const getNbrOfAllLessonsOnline = (state: CreatorState) => getNbLessonOnline(getAllLessons(state));

/** The members who have created at least one lesson. */
export const memberHasLesson = createSelector(
  [selectLessons, (_: CreatorState, members: Collection<Member>) => members],
  (lessons, members): readonly Member[] => {
    // A set, so that each member costs one lookup however many lessons there are. It holds
    // creators only, so a co-author does not qualify.
    const creators = new Set(extractValuesByKey(lessons, '_creatorId'));
    return toList(members).filter(({ auth }) => auth?.userId && creators.has(auth.userId));
  },
);

/**
 * A lesson without a status passes, since only these two values are ruled out.
 */
function isPastDraft({ status }: CreatorLesson) {
  return status !== 'draft' && status !== 'deleted';
}

/**
 * Builds a selector that keeps the lessons for which `keep` gives a truthy result. It has to stay
 * a function declaration: constants above call it while the module loads, when a `const` down here
 * would not be initialised yet.
 */
function filtered(
  select: (state: CreatorState) => Collection<CreatorLesson>,
  keep: (lesson: CreatorLesson) => unknown,
) {
  return createSelector([select], (lessons): CreatorLessons => toList(lessons).filter(keep));
}
