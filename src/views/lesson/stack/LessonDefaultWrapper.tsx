import { type ReactNode, useEffect, useEffectEvent } from 'react';
import { useAppDispatch } from '#/core/store/hooks';
import type { Lesson } from '#/models/lessons/lesson';
import { closeLesson } from '#/navigation/actions/lesson';

/** A lesson that is played alone must have been started before it is opened. */
export function LessonDefaultWrapper({ lesson, children }: { lesson: Lesson; children: ReactNode }) {
  const dispatch = useAppDispatch();
  const closeUnlessStarted = useEffectEvent(() => {
    if (!lesson.lessonActive) dispatch(closeLesson());
  });
  useEffect(() => closeUnlessStarted(), []);
  return children;
}
