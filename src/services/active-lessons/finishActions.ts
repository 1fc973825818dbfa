import type { Lesson } from '#/models/lessons/lesson';
import type { LessonActive } from '#/models/progress/lessonActive';
import { runAfterInteractionsWithDelay } from '#/platform/runAfterInteractionsWithDelay';
import type { Thunk } from '#/store/types';
import { removePriorityFromFilesWithId } from '../offline/eviction';
import { fireAndForget } from '../request/fireAndForget';
import { finishLesson } from './attemptActions';

/** Records the finish. The lesson's media may then make room for those of others. */
export const finishLessonAndUpdateOfflineFiles =
  ({ lesson, lessonActive }: { lesson: Lesson; lessonActive?: LessonActive }): Thunk =>
  (dispatch) => {
    const record = lessonActive ?? lesson.lessonActive;
    if (record) dispatch(finishLesson({ lesson, lessonActive: record }));
    runAfterInteractionsWithDelay(() => fireAndForget(dispatch(removePriorityFromFilesWithId(lesson._id))));
  };
