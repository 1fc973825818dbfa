import { useEffect, useEffectEvent } from 'react';
import type { Lesson } from '#/models/lessons/lesson';
import type { LessonActive } from '#/models/progress/lessonActive';
import type { Id } from '#/models/types';
import { startUserActivity, suspendUserActivity } from '#/services/activities/actions';
import { useAppDispatch } from '#/store/hooks';
import type { Thunk } from '#/store/types';

/** Counts the time spent on the lesson for as long as it is mounted. */
export function LessonUserActivityTrigger({ lesson }: { lesson: Lesson }) {
  const dispatch = useAppDispatch();
  const start = useEffectEvent((lessonId: Id) => dispatch(startLearning(lessonId, lesson.lessonActive)));
  useEffect(() => start(lesson._id), [lesson._id]);
  return null;
}

/** One lesson can be open in two drawer entries at once, and must not be counted twice. */
let runningLessonId: Id | undefined;

/** The result ends the activity. */
const startLearning =
  (lessonId: Id, lessonActive: LessonActive | undefined): Thunk<() => void> =>
  (dispatch) => {
    if (runningLessonId !== lessonId) dispatch(startUserActivity(lessonId, 'learn', lessonActive));
    runningLessonId = lessonId;
    return () => {
      if (runningLessonId) dispatch(suspendUserActivity({ lessonActive, type: 'learn' }));
      runningLessonId = undefined;
    };
  };
