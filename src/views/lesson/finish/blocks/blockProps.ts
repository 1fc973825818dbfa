import type { WindowMetrics } from '#/models/app-context/screenClasses';
import type { Lesson } from '#/models/lessons/lesson';
import type { LessonActive } from '#/models/progress/lessonActive';

export type BlockProps = {
  lesson: Lesson;
  lessonActive?: LessonActive;
  /** This visit finished the attempt, so the ranking and the badges that were fetched before don't count it yet. */
  isFinishing: boolean;
  /** The room of the page, where that is not the window. */
  dimensions?: WindowMetrics;
};

export const FAILURE_COLOR = '#BD3126';
