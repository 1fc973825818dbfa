import { listOf, optional } from '#/models/helpers/shapes';
import type { LessonActivity } from '#/models/lessons/lesson';
import { isLessonActivity } from '#/models/lessons/lessonShapes';
import type { Id } from '#/models/types';
import { apiRequest } from '../request/apiRequest';
import { path } from '../request/path';

export const getLessonsActivity = () =>
  apiRequest<readonly LessonActivity[] | undefined>({
    scope: 'user',
    path: path`/lesson-activity`,
    accepts: optional(listOf(isLessonActivity)),
  });

export const getSingleLessonActivity = (lessonId: Id) =>
  apiRequest<LessonActivity>({ scope: 'user', path: path`/lesson-activity/${lessonId}`, accepts: isLessonActivity });
