/*
 * Tells what keeps a lesson closed, from its activation mode and the learner's progress. One
 * curried check compares the mode, and the blocking checks add a test that the matching condition
 * is still unmet, except for live lessons, where the mode alone decides. The last two selectors go
 * from a lesson's prerequisite ids to the lessons in an index, then to those not yet achieved.
 */
import { compact } from '#/models/helpers/collections';
import { memo } from '#/models/helpers/memo';
import type { IntegrationType } from '#/models/launch/integrationTypes';
import type { ById, Id } from '#/models/types';
import {
  type Actives,
  getIsCompletionValidatedForLessonCondition,
  getIsSuccessValidatedForLessonCondition,
  isLessonActivatedAtDate,
  isLMSLikeIntegrationType,
} from './availability';
import type { Lesson, Lessons } from './lesson';
import type { AvailabilityMode } from './lessonEnums';

/**
 * A missing lesson matches no mode, so the blocking checks answer false for it rather than fail.
 */
const activatedBy = (mode: AvailabilityMode) => (lesson: Lesson | undefined) => lesson?.activationMode === mode;

export const isCompletionActivatedLesson = activatedBy('completion');
export const isSuccessActivatedLesson = activatedBy('success');
export const isCodeActivatedLesson = activatedBy('code');
export const isStartDateActivatedLesson = activatedBy('date');
export const isLiveActivatedLesson = activatedBy('live');
export const isLMSActivatedLesson = activatedBy('lms');

/**
 * Reads the record attached to the lesson itself, so a lesson handed over without its progress
 * counts as not scanned.
 */
export const lessonHasBeenScanned = (lesson: Lesson | undefined) => Boolean(lesson?.lessonActive);

// What still blocks a lesson. Unlike `isLessonActivated`, these answer the same in a preview.

export const lessonNeedLiveActivation = isLiveActivatedLesson;

export const lessonNeedLMSActivation = (lesson: Lesson | undefined, integrationType: IntegrationType | undefined) =>
  isLMSActivatedLesson(lesson) && !isLMSLikeIntegrationType(integrationType);

/**
 * The progress comes from `actives`, whereas the code check reads it from the lesson.
 */
export const lessonNeedCompletionActivation = (lesson: Lesson | undefined, actives: Actives | undefined) =>
  isCompletionActivatedLesson(lesson) &&
  !getIsCompletionValidatedForLessonCondition('activationCondition')(lesson, actives);

export const lessonNeedSuccessActivation = (lesson: Lesson | undefined, actives: Actives | undefined) =>
  isSuccessActivatedLesson(lesson) && !getIsSuccessValidatedForLessonCondition('activationCondition')(lesson, actives);

export const lessonNeedCodeActivation = (lesson: Lesson | undefined) =>
  isCodeActivatedLesson(lesson) && !lessonHasBeenScanned(lesson);

/**
 * The default `now` is taken anew at each call, so the answer can change while the lesson stays
 * the same.
 */
export const lessonNeedStartDateActivation = (lesson: Lesson | undefined, now = Date.now()) =>
  isStartDateActivatedLesson(lesson) && !isLessonActivatedAtDate(lesson, now);

/** The prerequisites of a lesson, in "completion" and "success" mode alike. */
export const getCompletionActivationLessonsIds = memo((lesson: Lesson | undefined): readonly Id[] =>
  compact(lesson?.activationCondition?.completion?.capsules?.map((capsule) => capsule?._id)),
);

/**
 * Ids that the index lacks drop out: with three prerequisites of which two are held, two lessons
 * come back. An empty result therefore does not prove that there are no prerequisites.
 */
export const getAvailableCompletionLessons = memo(
  (lessonsById: ById<Lesson> | undefined, lesson: Lesson | undefined): Lessons =>
    compact(getCompletionActivationLessonsIds(lesson).map((id) => lessonsById?.[id])),
);

/**
 * Needs an index whose lessons carry `lessonAchieved`; a lesson without that flag counts as not
 * achieved.
 */
export const getNotAchievedAvailableCompletionLessons = memo(
  (lessonsById: ById<Lesson> | undefined, lesson: Lesson | undefined): Lessons =>
    getAvailableCompletionLessons(lessonsById, lesson).filter(({ lessonAchieved }) => !lessonAchieved),
);
