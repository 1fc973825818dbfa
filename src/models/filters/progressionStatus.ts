/**
 * The states of a lesson's progression; note that IN_PROGRESS has the value `progress`.
 */
export const LESSON_PROGRESSION_STATUS = {
  NOT_STARTED: 'not-started',
  IN_PROGRESS: 'progress',
  SUCCESS: 'success',
  FAILED: 'failed',
} as const;

export type LessonProgressionStatus = (typeof LESSON_PROGRESSION_STATUS)[keyof typeof LESSON_PROGRESSION_STATUS];
