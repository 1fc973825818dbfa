import { getInterfaceLocale } from '#/core/i18n/selectors';
import { useAppSelector } from '#/core/store/hooks';
import type { Lesson } from '#/models/lessons/lesson';
import { getReadableDuration } from '#/models/lessons/lessonChapters';
import { withStoredChapters } from '#/models/lessons/mergedLessons';

export function useReadableDuration(lesson: Lesson) {
  const whole = useAppSelector((state) => withStoredChapters(state, lesson));
  return getReadableDuration(whole, useAppSelector(getInterfaceLocale));
}
