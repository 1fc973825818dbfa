import { type ReactNode, useEffect, useEffectEvent } from 'react';
import type { Lesson } from '#/models/lessons/lesson';
import { closeLesson } from '#/navigation/actions/lesson';
import { useAppDispatch } from '#/store/hooks';

/** A lesson that is played alone must have been started before it is opened. */
export function LessonDefaultWrapper({ lesson, children }: { lesson: Lesson; children: ReactNode }) {
  const dispatch = useAppDispatch();
  const closeUnlessStarted = useEffectEvent(() => {
    if (!lesson.lessonActive) dispatch(closeLesson());
  });
  useEffect(() => {
    // Where nothing has to be fetched, a reload draws the lesson before the navigation can leave it.
    const timer = setTimeout(() => closeUnlessStarted());
    return () => clearTimeout(timer);
  }, []);
  return children;
}
