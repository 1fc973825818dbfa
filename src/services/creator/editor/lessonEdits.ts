/*
 * Defines the actions that edit the lesson's own fields, as opposed to its chapters, pages or
 * quizzes. Most are one-field setters made with `set`; the others compute their change from the
 * current lesson. `onLesson` actions take the lesson first and then their arguments, `atLesson`
 * actions take one record that contains the lesson, and both end in `updateLocalLesson`. Actions
 * wrapped in `withoutResult` give nothing back when dispatched.
 */
import type { CreatorLesson } from '#/models/creator/creatorLesson';
import { change } from '#/models/creator/editor/change';
import { append, distinct } from '#/models/creator/editor/lists';
import { type Collection, toList, upsert } from '#/models/helpers/collections';
import type { Lesson, LessonCode, LessonCondition, TrackOrganization } from '#/models/lessons/lesson';
import type { AvailabilityMode } from '#/models/lessons/lessonEnums';
import type { Id, IsoDate, Maybe } from '#/models/types';
import type { Thunk } from '#/store/types';
import { atLesson, onLesson, setterOf } from './edits';
import type { LessonEdit } from './updateLocalLesson';

type Identified = { readonly _id: Id };

/**
 * The part's type is fixed first, so that `set('rank')` can infer the field and accept only values
 * of that field's type.
 */
const set = setterOf<CreatorLesson>();

// What it is

export const updateLessonTitle = atLesson(({ title }: { title: string }) => ({ title }));
export const updateLessonSummary = atLesson(({ summary }: { summary: string }) => ({ summary }));
export const updateLessonImages = onLesson(set('images'));
/**
 * Setting the field to undefined removes the key from the stored lesson.
 */
export const removeLessonImages = onLesson(() => ({ images: undefined }));
export const updateLessonLevel = onLesson(set('level'));
export const updateLessonSource = withoutResult(onLesson(set('source')));
/**
 * Without a category the field becomes null, not undefined, so the key stays on the lesson and
 * says that there is none.
 */
export const updateLessonCategory = onLesson((category?: Maybe<Identified>) => ({ category: category?._id ?? null }));
export const updateLessonCategories = onLesson((ids: Collection<Id>) => ({ categories: toList(ids) }));
export const updateLessonCreator = onLesson((ids: Collection<Id>) => ({ authors: toList(ids) }));
export const updateLessonCreatorGroup = onLesson(set('_creatorGroupId'));
/**
 * Replaces the related lessons and keeps the other related content.
 */
export const updateLessonRecommandations = onLesson((lessons: Collection<Lesson>) => ({ relatedContent }) => ({
  relatedContent: { ...relatedContent, lessons: toList(lessons) },
}));

// Who reaches it, and when. A new mode drops the prerequisites, and keeps the date.

export const updateLessonVisibility = onLesson(set('visibility'));
export const updateLessonAccessGroups = onLesson(set('_accessingUserGroupIds'));
export const updateSharedAccess = onLesson(set('sharedAccess'));
export const updateLessonFeaturedDate = onLesson(set('featuredDate'));
export const updateActivatedOnQrCodeOnly = onLesson(set('activatedOnQrCodeOnly'));

export const updateLessonVisibilityMode = onLesson((mode: AvailabilityMode) => (lesson) => toVisibility(lesson, mode));
export const updateLessonActivationMode = onLesson((mode: AvailabilityMode) => (lesson) => toActivation(lesson, mode));
/**
 * Both halves are computed from the same lesson and write different fields, so their order does
 * not matter.
 */
export const updateLessonActivationAndVisibilityMode = atLesson(
  ({ visibility, activation }: Record<'visibility' | 'activation', AvailabilityMode>) =>
    (lesson) => ({ ...toVisibility(lesson, visibility), ...toActivation(lesson, activation) }),
);

export const updateVisibilityCompletion = onCondition('visibilityCondition', withPrerequisites);
export const updateActivationCompletion = onCondition('activationCondition', withPrerequisites);
export const updateVisibilityStartDate = onCondition('visibilityCondition', withStartDate);
export const updateActivationStartDate = onCondition('activationCondition', withStartDate);

/** Replaces the bar codes, and keeps the codes of other kinds. */
export const updateLessonBarCodes = withoutResult(
  onLesson((codes: readonly LessonCode[]) => ({ barcodes }) => ({
    barcodes: [...toList(barcodes).filter(({ barCodeType }) => barCodeType !== 'barcode'), ...codes],
  })),
);
export const addLessonBarCodes = withoutResult(
  onLesson((code: LessonCode) => ({ barcodes }) => ({ barcodes: append(barcodes, code) })),
);

// How it is played

export const updateLessonRegistrationMode = onLesson(set('registrationMode'));
export const updatePlayMode = onLesson(set('playMode'));
export const updateValidationThreshold = onLesson(set('validationThreshold'));
export const updateMaxRetry = onLesson(set('maxRetry'));
export const updateRankingMode = onLesson(set('rankingMode'));
export const updateForumDisable = onLesson(set('forumDisable'));
export const updateLiveDisableForLesson = onLesson(set('disableLiveCreationInApp'));

// Its place in tracks

export const updateRank = onLesson(set('rank'));

export const updateLessonOnlyInTrackVisibility = atLesson(
  ({ onlyAvailableInTracks }: { onlyAvailableInTracks: boolean }) => ({
    onlyAvailableInTracks,
  }),
);

/**
 * The record also holds the lesson, so the two fields are picked by name, which also maps them to
 * their stored names. Leaving out `trackOrganisation` clears the places that the lesson had.
 */
export const updateLessonTracks = atLesson(
  (tracks: { accessingTrackIds: readonly Id[]; trackOrganisation?: readonly TrackOrganization[] }) => ({
    _accessingTrackIds: tracks.accessingTrackIds,
    _trackOrganization: tracks.trackOrganisation,
  }),
);

/** Also puts the lesson into the track. Its rank there stays. */
export const updateLessonSubTrack = withoutResult(
  onLesson((track: Identified, subTrack: Identified) => ({ _accessingTrackIds, _trackOrganization: places }) => {
    const isInTrack = ({ _trackId }: TrackOrganization) => _trackId === track._id;
    // The old place is spread first, so its rank survives while the ids are overwritten: rank 4 in
    // track `a` is still 4 after a change of sub-track. If there is no old place, the new one has
    // no rank.
    const place = { ...places?.find(isInTrack), _trackId: track._id, _subTrackId: subTrack._id };
    // `distinct` keeps the track from being listed twice when the lesson is already in it.
    return {
      _accessingTrackIds: distinct(append(_accessingTrackIds, track._id)),
      _trackOrganization: upsert(places, place, isInTrack),
    };
  }),
);

/** Its place in the track is remembered. */
export const removeAccessingTrackId = withoutResult(
  onLesson((track: Identified) => ({ _accessingTrackIds }) => ({
    _accessingTrackIds: toList(_accessingTrackIds).filter((id) => id !== track._id),
  })),
);

// What other systems know it by

export const updateExternalId = onLesson(set('_externalId'));
export const updateExternalCourseId = onLesson(set('_externalCourseId'));
export const updateExternalSessionLmsId = onLesson(set('_externalSessionLmsId'));
export const updateExternalSessionTmsId = onLesson(set('_externalSessionTmsId'));
export const updateExternalActionTmsId = onLesson(set('_externalActionTmsId'));
export const updateExternaleActionScoId = onLesson(set('_externalActionScoId'));
export const updateExternalCentralReference = onLesson(set('centralReference'));
export const updateLessonInternalUrl = onLesson(set('url'));
export const updateLessonLmsBaseUrl = onLesson(set('lmsBaseUrl'));

/**
 * The emptied prerequisites go through `withPrerequisites`, which leaves the start date in the
 * condition.
 */
const toVisibility = ({ visibilityCondition }: CreatorLesson, visibilityMode: AvailabilityMode) => ({
  visibilityMode,
  visibilityCondition: withPrerequisites(visibilityCondition, []),
});

const toActivation = ({ activationCondition }: CreatorLesson, activationMode: AvailabilityMode) => ({
  activationMode,
  activationCondition: withPrerequisites(activationCondition, []),
});

/**
 * Reads and writes the same field, so one edit serves both conditions. It has to remain a function
 * declaration: the exports above call it while the module loads, and a `const` down here would not
 * be initialised yet.
 */
function onCondition<Value>(
  field: 'visibilityCondition' | 'activationCondition',
  edit: (condition: LessonCondition | undefined, value: Value) => LessonCondition,
) {
  return onLesson((value: Value) => (lesson) => ({ [field]: edit(lesson[field], value) }));
}

/**
 * Replaces the whole list of prerequisites and keeps the rest of the condition. The ids `a` and
 * `b` become `{ _id: 'a' }` and `{ _id: 'b' }`, and a missing condition is created.
 */
function withPrerequisites(condition: LessonCondition | undefined, lessonIds: readonly Id[]): LessonCondition {
  return { ...condition, completion: { ...condition?.completion, capsules: lessonIds.map((_id) => ({ _id })) } };
}

/**
 * An undefined date takes the start date away, and the prerequisites stay.
 */
function withStartDate(condition: LessonCondition | undefined, startDate: IsoDate | undefined) {
  return change(condition, { startDate });
}

/**
 * The braces around the dispatch drop its result, so callers cannot come to depend on it. The edit
 * is only built once the thunk is dispatched. This too is called while the module loads and relies
 * on being hoisted.
 */
function withoutResult<Args extends unknown[]>(edit: (...args: Args) => LessonEdit) {
  return (...args: Args): Thunk =>
    (dispatch) => {
      dispatch(edit(...args));
    };
}
