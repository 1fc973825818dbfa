import type { LessonActivity } from '#/models/lessons/lesson';
import type { Id } from '#/models/types';
import { FETCH_LESSONS_ACTIVITY, FETCH_SINGLE_LESSON_ACTIVITY } from '#/store/ActionTypes';
import type { RequestThunk } from '#/store/types';
import { fsaRequest } from '../request/fsaRequest';
import * as requests from './requests';

export const fetchLessonsActivity = (): RequestThunk<readonly LessonActivity[] | undefined> => (dispatch, getState) =>
  fsaRequest(dispatch, getState, requests.getLessonsActivity(), FETCH_LESSONS_ACTIVITY);

export const fetchSingleLessonActivity =
  ({ lessonId }: { lessonId: Id }): RequestThunk<LessonActivity> =>
  (dispatch, getState) =>
    fsaRequest(dispatch, getState, requests.getSingleLessonActivity(lessonId), FETCH_SINGLE_LESSON_ACTIVITY);
