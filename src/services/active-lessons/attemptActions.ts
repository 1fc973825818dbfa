import type { Lesson } from '#/models/lessons/lesson';
import { createActiveLesson as buildActiveLesson, resetActiveLesson } from '#/models/progress/builders';
import type { LessonActive } from '#/models/progress/lessonActive';
import { getActiveLesson, selectAllSessionActiveLessons, selectStoredAttempt } from '#/models/progress/selectors';
import type { Id, Maybe } from '#/models/types';
import { addPointsForLessonSuccess } from '#/services/activities/points';
import { ARCHIVE_ACTIVE_LESSON, RESET_ACTIVE_LESSON } from '#/store/ActionTypes';
import type { Thunk } from '#/store/types';
import { createActiveLesson, finishActiveLesson, getCurrentLessonActive } from './progressActions';

/** Begins the first attempt, alone or in that training session. It never replaces one that has begun there. */
export const startLesson =
  (user: { readonly _id?: Maybe<Id> }, lesson: Maybe<Lesson>, lessonSessionId?: Maybe<Id>): Thunk =>
  (dispatch, getState) => {
    if (!lesson) return;
    // The store is asked too: the caller's lesson may be older than the attempt, as after a double press.
    const hasBegun = lessonSessionId
      ? [lesson.lessonActive, selectAllSessionActiveLessons(getState())[lesson._id]].some(
          (record) => record?._lessonSessionId === lessonSessionId,
        )
      : lesson.lessonActive || lesson.lessonAchieved || getActiveLesson(getState(), lesson._id);
    if (!hasBegun) dispatch(createActiveLesson(buildActiveLesson({ user, lesson, lessonSessionId })));
  };

/** Finishing earns its points whether or not the lesson is succeeded: once for an attempt, and not in a session. */
export const finishLesson =
  ({ lessonActive, lesson }: { lessonActive: LessonActive; lesson: Lesson }): Thunk =>
  (dispatch) => {
    if (lesson.useExternalResults) return;
    const record = dispatch(getCurrentLessonActive(lessonActive));
    // In a session, the signature may come after the finish, and questions to which the presenter goes back.
    if (record.achieved === 100 && (record.stats?.success || !record._lessonSessionId)) return;
    if (!record._lessonSessionId) dispatch(addPointsForLessonSuccess());
    dispatch(finishActiveLesson({ activeLesson: record, lesson }));
  };

/** Archives the attempt and begins a new one. Whether that is allowed (`canRetryLesson`) is the caller's to ask. */
export const retryLesson =
  (lesson: Lesson, record: LessonActive, lessonSessionId?: Maybe<Id>): Thunk =>
  (dispatch, getState) => {
    // The archive is all that will be sent of this attempt from now on, so it takes the latest copy.
    const oldActiveLesson = selectStoredAttempt(getState(), record);
    // A repeated press.
    if (!oldActiveLesson) return;
    const activeLesson = resetActiveLesson(lesson, oldActiveLesson, lessonSessionId);
    const timestamp = Date.now();
    dispatch({ type: ARCHIVE_ACTIVE_LESSON, activeLesson: oldActiveLesson, timestamp });
    dispatch({ type: RESET_ACTIVE_LESSON, activeLesson, oldActiveLesson, timestamp });
  };
