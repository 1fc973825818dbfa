/*
 * Gives a lesson's readable duration for the interface's locale, worked out from what
 * `withStoredChapters` returns and not from the bare argument.
 */
import { getInterfaceLocale } from '#/models/language/selectors';
import type { Lesson } from '#/models/lessons/lesson';
import { getReadableDuration } from '#/models/lessons/lessonChapters';
import { withStoredChapters } from '#/models/lessons/mergedLessons';
import { useAppSelector } from '#/store/hooks';

export function useReadableDuration(lesson: Lesson) {
  const whole = useAppSelector((state) => withStoredChapters(state, lesson));
  return getReadableDuration(whole, useAppSelector(getInterfaceLocale));
}
