import { type LessonProgressionStatus, LESSON_PROGRESSION_STATUS as STATUS } from '#/models/filters/progressionStatus';
import type { LessonActive } from '#/models/progress/lessonActive';
import { isLessonSucceeded } from '#/models/progress/lessonSuccess';
import type { Lesson } from './lesson';
import { getLessonProgression } from './progression';

/** A lesson that was opened, but in which nothing is done yet, counts as not started. */
export function getLessonProgressionStatus(lesson: Lesson, record: LessonActive | undefined): LessonProgressionStatus {
  const progression = getLessonProgression(lesson, record);
  if (progression >= 1 && progression < 100) return STATUS.IN_PROGRESS;
  if (!lesson.lessonAchieved) return STATUS.NOT_STARTED;
  return isLessonSucceeded(record, lesson) ? STATUS.SUCCESS : STATUS.FAILED;
}
