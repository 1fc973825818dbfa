import type { Lesson } from '#/models/lessons/lesson';
import { goToStartLesson } from '#/navigation/actions/pages';
import { useAppDispatch } from '#/store/hooks';

export type LessonPressHandler = (lesson: Lesson) => void;

/** What a press on a lesson does: it opens the start page, unless the caller has a use of its own for it. */
export function useOpenLesson(lesson: Lesson, onPress?: LessonPressHandler) {
  const dispatch = useAppDispatch();
  return () => (onPress ? onPress(lesson) : dispatch(goToStartLesson(lesson._id)));
}
