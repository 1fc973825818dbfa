import type { CreatorLesson } from '#/models/creator/creatorLesson';
import { getBaseline } from '#/models/creator/history/historySelectors';
import { getLessonById } from '#/models/creator/lessons/lessonSelectors';
import { LESSON_STATUS } from '#/models/lessons/lessonEnums';
import type { Id } from '#/models/types';
import { DELETE_ARCHIVED_LESSON_HISTORY, UPDATE_LESSON_CANCEL, UPDATE_LOCAL_LESSON } from '#/store/ActionTypes';
import type { AppDispatch, GetState, Thunk } from '#/store/types';
import { queueEdit, recordWaitingEdit, storeBaseline } from '../history/recording';

/** An edit of a lesson. Dispatched, it is stored and enters the history; merely called, it only gives its action. */
export type LessonEdit = (dispatch?: AppDispatch, getState?: GetState) => UpdateLocalLessonAction;

export type UpdateLocalLessonAction = { readonly type: typeof UPDATE_LOCAL_LESSON; readonly data: CreatorLesson };

/** The one way by which every edit goes. Edits build on the lesson that they are given, so pass the latest. */
export const updateLocalLesson =
  (lesson: CreatorLesson): LessonEdit =>
  (dispatch, getState) => {
    const action = { type: UPDATE_LOCAL_LESSON, data: lesson } as const;
    if (!dispatch || !getState) return action;

    if (!getBaseline(getState(), lesson._id)) {
      // An edit of another lesson may still be waiting, and needs its own baseline.
      recordWaitingEdit();
      dispatch(storeBaseline(getLessonById(getState(), lesson._id)));
    }
    dispatch({ type: DELETE_ARCHIVED_LESSON_HISTORY, _lessonId: lesson._id, updateDate: Date.now() });
    queueEdit({ getState, newLesson: lesson });
    dispatch(action);
    return action;
  };

export const updateLessonCancel = () => ({ type: UPDATE_LESSON_CANCEL }) as const;

/** A draft that has got its title counts as saved. */
export const tentativelyRemoveDraft =
  (lessonId: Id): Thunk =>
  (dispatch, getState) => {
    const lesson = getLessonById(getState(), lessonId);
    if (!lesson) return;
    const isReady = lesson.status === LESSON_STATUS.DRAFT && lesson.title;
    dispatch(updateLocalLesson(isReady ? { ...lesson, status: LESSON_STATUS.SAVED } : lesson));
  };
