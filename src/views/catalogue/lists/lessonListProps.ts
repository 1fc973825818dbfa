import type { FilterKey } from '#/models/filters/filterKeys';
import type { Lessons } from '#/models/lessons/lesson';

export type LessonListPageProps = {
  /** Without it, the phone's page is named after its order. */
  headerTitle?: string;
  lessons: Lessons;
  tabletteMode?: boolean;
  largeScreen?: boolean;
  filterKey: FilterKey;
  hideCategory?: boolean;
};
