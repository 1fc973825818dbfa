/*
 * Decides whether a live session of a lesson can be created in the app, by asking the app's
 * options, the lesson's own fields and the user's active lessons.
 */
import { isLiveCreationEnabled, isLiveModuleEnabled } from '#/models/app-context/memberOptions';
import { getIntegrationType } from '#/models/launch/selectors';
import { isLessonActivated } from '#/models/lessons/availability';
import type { Lesson } from '#/models/lessons/lesson';
import { isSessionLesson } from '#/models/lessons/lessonFields';
import { withStoredChapters } from '#/models/lessons/mergedLessons';
import { selectAllActiveLessons } from '#/models/progress/selectors';
import type { RootState } from '#/store/types';

/**
 * Every condition must hold. Chapters are merged in from the store first, since a lesson taken
 * from a list may come without them and would otherwise be turned down.
 */
export const canCreateLiveSessionOnCapsule = (state: RootState, lesson: Lesson) =>
  !getIntegrationType(state) &&
  isLiveModuleEnabled(state) &&
  isLiveCreationEnabled(state) &&
  !lesson.disableLiveCreationInApp &&
  !isSessionLesson(lesson) &&
  Boolean(withStoredChapters(state, lesson).chapters?.length) &&
  isLessonActivated(lesson, selectAllActiveLessons(state));
