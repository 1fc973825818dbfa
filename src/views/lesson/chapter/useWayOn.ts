import { useState } from 'react';
import { isAchieved } from '#/models/progress/lessonSuccess';
import type { leaveContent } from '#/navigation/actions/chapterSteps';
import { goToLessonFinishSimple } from '#/navigation/actions/lesson';
import { getCurrentLessonActive } from '#/services/active-lessons/progressActions';
import { useAppDispatch } from '#/store/hooks';
import type { OpenChapter } from './useOpenChapter';

/**
 * From the end of a part of the chapter. A finished lesson that is opened again is reviewed; one that was finished
 * meanwhile, in another tab or on another device, has come to its result.
 */
export function useWayOn(leave: typeof leaveContent, flow: OpenChapter) {
  const dispatch = useAppDispatch();
  const [isReview] = useState(() => isAchieved(flow.lesson, flow.lessonActive));

  return () => {
    const isOver = isAchieved(flow.lesson, dispatch(getCurrentLessonActive(flow.lessonActive)));
    dispatch(isOver && !isReview ? goToLessonFinishSimple() : leave(flow));
  };
}
