import { isLiveCreationEnabled, isLiveModuleEnabled } from '#/core/app-context/memberOptions';
import { getIntegrationType } from '#/core/launch/selectors';
import type { RootState } from '#/core/store/types';
import { isLessonActivated } from '#/models/lessons/availability';
import type { Lesson } from '#/models/lessons/lesson';
import { isSessionLesson } from '#/models/lessons/lessonFields';
import { withStoredChapters } from '#/models/lessons/mergedLessons';
import { selectAllActiveLessons } from '#/models/progress/selectors';

export const canCreateLiveSessionOnCapsule = (state: RootState, lesson: Lesson) =>
  !getIntegrationType(state) &&
  isLiveModuleEnabled(state) &&
  isLiveCreationEnabled(state) &&
  !lesson.disableLiveCreationInApp &&
  !isSessionLesson(lesson) &&
  Boolean(withStoredChapters(state, lesson).chapters?.length) &&
  isLessonActivated(lesson, selectAllActiveLessons(state));
