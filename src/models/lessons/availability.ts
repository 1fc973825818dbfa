import dayjs from 'dayjs';
import { toTime } from '#/models/helpers/dates';
import {
  type IntegrationType,
  LMS_LIKE_INTEGRATION_TYPES,
  PREVIEW_INTEGRATION_TYPE,
} from '#/models/launch/integrationTypes';
import type { LessonActive } from '#/models/progress/lessonActive';
import type { ById } from '#/models/types';
import type { Lesson } from './lesson';
import type { AvailabilityMode } from './lessonEnums';

/** The learner's progress records, by lesson id. */
export type Actives = ById<LessonActive>;

type Rule = (
  lesson: Lesson | undefined,
  actives: Actives | undefined,
  integrationType?: IntegrationType,
  now?: number,
) => boolean;

type ConditionKey = 'visibilityCondition' | 'activationCondition';

/** May the learner see it? */
export const isLessonVisible: Rule = (lesson, ...rest) =>
  !lesson?.visibilityMode || passes(lesson.visibilityMode, 'visibilityCondition', lesson, ...rest);

/** May the learner start it? A lesson that is visible but not activated is locked: `locks.ts` says by what. */
export const isLessonActivated: Rule = (lesson, ...rest) =>
  !lesson?.activationMode || passes(lesson.activationMode, 'activationCondition', lesson, ...rest);

export const isLessonVisibleForLive: Rule = (lesson, ...rest) =>
  lesson?.visibilityMode === 'live' || isLessonVisible(lesson, ...rest);

export const isLessonActivatedForLive: Rule = (lesson, ...rest) =>
  lesson?.activationMode === 'live' || isLessonActivated(lesson, ...rest);

export const isLMSLikeIntegrationType = (integrationType: IntegrationType | undefined) =>
  LMS_LIKE_INTEGRATION_TYPES.includes(integrationType);

export const getIsCompletionValidatedForLessonCondition = (key: ConditionKey) => everyPrerequisite(key, isComplete);

export const getIsSuccessValidatedForLessonCondition = (key: ConditionKey) =>
  everyPrerequisite(key, (record) => isComplete(record) && Boolean(record?.stats?.success));

/** No start date passes; one that cannot be read never does. */
export const getIsCompletionValidatedForDateCondition =
  (key: ConditionKey) =>
  (lesson: Lesson | undefined, now = Date.now()) => {
    const startDate = lesson?.[key]?.startDate;
    return !startDate || toTime(startDate) <= now;
  };

export const isLessonVisibleAtDate = getIsCompletionValidatedForDateCondition('visibilityCondition');
export const isLessonActivatedAtDate = getIsCompletionValidatedForDateCondition('activationCondition');

export const lessonVisibilityStartDate = (lesson: Lesson | undefined) =>
  dayjs(lesson?.visibilityCondition?.startDate || undefined);

export const lessonActivationStartDate = (lesson: Lesson | undefined) =>
  dayjs(lesson?.activationCondition?.startDate || undefined);

export const lessonActivationDateReached = (lesson: Lesson | undefined, now = Date.now()) =>
  now > toTime(lesson?.activationCondition?.startDate);

/** Imported results may hold `achieved` as a text. */
export const isComplete = (record: LessonActive | undefined) => String(record?.achieved) === '100';

function passes(
  mode: AvailabilityMode,
  key: ConditionKey,
  lesson: Lesson,
  actives: Actives | undefined,
  integrationType?: IntegrationType,
  now?: number,
): boolean {
  if (PREVIEW_INTEGRATION_TYPE.includes(integrationType)) return true;
  switch (mode) {
    case 'always':
      return true;
    case 'lms':
      return isLMSLikeIntegrationType(integrationType);
    case 'code':
      // Entering the code starts the lesson, and its record keeps it open from then on.
      return Boolean(lesson.lessonActive || actives?.[lesson._id]);
    case 'completion':
      return getIsCompletionValidatedForLessonCondition(key)(lesson, actives);
    case 'success':
      return getIsSuccessValidatedForLessonCondition(key)(lesson, actives);
    case 'date':
      return getIsCompletionValidatedForDateCondition(key)(lesson, now);
    default:
      // A mode that this version does not know opens nothing either.
      mode satisfies 'live';
      return false;
  }
}

const everyPrerequisite =
  (key: ConditionKey, isMet: (record: LessonActive | undefined) => boolean) =>
  (lesson: Lesson | undefined, actives: Actives | undefined) =>
    lesson?.[key]?.completion?.capsules?.every((capsule) => isMet(actives?.[capsule?._id])) ?? true;
