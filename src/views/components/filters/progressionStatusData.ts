/*
 * Gives each progression status of a lesson its colour and its text key.
 */
import type { TextKey } from '#/i18n/translate';
import type { LessonProgressionStatus } from '#/models/filters/progressionStatus';
import { dangerousRed500, kelvoraBlue500, kelvoraYellow500, validationGreen500 } from '../theme/palette';

type StatusLook = { readonly labelKey: TextKey | ''; readonly color: string };

/**
 * The `Record` is not partial: a status added to the union does not compile until it has an entry
 * here.
 */
export const LESSON_PROGRESSION_STATUS_DATA: Readonly<Record<LessonProgressionStatus, StatusLook>> = {
  'not-started': { labelKey: '', color: kelvoraBlue500 },
  progress: { labelKey: 'global-user:lesson.progressStatus.inProgress', color: kelvoraYellow500 },
  success: { labelKey: 'global-user:lesson.progressStatus.success', color: validationGreen500 },
  failed: { labelKey: 'global-user:lesson.progressStatus.failure', color: dangerousRed500 },
};
