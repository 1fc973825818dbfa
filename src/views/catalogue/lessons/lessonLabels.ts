import { type TextKey, type Translate, translate } from '#/i18n/translate';
import type { Lesson } from '#/models/lessons/lesson';
import { CONTENT_FILTERS, type LessonType } from '#/models/lessons/lessonEnums';
import { getLessonProgressionStatus } from '#/models/lessons/progressionStatus';
import type { LessonActive } from '#/models/progress/lessonActive';
import { LESSON_TYPES_DATA } from '#/views/components/filters/lessonTypesData';
import { LESSON_PROGRESSION_STATUS_DATA } from '#/views/components/filters/progressionStatusData';

export const getLessonTypeIcon = (type: LessonType | undefined) => type && LESSON_TYPES_DATA[type]?.Icon;

export const getLessonTypeLabel = (type: LessonType | undefined) => type && LESSON_TYPES_DATA[type]?.label;

/** A component passes its own `t`, so that the label follows a change of language. */
export function getLessonProgressionInfos(
  { lesson, lessonActive }: { lesson: Lesson; lessonActive: LessonActive | undefined },
  t: Translate = translate,
) {
  const { color, labelKey } = LESSON_PROGRESSION_STATUS_DATA[getLessonProgressionStatus(lesson, lessonActive)];
  return { progressColor: color, progressLabel: labelKey && t(labelKey) };
}

/** The title of the lesson list under a social filter. */
export const getLessonFilterLabel = (socialFilter: unknown, t: Translate = translate) =>
  t(FILTER_TITLES.get(socialFilter) ?? 'global-user:allLessons');

const FILTER_TITLES = new Map<unknown, TextKey>([
  [CONTENT_FILTERS.FEATURED, 'global-user:lessonFeatured.title'],
  [CONTENT_FILTERS.ACHIEVED, 'global-user:lessonsAchieved.title'],
  [CONTENT_FILTERS.ACTIVE, 'global-user:header.activeLesson'],
  [CONTENT_FILTERS.MOST_VIEWED, 'global-user:mostViewed.title'],
  [CONTENT_FILTERS.TOP_RATED, 'global-user:lessonsBestScore.title'],
  [CONTENT_FILTERS.FAVORITE, 'global-user:favoriteContent.title'],
  [CONTENT_FILTERS.INCOMING_SESSIONS, 'global-user:incomingSessions.title'],
]);
