import type { IntegrationType } from '#/models/launch/integrationTypes';
import { getNotSucceededAvailableCompletionLessons, isAchieved } from '#/models/progress/lessonSuccess';
import type { ById } from '#/models/types';
import { type Actives, isLessonActivated } from './availability';
import type { Lesson } from './lesson';
import { isBattle } from './lessonFields';
import { hasAnyDiagnosticQuizz } from './lessonQuestions';
import {
  getAvailableCompletionLessons,
  getCompletionActivationLessonsIds,
  getNotAchievedAvailableCompletionLessons,
  lessonNeedCodeActivation,
  lessonNeedCompletionActivation,
  lessonNeedLiveActivation,
  lessonNeedLMSActivation,
  lessonNeedStartDateActivation,
  lessonNeedSuccessActivation,
} from './locks';
import { canRetryLesson } from './progression';

export type LessonLock = 'code' | 'completion' | 'success' | 'date' | 'live' | 'lms' | 'unknown';

export type LessonStartAction = 'scan' | 'battle' | 'start' | 'continue' | 'restart' | 'review' | 'diagnostic';

/** The lock that the start page explains. A preview shows it too, though it lets the author in. */
export function getLessonLock(
  lesson: Lesson,
  actives: Actives,
  integrationType: IntegrationType | undefined,
  now: number,
): LessonLock | undefined {
  if (lessonNeedCodeActivation(lesson)) return 'code';
  if (lessonNeedCompletionActivation(lesson, actives)) return 'completion';
  if (lessonNeedSuccessActivation(lesson, actives)) return 'success';
  if (lessonNeedStartDateActivation(lesson, now)) return 'date';
  if (lessonNeedLiveActivation(lesson)) return 'live';
  if (lessonNeedLMSActivation(lesson, integrationType)) return 'lms';
  return isLessonActivated(lesson, actives, integrationType, now) ? undefined : 'unknown';
}

/** The ways into the lesson, in the order of their buttons. */
export function getStartActions(
  lesson: Lesson,
  actives: Actives,
  integrationType: IntegrationType | undefined,
  now: number,
): readonly LessonStartAction[] {
  if (lessonNeedCodeActivation(lesson)) return ['scan'];
  if (!isLessonActivated(lesson, actives, integrationType, now)) return [];

  const record = lesson.lessonActive;
  const actions: LessonStartAction[] = isBattle(lesson) ? ['battle'] : [];
  if (!isAchieved(lesson, record)) return [...actions, record ? 'continue' : 'start'];

  if (canRetryLesson(lesson, record)) actions.push('restart');
  if (!isBattle(lesson)) actions.push('review');
  if (hasAnyDiagnosticQuizz(lesson)) actions.push('diagnostic');
  return actions;
}

/** The lessons that still stand in the way; undefined when the learner cannot reach them all. */
export function getRemainingPrerequisites(lessonsById: ById<Lesson>, lesson: Lesson, needSuccess: boolean) {
  const reachable = getAvailableCompletionLessons(lessonsById, lesson);
  if (reachable.length < getCompletionActivationLessonsIds(lesson).length) return undefined;
  return needSuccess
    ? getNotSucceededAvailableCompletionLessons(lessonsById, lesson)
    : getNotAchievedAvailableCompletionLessons(lessonsById, lesson);
}
